/*
 * Sample elements of the small button. Its style stops it from stretching across the parent.
 */
import { SmallActionButton } from './SmallActionButton';

const style = { alignSelf: 'flex-start', minWidth: 80 } as const;

export default {
  ready: <SmallActionButton title="Follow" style={style} />,
  disabled: <SmallActionButton title="Follow" disabled style={style} />,
  loading: <SmallActionButton title="Follow" loading style={style} />,
};
