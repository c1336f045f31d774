export { allFeatures, commonFeatures, Feature, OvraFeatures, ZQFeatures } from './featureNames';
export {
  clearAllFeatureOverrides,
  fetchRemoteFeatureFlags,
  overrideFeature,
  restoreCachedFeatureToggles,
  syncFeatures,
  writeUpdatedFeaturesToCache,
} from './featureSync';
export { debugFeaturesSelector } from './featuresSlice';
export { addFeaturesObserver, allAppFeatures, hasFeatures, queryFeatures } from './queries';
export { hasForceUpdate, hasOutdatedLocalFeatures } from './updatePrompts';
export { useFeatures, withFeatures } from './useFeatures';
