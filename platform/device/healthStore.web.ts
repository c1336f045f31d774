/*
 * Gives the web build the same exports as the native one; its event subscription never calls the
 * listener.
 */
import type { HealthStoreEvent } from './healthStoreTypes';

export { noBackgroundSync as BackgroundSync, noHealthStore as ZQWearablesSync } from './noHealthStore';

export const onHealthStoreEvent = (_name: HealthStoreEvent, _listener: (payload: unknown) => void) => () => {};
