/*
 * Renders items as selectable rows with dividers, and a message when there are none. For each row
 * the list looks up its key among the selected ones, which decides both the mark and the callback
 * that a press reaches. The parent answers that callback by passing new keys, and the rows follow.
 */
import { memo } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { metrics } from '@/common/helpers/screen';
import { Body } from '@/common/theme';
import { ListItemSelectable, type ListItemSelectableProps, type SelectType } from './ListItemSelectable';
import { ListDivider } from './separators';

interface SelectableItem extends ListItemSelectableProps {
  key: string;
}

type Select = (key: string, index: number, item: SelectableItem) => void;

type Props = {
  items: readonly SelectableItem[];
  /** The keys of the selected items. The list is controlled and never changes them itself. */
  selectedItems: readonly string[];
  onSelect: Select;
  /**
   * Called for a press on a selected row. Without it, such a press does nothing.
   */
  onDeselect?: Select;
  selectType?: SelectType;
  emptyListMessage?: string;
  /**
   * Spread first, so the props that the list sets itself, such as `style` and `renderItem`, win
   * over these.
   */
  listProps?: Partial<FlatListProps<SelectableItem>>;
};

/**
 * The memo compares props by identity, so a parent has to pass a new `selectedItems` array. A
 * change inside the old array would not render the list again.
 */
export const SelectableList = memo(function SelectableList({
  items,
  selectedItems,
  onSelect,
  onDeselect,
  selectType,
  emptyListMessage,
  listProps,
}: Props) {
  return (
    <FlatList
      {...listProps}
      testID="selectableList"
      style={styles.list}
      data={items}
      extraData={selectedItems}
      keyExtractor={({ key }) => key}
      ItemSeparatorComponent={ListDivider}
      ListFooterComponent={ListDivider}
      ListEmptyComponent={<EmptyList emptyMessage={emptyListMessage} />}
      renderItem={({ item, index }) => {
        // React reserves `key` and warns when it is part of spread props, so it is taken out
        // first.
        const { key, ...row } = item;
        const selected = selectedItems.includes(key);
        // With ['kg'] selected, a press on 'kg' goes to `onDeselect` and one on 'lb' to
        // `onSelect`.
        const act = selected ? onDeselect : onSelect;
        // The item's props come first, so its own `selected`, `selectType`, `onPress` or `testID`
        // is overridden.
        return (
          <ListItemSelectable
            {...row}
            selected={selected}
            selectType={selectType}
            onPress={() => act?.(key, index, item)}
            testID={`selectable-list-item-${key}`}
          />
        );
      }}
    />
  );
});

export const EmptyList = ({ emptyMessage }: { emptyMessage?: string }) =>
  emptyMessage ? (
    <View style={styles.empty}>
      <Body>{emptyMessage}</Body>
    </View>
  ) : null;

/**
 * The message takes a tenth of the screen's height, for example 80 of 800.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { height: metrics.screenHeight / 10, alignItems: 'center', justifyContent: 'center' },
});
