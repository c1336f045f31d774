import type { WearableStateSyncType } from './wearableTypes';

/** The kinds of data that the phone's health store can deliver. */
export const appNativeSyncTypes: WearableStateSyncType[] = [
  'bloodGlucose',
  'bloodPressure',
  'bodyFatPercentage',
  'bodyMass',
  'bodyMassIndex',
  'caloriesBurned',
  'heartRateVariability',
  'mindfulSession',
  'oxygenSaturation',
  'respiratoryRate',
  'restingHeartRate',
  'sleepAnalysis',
  'stepCount',
  'vo2Max',
  'waistCircumference',
  'workout',
];
