/*
 * Holds the server's flags and the local overrides separately in the store, and derives from them
 * the merged view that queries read. An override wins over a remote value of the same name. The
 * separation lets a new response replace the remote values without touching the overrides, and
 * lets the overrides be cleared without a new fetch.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { allFeatures } from './featureNames';

/** Keyed by string, because the server may send flags that this version doesn't know. */
export type FeatureValues = { [name: string]: boolean };

type FeaturesState = {
  /** Null until the flags have been fetched or restored. */
  remoteFeatures: FeatureValues | null;
  overriddenFeatures: FeatureValues;
};

const initialState: FeaturesState = { remoteFeatures: null, overriddenFeatures: {} };

export const featuresSlice = createSlice({
  name: 'features',
  initialState,
  reducers: {
    setRemoteFeatures(state, { payload }: PayloadAction<FeatureValues | null>) {
      state.remoteFeatures = payload;
    },
    setOverrides(state, { payload }: PayloadAction<FeatureValues>) {
      state.overriddenFeatures = payload;
    },
    overrideFeature(state, { payload }: PayloadAction<{ feature: string; value: boolean }>) {
      const { feature, value } = payload;
      // Setting a flag to its remote value removes the override, so the flag follows the server
      // again. With a remote value of true, overriding with true deletes the entry and false
      // stores it. A flag that the server hasn't sent differs from both, so it is stored.
      if (state.remoteFeatures?.[feature] === value) delete state.overriddenFeatures[feature];
      else state.overriddenFeatures[feature] = value;
    },
  },
});

export const featuresActions = featuresSlice.actions;

type State = { features: FeaturesState };

export const remoteFeaturesSelector = (state: State) => state.features.remoteFeatures;
export const overriddenFeaturesSelector = (state: State) => state.features.overriddenFeatures;

/**
 * Spreading null adds nothing, so before the first flags arrive this holds just the overrides.
 */
export const featuresSelector = createSelector(
  [remoteFeaturesSelector, overriddenFeaturesSelector],
  (remote, overrides): FeatureValues => ({ ...remote, ...overrides }),
);

/**
 * Goes by presence, not value: a known flag that is off is listed, and a server flag that this
 * version doesn't know is left out. The order is that of `allFeatures`.
 */
export const sortedFeaturesSelector = createSelector([featuresSelector], (features) =>
  allFeatures.filter((name) => Object.hasOwn(features, name)),
);

/** The remote values plus the overrides, whose names get a marker prefix. */
export const debugFeaturesSelector = createSelector(
  [remoteFeaturesSelector, overriddenFeaturesSelector],
  (remote, overrides): FeatureValues => ({
    ...remote,
    ...Object.fromEntries(Object.entries(overrides).map(([name, value]) => [`🥽${name}`, value])),
  }),
);
