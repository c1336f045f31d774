/*
 * Exports samples of the selectable list for one choice, for several, and without items. `Choice`
 * plays the parent: it owns the selected keys and updates them from the list's callbacks.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SelectType } from './ListItemSelectable';
import { SelectableList } from './SelectableList';

const items = [
  { key: 'kg', title: 'Kilograms' },
  { key: 'lb', title: 'Pounds', subTitle: 'As in the United States' },
  { key: 'st', title: 'Stones' },
];

function Choice({ type }: { type: SelectType }) {
  // With 'kg' selected, a press on 'lb' gives ['lb'] in a single choice and ['kg', 'lb'] in a
  // multiple one. A single choice has no `onDeselect`, so pressing the selected row keeps it
  // selected.
  const [selected, setSelected] = useState(['kg']);
  return (
    <View style={{ height: 200 }}>
      <SelectableList
        items={items}
        selectedItems={selected}
        selectType={type}
        onSelect={(key) => setSelected(type === SelectType.Single ? [key] : [...selected, key])}
        onDeselect={
          type === SelectType.Multiple ? (key) => setSelected(selected.filter((other) => other !== key)) : undefined
        }
      />
    </View>
  );
}

export default {
  'one of them': <Choice type={SelectType.Single} />,
  'any of them': <Choice type={SelectType.Multiple} />,
  empty: (
    <View style={{ height: 100 }}>
      <SelectableList items={[]} selectedItems={[]} onSelect={() => {}} emptyListMessage="Nothing found" />
    </View>
  ),
};
