import { NativeEventEmitter, NativeModules } from 'react-native';
import type { HealthStore, HealthStoreEvent, SamsungHealthReader } from './healthStoreTypes';
import { noBackgroundSync, noHealthStore } from './noHealthStore';

export const ZQWearablesSync: HealthStore = NativeModules.ZQWearablesSync ?? noHealthStore;

export const BackgroundSync: SamsungHealthReader = NativeModules.BackgroundSync ?? noBackgroundSync;

/** For iOS only, and only if HealthKit is allowed: the emitter throws without its native module. */
export function onHealthStoreEvent(name: HealthStoreEvent, listener: (payload: unknown) => void) {
  const subscription = new NativeEventEmitter(NativeModules.ZQWearablesSync).addListener(name, listener);
  return () => subscription.remove();
}
