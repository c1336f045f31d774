/*
 * Turns a sync type into the name that users see. The table holds functions, so `t` runs at lookup
 * and not when the module loads.
 */
import { t } from '@/core/i18n';

const names: Partial<Record<string, () => string>> = {
  bloodGlucose: () => t('Glucose'),
  bloodKetones: () => t('Ketones'),
  bloodPressure: () => t('Blood Pressure'),
  bodyBattery: () => t('Body Battery'),
  bodyFatPercentage: () => t('Body Fat Percentage'),
  bodyMass: () => t('Weight'),
  bodyMassIndex: () => t('Body Mass Index'),
  breathKetones: () => t('Breath Ketones'),
  caloriesBurned: () => t('Calories Burned'),
  exerciseMinutes: () => t('Exercise Minutes'),
  heartRateVariability: () => t('Heart Rate Variability'),
  immunization: () => t('Immunizations'),
  mindfulSession: () => t('Mindfulness'),
  oxygenSaturation: () => t('Oxygen Saturation'),
  respiratoryRate: () => t('Respiratory Rate'),
  restingHeartRate: () => t('Resting Heart Rate'),
  sleepAnalysis: () => t('Sleep'),
  stepCount: () => t('Step Count'),
  vo2Max: () => t('VO₂ Max'),
  waistCircumference: () => t('Waist Circumference'),
  workout: () => t('Activity'),
};

/**
 * A type without an entry is shown by its own identifier: `bodyMass` gives the translation of
 * `Weight`, while an unlisted `foo` gives `foo`.
 */
export const getDisplayValueForSyncType = (syncType: string) => names[syncType]?.() ?? syncType;
