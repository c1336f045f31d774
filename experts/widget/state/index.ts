export * from './actions';
export { twilioPhoneNormalizer } from './phoneNumber';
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
