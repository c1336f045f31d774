/*
 * Shows the pill in the four combinations of selected and disabled, so that the fill and the
 * fading can be compared in one row.
 */
import { View } from 'react-native';
import { SelectablePill } from './SelectablePill';

const press = () => {};

export default {
  'all states': (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <SelectablePill title="Cardio" isSelected onPress={press} />
      <SelectablePill title="HIIT" isSelected={false} onPress={press} />
      <SelectablePill title="Yoga" isSelected disabled onPress={press} />
      <SelectablePill title="Walk" isSelected={false} disabled onPress={press} />
    </View>
  ),
};
