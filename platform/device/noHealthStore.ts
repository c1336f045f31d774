import type { HealthStore, SamsungHealthReader } from './healthStoreTypes';

const missing = () => new Error('This build has no access to a health store');
const fail = () => Promise.reject(missing());
const no = async () => false;

/** For a browser, or a build without the native module. Callers check what is allowed before they call the rest. */
export const noHealthStore: HealthStore = {
  isHealthKitAllowed: no,
  isSamsungHealthAllowed: no,
  isObservingHealthKit: no,
  authorizeHealthKit: fail,
  requestPermissions: fail,
  getNewHealthKitData: fail,
  getNewLimitedHealthKitData: fail,
  getNewLimitedHealthKitDataForQueryKey: fail,
  commitLastHealthKitAnchors: fail,
  commitLastHealthKitAnchorsForQueryKey: fail,
  startObservingHealthKit: fail,
  stopObservingHealthKit: fail,
};

export const noBackgroundSync: SamsungHealthReader = {
  startBackgroundSync: (_ehrType, _start, _fields, _onData, onError) => onError(missing()),
};
