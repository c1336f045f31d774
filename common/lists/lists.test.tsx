/*
 * Tests the list components through their public exports, by role, label and text. The cases cover
 * who owns a selection, what counts as a button, which swipe actions exist and respond, and
 * whether rows keep their identity when the list changes.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { DividedList, ListItemBasic, SelectableList, SelectType, SwipeableRow } from '.';

const items = [
  { key: 'kg', title: 'Kilograms' },
  { key: 'lb', title: 'Pounds' },
];

test('a selectable list reports presses and leaves the selection to its parent', () => {
  const [onSelect, onDeselect] = [jest.fn(), jest.fn()];
  // 'kg' is selected and there is no `onDeselect` yet, so the press on Kilograms below has to go
  // unreported.
  const list = { items, selectedItems: ['kg'], selectType: SelectType.Multiple, onSelect };
  const view = render(<SelectableList {...list} />);
  expect(screen.getByRole('checkbox', { name: 'Kilograms', checked: true })).toBeTruthy();
  fireEvent.click(screen.getByText('Kilograms'));
  fireEvent.click(screen.getByText('Pounds'));
  expect(onSelect.mock.calls).toEqual([['lb', 1, items[1]]]);
  // The parent passed no new keys, so Pounds stays unchecked although its press was reported.
  expect(screen.getByRole('checkbox', { name: 'Pounds', checked: false })).toBeTruthy();

  // Removes the first list, as the text queries below would otherwise find two matches.
  view.unmount();
  render(<SelectableList {...list} onDeselect={onDeselect} />);
  fireEvent.click(screen.getByText('Kilograms'));
  expect(onDeselect.mock.calls).toEqual([['kg', 0, items[0]]]);
});

test('a row without onPress is not a button, and its bottom element is outside the touchable', () => {
  const onPress = jest.fn();
  render(
    <>
      <ListItemBasic title="Name" />
      <ListItemBasic title="Weight" onPress={onPress} bottomElement={<Text>Your goal</Text>} />
    </>,
  );
  // A click bubbles up through the DOM, so it would reach `onPress` if the bottom element were
  // inside the touchable.
  fireEvent.click(screen.getByText('Your goal'));
  expect(onPress).not.toHaveBeenCalled();
  // `getByRole` throws on more than one match, so this also proves that the row without `onPress`
  // is no button.
  fireEvent.click(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalled();
});

test('the actions of a swipeable row', () => {
  const onDelete = jest.fn();
  const view = render(
    <SwipeableRow onDelete={onDelete} disabled>
      {null}
    </SwipeableRow>,
  );
  // No `onEdit` was given, so the edit action must be absent and not merely disabled.
  expect(screen.queryByLabelText('Edit Item')).toBeNull();
  fireEvent.click(screen.getByLabelText('Delete Item'));
  expect(onDelete).not.toHaveBeenCalled();
  view.rerender(<SwipeableRow onDelete={onDelete}>{null}</SwipeableRow>);
  fireEvent.click(screen.getByLabelText('Delete Item'));
  expect(onDelete).toHaveBeenCalledTimes(1);
});

test('a row stays mounted when the one above it is deleted', () => {
  const list = (...titles: string[]) => (
    <DividedList>
      {titles.map((title) => (
        <SwipeableRow key={title}>
          <Text>{title}</Text>
        </SwipeableRow>
      ))}
    </DividedList>
  );
  const view = render(list('Tea', 'Water'));
  const water = screen.getByText('Water');
  // Water moves from the second place to the first. It can keep its node only if rows are matched
  // by their key and not by their position.
  view.rerender(list('Water'));
  // `toBe` compares the DOM node itself. A row mounted again would show the same text in a new
  // node.
  expect(screen.getByText('Water')).toBe(water);
});
