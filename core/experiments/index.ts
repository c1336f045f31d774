export { experiments } from './experiments';
export { Enablement, useFeatureBasedExperiment } from './useFeatureBasedExperiment';
