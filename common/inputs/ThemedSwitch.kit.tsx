/*
 * Shows the switch in fixed states, as nothing here stores a new value.
 */
import { ThemedSwitch } from './ThemedSwitch';

export default {
  on: <ThemedSwitch value accessibilityLabel="Reminders" />,
  off: <ThemedSwitch value={false} accessibilityLabel="Reminders" />,
  disabled: <ThemedSwitch value disabled accessibilityLabel="Reminders" />,
};
