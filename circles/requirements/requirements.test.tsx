/*
 * Tests join requirements at three levels: the check against a health profile, the marks on the
 * About page, and the screens on which requirements are chosen. The first level calls
 * `meetsCondition` directly with altered copies of the demo user's profile. The other two render
 * the real components against a fake server and look at the text, the current route and the
 * requests made.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { FieldSelectRouteMap } from '@/common/fields';
import { PreferenceType, preferencesSelector, savePreference } from '@/core/preferences';
import { getAuthUserId, store } from '@/core/store';
import { ovraData } from '@/graphql/profile';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { currentRouteName, openCloud, openComponent, openScreens, passTapGuard } from '@/testing';
import { JoinRequirementsSection } from '../about/JoinRequirementsSection';
import type { RestrictionValues } from '../model/restrictions';
import { RestrictedCircleConditionsRouteMap } from '../routeMaps';
import { RestrictedCircleConditionsRoute, restrictedCircleConditionsRoute } from '../routes';
import { conditionConfigs } from './conditionConfigs';
import { meetsCondition } from './eligibility';

const isUnmet = 'You don’t meet this requirement';

test('the user meets a requirement if the latest answer is among its values', async () => {
  const { client } = await openComponent(null);
  // The profile is read through the same query options as in the app, so the cases below only need
  // to replace the field that they are about.
  const { data } = await client.query(ovraData.optionsFor(getAuthUserId()));
  const profile = data?.user?.patient;
  if (!profile) throw new Error('The demo user has no health profile');
  // Keeps a single weight entry and overwrites its value and unit, so there is no other entry that
  // could count as the most recent one.
  const weighing = (value: number, unit: string) => ({
    ...profile,
    weight: profile.weight && {
      ...profile.weight,
      edges: profile.weight.edges.slice(0, 1).map((edge) => ({
        ...edge,
        node: { ...edge.node, valueQuantity: edge.node.valueQuantity && { ...edge.node.valueQuantity, value, unit } },
      })),
    },
  });
  const born = (birthDate: string | null) => ({ ...profile, birthDate });

  // The weights cross units on purpose: 95 kg is about 209 lb and exceeds 200 lb, 85 kg is about
  // 187 lb and doesn't, and 187 lb is about 84.8 kg, which lies between 80 and 90. The null birth
  // date and the null exercise pattern stand for questions without an answer.
  const cases: [RestrictionValues, typeof profile, boolean][] = [
    [{ AgeRange: { min: 18, max: 65 } }, born('1996-12-01'), true],
    [{ AgeRange: { min: 30 } }, born('1997-01-01'), false],
    [{ AgeRange: { min: 18 } }, born(null), false],
    [{ WeightRange: { max: 200, unit: 'lb' } }, weighing(95, 'kg'), false],
    [{ WeightRange: { max: 200, unit: 'lb' } }, weighing(85, 'kg'), true],
    [{ WeightRange: { min: 80, max: 90, unit: 'kg' } }, weighing(187, 'lb'), true],
    [{ BiologicalSex: ['female', 'male'] }, { ...profile, gender: 'other' }, false],
    [{ ExercisePattern: ['weekly', 'multiple_times_per_week'] }, profile, true],
    [{ ExercisePattern: ['weekly'] }, { ...profile, exercisePattern: null }, false],
    [{ FamilyConditions: ['hypertension', 'asthma'] }, profile, true],
    [{ FamilyConditions: ['asthma'] }, profile, false],
  ];
  // Months count from 0, so this is 26 December 2026. The user born on 1997-01-01 is then 29 and
  // misses a minimum of 30 by six days.
  const now = new Date(2026, 11, 26);
  // Only the requirements that a case sets are checked. `every` returns true for an empty list, so
  // a case that set none would count as met.
  const outcomes = cases.map(([conditions, patient]) =>
    conditionConfigs
      .filter(({ key }) => conditions[key])
      .every(({ key }) => meetsCondition(key, conditions, patient, now)),
  );
  expect(outcomes).toEqual(cases.map(([, , isMet]) => isMet));
});

test('the About page marks the unmet requirements, though not for an admin', async () => {
  // One requirement that the demo user meets, one that is unmet, and an empty list, which should
  // not get a row.
  const restrictions: RestrictionValues = { AgeRange: { min: 18 }, DietaryPattern: ['vegan', 'keto'], Race: [] };
  const section = (currentUserIsCircleAdmin: boolean) => (
    <JoinRequirementsSection restrictionsData={{ restrictions, isPreview: false, currentUserIsCircleAdmin }} />
  );
  const { unmount, cloud } = await openComponent(section(false));
  // `findByRole` fails if several elements match, so this also proves that the age row isn't
  // marked. The title and the value are separate elements, hence no space between them in the
  // text.
  expect((await screen.findByRole('group', { name: isUnmet })).textContent).toBe('Dietary PatternVegan, Keto');
  screen.getByText('over 18');
  expect(screen.queryByText('Race')).toBeNull();
  unmount();
  // Both renderings share one cloud, so the count marks where the requests of the second begin.
  const requests = cloud.requests().length;
  await openComponent(section(true), { cloud });
  // Waits until the rows are there, because the check for absent marks would pass trivially on an
  // empty page.
  await screen.findByText('Vegan, Keto');
  expect(screen.queryByRole('group', { name: isUnmet })).toBeNull();
  expect(
    cloud
      .requests()
      .slice(requests)
      .flatMap(({ operations }) => operations),
  ).not.toContain('OvraData');
});

describe('choosing the requirements', () => {
  const press = async (label: string) => fireEvent.click(await screen.findByLabelText(label));
  // Ends with a blur, so the checks that follow see the input as it is after the user has left it.
  const type = async (label: string, value: string) => {
    const input = await screen.findByLabelText(`Input ${label}`);
    fireEvent.change(input, { target: { value } });
    fireEvent.blur(input);
  };
  // The default is the route expected once the whole flow has closed. Tests pass a route to wait
  // for the return from a single editor.
  const returned = (route = 'app') => waitFor(() => expect(currentRouteName()).toBe(route));
  const save = () => fireEvent.click(screen.getByText('Save'));

  // Opens the list of requirements, waits for its heading and returns the save callback for
  // inspection. A test can pass its own cloud to set up a failure before anything loads.
  async function choose(currentValues: RestrictionValues, cloud = openCloud()) {
    const onSave = jest.fn();
    const route = restrictedCircleConditionsRoute({ currentValues, showWarningMessage: true, onSave });
    await openScreens([RestrictedCircleConditionsRouteMap, FieldSelectRouteMap], route, { cloud: await cloud });
    await screen.findByText('Select the requirements to join');
    return onSave;
  }

  test('options come from the server, and a failed load can be tried again', async () => {
    const cloud = await openCloud();
    // Fails the first load of options only, so that "Try Again" gets a real answer.
    cloud.mode('500', { match: 'RestrictedListCodes', times: 1 });
    const onSave = await choose({ AgeRange: { min: 18 } }, Promise.resolve(cloud));
    expect(shownDialogs.map(({ title }) => title)).toEqual(['Please Note']);

    await press('Add Diagnosed Conditions');
    fireEvent.click(await screen.findByText('Try Again'));
    fireEvent.click(await screen.findByText('Asthma'));
    // `buildOptions` leaves "none" out of the diagnosed conditions.
    expect(screen.queryByText('None')).toBeNull();
    await press('Save Diagnosed Conditions');
    await returned(RestrictedCircleConditionsRoute);
    await press('Update Age');
    await press('Clear');
    await returned(RestrictedCircleConditionsRoute);

    fireEvent.click(screen.getByTestId('saveRestrictedCircleConditions'));
    await returned();
    // The callback ran once, with one object holding all the values. `toEqual` treats an undefined
    // property like an absent one, so the cleared age counts as removed.
    expect(onSave.mock.calls).toEqual([[{ AgeRange: undefined, DiagnosedConditions: ['asthma'] }]]);
  });

  test('a wrong range shows its errors and is not saved', async () => {
    await choose({});
    await press('Add Age');
    await type('minimum', '15');
    await screen.findByText('Age must be 16 or greater');
    await type('minimum', '40');
    await type('maximum', '30');
    await screen.findByText('The maximum age needs to be larger than the minimum');
    save();
    // The minimum of 40 is above the maximum of 30, so the press must leave the user in the
    // editor.
    expect(currentRouteName()).not.toBe(RestrictedCircleConditionsRoute);
    await type('maximum', '50');
    passTapGuard();
    save();
    await returned(RestrictedCircleConditionsRoute);
    await screen.findByText('40 - 50');
  });

  test('a stored weight opens in its own unit, and another unit empties the form', async () => {
    await choose({ WeightRange: { min: 80, max: 90, unit: 'kg' } });
    // The preference is set to the opposite of the stored unit, which shows which of the two the
    // editor follows.
    await store.dispatch(savePreference({ preference: PreferenceType.Base, value: 'imperial' }));
    const preferred = () => preferencesSelector(store.getState()).preferredMeasurementSystem;
    await press('Update Weight');
    expect(await screen.findByLabelText('Input minimum')).toHaveProperty('value', '80');
    expect(screen.getAllByText('kg')).toHaveLength(2);
    // Opening a range stored in kg must not change the preference. Selecting a unit does change
    // it, as the check after "Select Metric" shows.
    expect(preferred()).toBe('imperial');

    await press('Select Imperial');
    expect(screen.getByLabelText('Input minimum')).toHaveProperty('value', '');
    await press('Select Metric');
    expect(preferred()).toBe('metric');
    // The unfinished number has to stay as typed. If the input reformatted it to "62", a decimal
    // could not be entered one character at a time.
    await type('minimum', '62.');
    expect(screen.getByLabelText('Input minimum')).toHaveProperty('value', '62.');
    await type('minimum', '62.5');
    save();
    await returned(RestrictedCircleConditionsRoute);
    await screen.findByText('over 62.5 kg');
  });
});
