import { t } from '@/core/i18n';

const names: Partial<Record<string, () => string>> = {
  bloodGlucose: () => t('2c35c1a8a4f6ff319b3df002c7af13f4', { defaultValue: 'Glucose' }),
  bloodKetones: () => t('a06feba8ffd616d4585f2cf39792d279', { defaultValue: 'Ketones' }),
  bloodPressure: () => t('1cf3b52c17d67fafaee059609bbfade6', { defaultValue: 'Blood Pressure' }),
  bodyBattery: () => t('f0e2c0c6c188f748cf44e9fd2f1fba49', { defaultValue: 'Body Battery' }),
  bodyFatPercentage: () => t('598721e73f8df2702645e8095b60ab9b', { defaultValue: 'Body Fat Percentage' }),
  bodyMass: () => t('8c489d0946f66d17d73f26366a4bf620', { defaultValue: 'Weight' }),
  bodyMassIndex: () => t('1d316d09e14890ee945aad27d7bb44ec', { defaultValue: 'Body Mass Index' }),
  breathKetones: () => t('df4bf612265dbe5daef2a580000d5d38', { defaultValue: 'Breath Ketones' }),
  caloriesBurned: () => t('8b96e12705bb6e206f39c44a9bfc3964', { defaultValue: 'Calories Burned' }),
  exerciseMinutes: () => t('a290ebe56f432c1253162e2bfd49efbe', { defaultValue: 'Exercise Minutes' }),
  heartRateVariability: () => t('e21d9745e6cabcc250564bd34bb992cf', { defaultValue: 'Heart Rate Variability' }),
  immunization: () => t('4fb105c0033bc7be88bc989cf700211f', { defaultValue: 'Immunizations' }),
  mindfulSession: () => t('44be2a3f9cfc36a438b08e20c04edab4', { defaultValue: 'Mindfulness' }),
  oxygenSaturation: () => t('66c7e3833e0d3a117a8aa86f3b0b184b', { defaultValue: 'Oxygen Saturation' }),
  respiratoryRate: () => t('79919c0e1a3d68eaa212e5db8ab30fca', { defaultValue: 'Respiratory Rate' }),
  restingHeartRate: () => t('4613f5a546991d12a6e94bbc702b6b7a', { defaultValue: 'Resting Heart Rate' }),
  sleepAnalysis: () => t('243924bfd56a682be235638b53961e09', { defaultValue: 'Sleep' }),
  stepCount: () => t('ab4625670868ba40d6b238b63bccd7ed', { defaultValue: 'Step Count' }),
  vo2Max: () => t('277a765856df3b126f61987ec2f8d522', { defaultValue: 'VO₂ Max' }),
  waistCircumference: () => t('fb94e4200e544ad2740e73172306bd0d', { defaultValue: 'Waist Circumference' }),
  workout: () => t('ecfc2dffe568c10a67dbc6d3724cfde2', { defaultValue: 'Activity' }),
};

export const getDisplayValueForSyncType = (syncType: string) => names[syncType]?.() ?? syncType;
