/*
 * Renders the tag chip plain, selected and disabled from one shared set of props.
 */
import { LesMillsTagChip } from './LesMillsTagChip';

/**
 * The const assertion keeps 'flex-start' a literal type, which the chip's style prop requires.
 */
const props = { title: 'Yoga', onPress: () => undefined, style: { alignSelf: 'flex-start' } } as const;

export default {
  plain: <LesMillsTagChip {...props} />,
  selected: <LesMillsTagChip {...props} isSelected />,
  disabled: <LesMillsTagChip {...props} disabled />,
};
