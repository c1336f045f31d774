/*
 * Checks that valid stored preferences replace the defaults, and that a change applies in the
 * store without waiting for the device's storage.
 */
import { store } from '@/core/store';
import { storage } from '@/platform/device/storage.fake';
import { actions, loadPreferences, PreferenceType, preferencesSelector, savePreference } from '.';

beforeEach(() => {
  // The tests share one store, so each must start from the defaults.
  store.dispatch(actions._reset());
});

const preferences = () => preferencesSelector(store.getState());

test('stored preferences replace the defaults if they are still valid', async () => {
  // "L/sec" isn't a unit of glucose, so that entry is dropped and the default "mg/dL" stays.
  await storage.multiSet([
    [PreferenceType.Ketone, 'mmol/L'],
    [PreferenceType.CGM, 'mmol/L'],
    [PreferenceType.Glucose, 'L/sec'],
  ]);
  await store.dispatch(loadPreferences());
  expect(preferences()).toMatchObject({
    preferredMeasurementSystem: 'imperial',
    preferredKetoneMeasurement: 'mmol/L',
    prefererredCGMMeasurement: 'mmol/L',
    preferredGlucoseMeasurementSystem: 'mg/dL',
  });
});

test('a preference applies before it is saved, and stays if saving fails', async () => {
  storage.failWith(new Error('No space left on device'));
  const saved = store.dispatch(savePreference({ preference: PreferenceType.Base, value: 'metric' }));
  // Checked before `saved` is awaited, when only the pending action can have changed the state.
  expect(preferences().preferredMeasurementSystem).toBe('metric');
  // A thunk's promise resolves to a rejected action instead of throwing.
  expect(savePreference.rejected.match(await saved)).toBe(true);
  expect(preferences().preferredMeasurementSystem).toBe('metric');
});
