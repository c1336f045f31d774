export { appNativeSyncTypes } from './appNativeSyncTypes';
export { fillDataForProcedure, fillDeletedProcedures } from './health-store/deletedProcedures';
export {
  getImmunizationsRequestedKey,
  getSyncTypesToRequest,
  getSyncTypesToSync,
  immunizationsRequested,
} from './health-store/immunizationFlag';
export type { PillarSyncChanges, PillarSyncRecord } from './health-store/pillarChanges';
export { requestImmunizations, resumeSyncIfNeeded } from './health-store/resumeSyncIfNeeded';
export { useWearablesSync, WearablesContextProvider } from './WearablesContext';
export { DeletionForm, type WearableReadResult, type WearableRecord, WearablesSync } from './WearablesSync';
export {
  type SyncTypeSelections,
  type WearableIntegration,
  type WearableIntegrationList,
  WearablesSyncConfig,
} from './WearablesSyncConfig';
export * from './wearableTypes';
export { WearableStateStatus as WearableIntegrationStatus } from './wearableTypes';
