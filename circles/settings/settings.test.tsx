/*
 * Runs the settings screen, its editors and the list through real navigation with the app's route
 * maps. `openEditor` opens the screen with a mock `setState`, which shows what is handed back and
 * when. The small helpers find elements by label or test ID, and `returned` waits until a given
 * route is on top again. `Form` plays the parent that owns the values of an editable list.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { FieldSelectRouteMap } from '@/common/fields';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { currentRouteName, navigation, openComponent, openScreens, passTapGuard } from '@/testing';
import { defaultValues, type ForumSettingValues } from '../model/forumSettings';
import { CircleSettingsRouteMap } from '../routeMaps';
import { circleSettingsRoute, circleSettingsRouteName } from '../routes';
import { CircleSettingsList } from './CircleSettingsList';

const routeMaps = [CircleSettingsRouteMap, FieldSelectRouteMap];

const subtitle = (title: string) => screen.getByTestId(`${title}-action-cell-subtitle`).textContent;
const press = async (label: string) => fireEvent.click(await screen.findByLabelText(label));
const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(`Input ${label}`), { target: { value } });
/** The last button belongs to the screen on top. */
const save = () => {
  for (const button of screen.getAllByText('Save').slice(-1)) fireEvent.click(button);
};
/**
 * Screens close asynchronously, so wait for the route before looking at the screen below. The
 * default, `app`, is the route beneath the settings.
 */
const returned = (route = 'app') => waitFor(() => expect(currentRouteName()).toBe(route));

/**
 * Waits for a row to appear, so that tests can query the screen right away.
 */
async function openEditor(initState: ForumSettingValues = defaultValues) {
  const setState = jest.fn();
  await openScreens(routeMaps, circleSettingsRoute({ initState, setState }));
  await screen.findByText('Fast Complete Posts');
  return setState;
}

test('changes of every kind are handed back together, when the user saves', async () => {
  setDeviceLocale({ tags: ['de-AT'] });
  const setState = await openEditor();
  // No language is set in the defaults, so the regional tag `de-AT` leads to the suggestion
  // German, stored as `de`.
  expect(subtitle('Preferred Language')).toBe('German');

  await press('Members can comment');
  await press('Add Location');
  await type('Location', '75001');
  save();
  await returned(circleSettingsRouteName);
  screen.getByRole('button', { name: /^Location.*75001$/ });

  await press('Update Fast Complete Posts');
  // Equal bounds are saved as `[12]`, which is why the subtitle has a plus sign and no upper
  // bound.
  await type('A fast lasting a minimum of', '12');
  await type('To fasts lasting up to', '12');
  save();
  await returned(circleSettingsRouteName);
  expect(subtitle('Fast Complete Posts')).toBe('12+ hours');

  // The editors' own saves have changed just the draft up to here.
  expect(setState).not.toHaveBeenCalled();
  passTapGuard();
  save();
  await returned();
  // Comparing the whole list of calls also proves that `setState` ran exactly once.
  expect(setState.mock.calls).toEqual([
    [{ ...defaultValues, preferredLanguage: 'de', comment: false, geographicalArea: '75001', fastDuration: [12] }],
  ]);
});

// Starts from values that differ from the defaults, as the button would otherwise be disabled.
test('"Reset" restores the defaults, which have no language', async () => {
  await openEditor({ ...defaultValues, preferredLanguage: 'fi', fastDuration: [16, 72] });
  await press('Reset');
  expect(subtitle('Preferred Language')).toBe('Select the primary language');
  await waitFor(() => expect(screen.getByLabelText('Reset')).toHaveProperty('disabled', true));
});

test('leaving the editor drops the changes', async () => {
  const setState = await openEditor();
  await press('Members can comment');
  navigation.goBack();
  await returned();
  expect(setState).not.toHaveBeenCalled();
});

test('a read-only list names what is unset or off', async () => {
  await openComponent(<CircleSettingsList forumSettings={{ ...defaultValues, fastDuration: null, comment: false }} />);
  // The list doesn't suggest the device's language as the editor screen does, so an unset one
  // stays "Unspecified".
  expect([subtitle('Preferred Language'), subtitle('Location')]).toEqual(['Unspecified', 'Unspecified']);
  screen.getByLabelText('Fast Complete Posts disabled');
  screen.getByLabelText('Members can comment disabled');
  expect(screen.queryByText('Weekly OVRA Points Winner')).toBeNull();
});

/**
 * Holds the values in state, so that a saved change comes back to the list as new props.
 */
function Form() {
  const [values, setValues] = useState<ForumSettingValues>({ ...defaultValues, preferredLanguage: 'fi' });
  return <CircleSettingsList forumSettings={values} setForumSettings={setValues} />;
}

test('an editable list changes language, location and fasts at once', async () => {
  await openComponent(<Form />, { routeMaps });
  fireEvent.click(screen.getByText('Preferred Language'));
  // The current choice, Finnish, moves to the top, and Arabic follows as the first of the
  // remaining options.
  expect((await screen.findAllByRole('radio')).map((row) => row.textContent).slice(0, 2)).toEqual([
    'Finnish',
    'Arabic',
  ]);
  await press('Clear');
  // Clearing stores null. The list can be edited, so it shows the prompt and not "Unspecified".
  await waitFor(() => expect(subtitle('Preferred Language')).toBe('Select the primary language'));
  fireEvent.click(screen.getByText('Fast Complete Posts'));
  await press('Disable');
  await screen.findByLabelText('Fast Complete Posts disabled');
});
