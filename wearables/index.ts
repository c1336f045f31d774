export * from './vocabulary';
export { WearableStateStatus as WearableIntegrationStatus } from './vocabulary';
export { useWearablesSync, WearablesContextProvider } from './WearablesContext';
export {
  type SyncTypeSelections,
  type WearableIntegration,
  type WearableIntegrationList,
  WearablesSyncConfig,
} from './WearablesSyncConfig';
