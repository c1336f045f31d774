/*
 * Provides a sample of the toggle for each value, with a callback that does nothing.
 */
import { TwoOptionToggle } from './TwoOptionToggle';

const props = { labels: { on: 'Public', off: 'Private' }, accessibilityLabel: 'Privacy', onValueChange: () => {} };

export default {
  on: <TwoOptionToggle {...props} value />,
  off: <TwoOptionToggle {...props} value={false} />,
};
