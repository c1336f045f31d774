export { experiments } from './experiments';
export { Enablement, type Experiment, useFeatureBasedExperiment } from './useFeatureBasedExperiment';
