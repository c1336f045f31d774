/*
 * Tests the select editor through its real route and header, and the rows of FieldBase. The editor
 * tests open a field, press options by their label, save or clear, wait until the editor has
 * closed and then check what the field's callbacks received. The helpers below share the field
 * title "Fruit", from which the save button's label is made.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SelectType } from '@/common/lists';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { currentRouteName, navigation, openScreens, passTapGuard } from '@/testing';
import {
  FieldBase,
  FieldSelectRouteMap,
  type FieldSummary,
  FieldType,
  fieldModalRoute,
  type MultipleSelectField,
  type SingleSelectField,
} from '.';

const options = ['Apples', 'Pears', 'Plums', 'Figs'].map((label) => ({ label, value: label.toLowerCase() }));
/**
 * The const assertion keeps the type at FieldType.select. Widened to FieldType, it would not fit a
 * SelectField.
 */
const fruit = { type: FieldType.select, id: 'fruit', title: 'Fruit', question: 'Which do you like?', options } as const;

const open = (field: SingleSelectField | MultipleSelectField) =>
  openScreens([FieldSelectRouteMap], fieldModalRoute({ field, headerRightTitle: 'Clear' }));
/**
 * Presses one label after another and waits for each to be on screen, so React renders between the
 * presses.
 */
const press = async (...labels: string[]) => {
  for (const label of labels) fireEvent.click(await screen.findByText(label));
};
/**
 * Finds radio buttons only, so it serves the single choice and not the check boxes.
 */
const chosen = () => screen.queryAllByRole('radio', { checked: true }).map((row) => row.textContent);
const save = () => fireEvent.click(screen.getByLabelText('Save Fruit'));
const closed = () => waitFor(() => expect(currentRouteName()).toBe('app'));

// Each row has the presses and the expected calls of onSave, starting from 'apples'. Pears and
// then Apples ends at the stored value, so nothing is saved, though the editor still closes.
test.each([
  ['another', ['Pears', 'Plums'], [['plums']]],
  ['the same again', ['Apples'], []],
  ['the same after another', ['Pears', 'Apples'], []],
])('of a single choice, %s', async (_, presses, saved) => {
  const onSave = jest.fn();
  await open({ ...fruit, selectType: SelectType.Single, value: 'apples', onSave });
  await press(...presses);
  expect(chosen()).toEqual(presses.slice(-1));
  save();
  await closed();
  expect(onSave.mock.calls).toEqual(saved);
});

const none = { label: 'None', value: 'none', isNA: true };

// Each row has the stored value, the presses, the saved values and the alerts, with a limit of 3.
// In the first, Plums and Pears fill the limit, so Figs is refused with an alert. In the second,
// pressing Pears unticks it, which makes room for Plums at the end of the list.
test.each([
  ['up to the limit', ['apples'], ['Plums', 'Pears', 'Figs'], ['apples', 'plums', 'pears'], ['Three at most']],
  ['one in place of another', ['apples', 'pears', 'figs'], ['Pears', 'Plums'], ['apples', 'figs', 'plums'], []],
  ['none of them, beyond the limit', ['apples', 'pears', 'figs'], ['None'], ['none'], []],
  ['one after none of them', ['none'], ['Figs'], ['figs'], []],
])('of several choices, %s', async (_, value, presses, saved, alerts) => {
  const onSave = jest.fn();
  const limits = { limit: 3, limitAlertMessage: 'Three at most' };
  await open({ ...fruit, ...limits, options: [...options, none], selectType: SelectType.Multiple, value, onSave });
  await press(...presses);
  expect(shownDialogs.map(({ title }) => title)).toEqual(alerts);
  save();
  await closed();
  // One call with one argument, which is itself the list of values.
  expect(onSave.mock.calls).toEqual([[saved]]);
});

test('taps that a busy phone hands over at once see the choices before them', async () => {
  const onSave = jest.fn();
  const limits = { limit: 2, limitAlertMessage: 'Two at most' };
  await open({ ...fruit, ...limits, selectType: SelectType.Multiple, value: ['apples', 'figs'], onSave });
  // A plain click, unlike fireEvent, isn't wrapped in act, so React need not render before the
  // next tap.
  const tap = (label: string) => screen.getByText(label).click();
  tap('Apples');
  // Apples has just been unticked, so one of two places is free. Judged by the choices last
  // rendered, the limit would still be reached and an alert would appear.
  tap('Pears');
  expect(shownDialogs).toEqual([]);
  await screen.findByRole('checkbox', { name: 'Pears', checked: true });

  await press('Figs');
  passTapGuard();
  // This unticks the last choice, and the save comes before the button is rendered as disabled.
  // The save must see the empty selection and do nothing, so that the editor stays open for Plums
  // and onSave is called just once.
  tap('Pears');
  screen.getByLabelText('Save Fruit').click();
  await press('Plums');
  passTapGuard();
  save();
  await closed();
  expect(onSave.mock.calls).toEqual([[['plums']]]);
});

test('nothing can be saved once every choice is taken back, and the header clears the stored ones', async () => {
  const onClear = jest.fn();
  await open({ ...fruit, selectType: SelectType.Multiple, value: ['figs'], onSave: jest.fn(), onClear });
  await press('Figs');
  expect(screen.getByLabelText('Save Fruit')).toHaveProperty('disabled', true);
  // The header's button is still there with nothing ticked, because it depends on the stored
  // value.
  await press('Clear');
  await closed();
  expect(onClear).toHaveBeenCalledWith(expect.objectContaining({ id: 'fruit' }));
});

test('the editor cannot be left during a save', async () => {
  let finish = () => {};
  // The promise stays pending until the test calls finish, which holds the editor in its saving
  // state.
  const onSave = () => new Promise<void>((resolve) => (finish = resolve));
  await open({ ...fruit, selectType: SelectType.Single, value: 'apples', onSave });
  await press('Pears');
  save();
  navigation.goBack();
  // The disabled Cancel button shows that isSaving has reached the header. Only then does the
  // route prove that goBack was blocked.
  await waitFor(() => expect(screen.getByLabelText('Cancel')).toHaveProperty('disabled', true));
  expect(currentRouteName()).toBe('FieldSelect');
  finish();
  await closed();
});

// Each row has the field's properties, the expected subtitle and the button's label. An undefined
// subtitle means that no such element is rendered. Without decimalPlaces the text '72.4' is shown
// as '72', but a text with a unit stays as it is.
test.each<[string, Partial<FieldSummary>, string | undefined, string]>([
  ['a text that is a number, rounded', { value: 72.4, displayValue: '72.4' }, '72', 'Update Weight'],
  ['a text with a unit', { value: 72.4, displayValue: '72.4 kg' }, '72.4 kg', 'Update Weight'],
  ['a number', { value: 72.46, decimalPlaces: 1 }, '72.5', 'Update Weight'],
  ['zero', { value: 0 }, '0', 'Add Weight'],
  ['an empty list', { value: [] }, undefined, 'Update Weight'],
  ['nothing', {}, undefined, 'Add Weight'],
])('the row of %s', (_, shown, subtitle, button) => {
  const onPress = jest.fn();
  const field = { title: 'Weight', ...shown };
  render(<FieldBase field={field} onPress={onPress} />);
  expect(screen.queryByTestId('Weight-action-cell-subtitle')?.textContent).toBe(subtitle);
  fireEvent.click(screen.getByLabelText(button));
  expect(onPress.mock.calls).toEqual([[field]]);
});
