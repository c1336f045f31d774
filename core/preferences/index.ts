export {
  actions,
  createPreferenceSelector,
  loadPreferences,
  PREFERENCES,
  PreferenceType,
  preferencesSelector,
  savePreference,
} from './preferencesSlice';
