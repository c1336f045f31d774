/** Kinds of integration. */
export const EHRType = {
  Biotronik: 'biotronik',
  Cerbo: 'cerbo',
  Dexcom: 'dexcom',
  Fitbit: 'fitbit',
  FreestyleLibre: 'freestyleLibre',
  Garmin: 'garmin',
  HealthKit: 'healthKit',
  HL7: 'hl7',
  KetoMojo: 'ketoMojo',
  Oura: 'oura',
  ReadoutHealth: 'readoutHealth',
  SamsungHealth: 'shealth',
  Ulta: 'ulta',
  Cerner: 'cerner',
  Epic: 'epic',
  GoogleFit: 'googleFit',
  InBody: 'inbody',
  BCDA: 'bcda',
  CARIN: 'carin',
} as const;
export type EHRType = (typeof EHRType)[keyof typeof EHRType];

export const WearableStateStatus = {
  NeedsAuthorization: 'NEEDS_AUTHORIZATION',
  Syncing: 'SYNCING',
  Failure: 'FAILURE',
} as const;
export type WearableStateStatus = (typeof WearableStateStatus)[keyof typeof WearableStateStatus];

/** The failure codes that the service can record on an integration. The app reports only some of them. */
export const WearableFailureCode = {
  InvalidFHIR: 'INVALID_FHIR',
  FHIRBundleLimit: 'FHIR_BUNDLE_LIMIT',
  RateLimit: 'API_RATE_LIMIT',
  LastSyncOOB: 'LAST_SYNC_OOB',
  AuthFailure: 'AUTH_FAILURE',
  Unknown: 'UNKNOWN',
} as const;
export type WearableFailureCode = (typeof WearableFailureCode)[keyof typeof WearableFailureCode];

export const WearableIntegrationFailureCode = {
  InvalidFHIR: 'INVALID_FHIR',
  APIRateLimit: 'API_RATE_LIMIT',
  Unknown: 'UNKNOWN',
} as const;
export type WearableIntegrationFailureCode =
  (typeof WearableIntegrationFailureCode)[keyof typeof WearableIntegrationFailureCode];

export const IngestionModel = {
  Async: 'ASYNCHRONOUS',
  AsyncSerial: 'ASYNCHRONOUS_SERIAL',
  Sync: 'SYNCHRONOUS',
  AsyncJittered: 'ASYNCHRONOUS_JITTERED',
  Task: 'TASK_SERVICE_TASK',
} as const;
export type IngestionModel = (typeof IngestionModel)[keyof typeof IngestionModel];

export const TransformationVerbosity = { Full: 'FULL', ZQ: 'ZQ' } as const;
export type TransformationVerbosity = (typeof TransformationVerbosity)[keyof typeof TransformationVerbosity];

/** Kinds of data that an integration can supply. */
export const WearableStateSyncType = {
  BodyMass: 'bodyMass',
  BodyMassIndex: 'bodyMassIndex',
  LeanBodyMass: 'leanBodyMass',
  BodyFatPercentage: 'bodyFatPercentage',
  WaistCircumference: 'waistCircumference',
  ActiveEnergyBurned: 'activeEnergyBurned',
  BasalEnergyBurned: 'basalEnergyBurned',
  StepCount: 'stepCount',
  DistanceWalkingRunning: 'distanceWalkingRunning',
  DistanceCycling: 'distanceCycling',
  MindfulSession: 'mindfulSession',
  Workout: 'workout',
  Vo2Max: 'vo2Max',
  ExerciseMinutes: 'exerciseMinutes',
  CaloriesBurned: 'caloriesBurned',
  BloodPressure: 'bloodPressure',
  HeartRate: 'heartRate',
  RestingHeartRate: 'restingHeartRate',
  RespiratoryRate: 'respiratoryRate',
  BodyBattery: 'bodyBattery',
  HeartRateVariability: 'heartRateVariability',
  BloodGlucose: 'bloodGlucose',
  OxygenSaturation: 'oxygenSaturation',
  SleepAnalysis: 'sleepAnalysis',
  BreathKetones: 'breathKetones',
  BloodKetones: 'bloodKetones',
  Immunization: 'immunization',
} as const;
export type WearableStateSyncType = (typeof WearableStateSyncType)[keyof typeof WearableStateSyncType];
