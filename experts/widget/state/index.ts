export * from './actions';
export { ContactInfoInput } from './ContactInfoInput';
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
export { useRequiredInput, useValidatedInput } from './useValidatedInput';
export { type CustomerProps, useWidgetState } from './useWidgetState';
