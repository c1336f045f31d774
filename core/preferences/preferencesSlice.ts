/*
 * Keeps the user's units of measurement in the store and on the device. Loading lays the accepted
 * stored values over the current state, while saving changes the state first and then writes that
 * one value. The state's property names are also the storage keys, so values pass between the two
 * without translation. One table of accepted units serves both as the source of the types and as
 * the check on what storage returns.
 */
import { createAsyncThunk, createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { localeUsesMetricSystem } from '@/core/units';
import { storage } from '@/platform/device/storage';

/** Each value is both the key in the slice and the key in the device's storage. */
export const PreferenceType = {
  Base: 'preferredMeasurementSystem',
  Pef: 'preferredPefMeasurementSystem',
  Glucose: 'preferredGlucoseMeasurementSystem',
  Ketone: 'preferredKetoneMeasurement',
  BreathKetone: 'preferredBreathKetoneMeasurement',
  BodyFatPercent: 'preferredBodyFatMeasurement',
  // Don't fix the spelling: devices have already stored the value under this key.
  CGM: 'prefererredCGMMeasurement',
} as const;
export type PreferenceType = (typeof PreferenceType)[keyof typeof PreferenceType];

/**
 * The units allowed for each preference. If one is removed here, devices that have stored it fall
 * back to the value in the state at the next load.
 */
const accepted = {
  preferredMeasurementSystem: ['imperial', 'metric'],
  preferredPefMeasurementSystem: ['L/min', 'L/sec'],
  preferredGlucoseMeasurementSystem: ['mg/dL', 'mmol/L'],
  preferredKetoneMeasurement: ['mmol/L', 'mg/dL'],
  preferredBreathKetoneMeasurement: ['ACE'],
  preferredBodyFatMeasurement: ['%'],
  prefererredCGMMeasurement: ['mg/dL', 'mmol/L'],
} as const;

export type Preferences = { [key in PreferenceType]: (typeof accepted)[key][number] };

export const PREFERENCES = Object.values(PreferenceType);

/**
 * The base system follows the locale at the moment this module loads. The other defaults are
 * fixed.
 */
const initialState: Preferences = {
  preferredMeasurementSystem: localeUsesMetricSystem() ? 'metric' : 'imperial',
  preferredPefMeasurementSystem: 'L/min',
  preferredGlucoseMeasurementSystem: 'mg/dL',
  preferredKetoneMeasurement: 'mg/dL',
  preferredBreathKetoneMeasurement: 'ACE',
  preferredBodyFatMeasurement: '%',
  prefererredCGMMeasurement: 'mg/dL',
};

type State = { preferences: Preferences };
/**
 * A union with one member for each key, so that a key can be paired only with its own units. Two
 * independent unions would also accept "L/min" for glucose.
 */
type Choice = { [key in PreferenceType]: { key: key; value: Preferences[key] } }[PreferenceType];
export type SavedChoice = { [key in PreferenceType]: { preference: key; value: Preferences[key] } }[PreferenceType];

/**
 * Storage returns plain strings, or null for a key that was never set. Null matches no unit, so
 * such a key is left out.
 */
const isAccepted = (key: string, value: string | null) =>
  Object.entries(accepted).some(([name, values]) => name === key && values.some((one) => one === value));

/**
 * Must return a complete set, because the reducer replaces the whole state with it.
 */
export const loadPreferences = createAsyncThunk<Preferences, void, { state: State }>(
  'preferences/loadPreferences',
  async (_, { getState }) => {
    const stored = await storage.multiGet(PREFERENCES);
    return {
      ...getState().preferences,
      ...Object.fromEntries(stored.filter(([key, value]) => isAccepted(key, value))),
    };
  },
);

/**
 * The reducer takes the choice from the pending action's `meta.arg`, which is dispatched before
 * this write begins.
 */
export const savePreference = createAsyncThunk('preferences/savePreference', async (saved: SavedChoice) => {
  await storage.setItem(saved.preference, saved.value);
  return saved;
});

export const preferencesSlice = createSlice({
  name: 'preferences',
  initialState,
  reducers: {
    // Like `setValues`, this changes the state without writing to storage. `savePreference` does
    // both.
    setValue: (state, { payload }: PayloadAction<Choice>) => ({
      ...state,
      [payload.key]: payload.value,
    }),
    setValues: (state, { payload }: PayloadAction<Partial<Preferences>>) => ({ ...state, ...payload }),
    // Restores the defaults in the store but leaves the stored values in place.
    _reset: () => initialState,
  },
  extraReducers: (builder) =>
    builder
      .addCase(loadPreferences.fulfilled, (_, { payload }) => payload)
      // Optimistic update, which stays even if the write fails.
      .addCase(savePreference.pending, (state, { meta }) => ({ ...state, [meta.arg.preference]: meta.arg.value })),
});

export const { actions } = preferencesSlice;

export const preferencesSelector = (state: State) => state.preferences;

/**
 * Each call creates a new memoized selector, so create one per key and keep it instead of calling
 * this in every render.
 */
export const createPreferenceSelector = <Key extends PreferenceType>(key: Key) =>
  createSelector([preferencesSelector], (preferences) => preferences[key]);
