import type { WearableStateSyncType } from './wearableTypes';

const dataTypes: Partial<Record<WearableStateSyncType, 'weight' | 'sleep' | 'exercise'>> = {
  bodyMass: 'weight',
  sleepAnalysis: 'sleep',
  workout: 'exercise',
};

/** Samsung Health's own names for those kinds of data that the app reads from it. */
export const samsungDataTypesOf = (types: WearableStateSyncType[]) => types.flatMap((type) => dataTypes[type] ?? []);
