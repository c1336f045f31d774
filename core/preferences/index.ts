export {
  actions,
  createPreferenceSelector,
  loadPreferences,
  PREFERENCES,
  type Preferences,
  PreferenceType,
  preferencesSelector,
  savePreference,
} from './preferencesSlice';
export { useMeasurementPreference } from './useMeasurementPreference';
