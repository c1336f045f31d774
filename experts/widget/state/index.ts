export * from './actions';
export { countSelectedSkills, makeSelectable } from './skills';
export {
  defaultConversationTypes,
  getDefaultFeatures,
  getDefaultOptions,
  getInitialState,
  isWidgetStateWithExpertiseSource,
  stateReducer,
} from './stateReducer';
export * from './types';
export { type CustomerProps, useWidgetState } from './useWidgetState';
