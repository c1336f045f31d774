export { getSharedInitializationData, initializeForAccount, initializeForGroupCall } from './initialize';
export { shareRequest } from './shareRequest';
export * from './skillFilters';
export { useExpertiseSources } from './useExpertiseSources';
export { type InitializationOutcome, useWidgetInitialization } from './useWidgetInitialization';
