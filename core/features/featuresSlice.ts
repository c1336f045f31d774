import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { allFeatures } from './featureNames';

/** As the server sends them: it may know flags that this version doesn't. */
export type FeatureValues = { [name: string]: boolean };

type FeaturesState = {
  /** Nothing while no list is known. */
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
      if (state.remoteFeatures?.[feature] === value) delete state.overriddenFeatures[feature];
      else state.overriddenFeatures[feature] = value;
    },
  },
});

export const featuresActions = featuresSlice.actions;

type State = { features: FeaturesState };

export const remoteFeaturesSelector = (state: State) => state.features.remoteFeatures;
export const overriddenFeaturesSelector = (state: State) => state.features.overriddenFeatures;

export const featuresSelector = createSelector(
  [remoteFeaturesSelector, overriddenFeaturesSelector],
  (remote, overrides): FeatureValues => ({ ...remote, ...overrides }),
);

export const sortedFeaturesSelector = createSelector([featuresSelector], (features) =>
  allFeatures.filter((name) => Object.hasOwn(features, name)),
);

/** Remote values, and beside them the overrides, marked. */
export const debugFeaturesSelector = createSelector(
  [remoteFeaturesSelector, overriddenFeaturesSelector],
  (remote, overrides): FeatureValues => ({
    ...remote,
    ...Object.fromEntries(Object.entries(overrides).map(([name, value]) => [`🥽${name}`, value])),
  }),
);
