export * from './actions';
export { countSelectedSkills, makeSelectable } from './skills';
export {
  defaultConversationTypes,
  getDefaultFeatures,
  getDefaultOptions,
  getInitialState,
  isWidgetStateWithExpertiseSource,
  selectedExpert,
  stateReducer,
} from './stateReducer';
export * from './types';
export { type CustomerProps, useWidgetState } from './useWidgetState';
