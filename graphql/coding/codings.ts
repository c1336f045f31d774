import { codeSystems } from '@/core/config';

export type Coding = { system: string; code: string; display: string };

export const LOINC_SYSTEM = codeSystems.loinc;
export const SLEEP_SYSTEM = codeSystems.snomed;
export const UNITS_OF_MEASURE_SYSTEM = codeSystems.ucum;
export const FHIR_RACE_SYSTEM = codeSystems.hl7Race;
/** The organisation's own activity and mindfulness codes. Despite the name, they are not LOINC. */
export const LOINC_ACTIVITY_SYSTEM = codeSystems.activity;
export const LOINC_NUTRITION_SYSTEM = codeSystems.nutrition;
export const UNITS = codeSystems.units;
/** The unit of points. */
export const ZQP = 'zqp';
/** Whether a value is in points. A pillar also has a value in its own unit, and fasting has one more. */
export const isPoints = ({ system, code }: { system?: string | null; code?: string | null }) =>
  system === UNITS && code === ZQP;
export const BIOSENSE_SYSTEM = codeSystems.breathDevice;
export const BIOSENSE_ACE = 'ACE';

/** Each value is a key of `CODE_SYSTEMS`. */
export const ObservationType = {
  Nutrition: 'food',
  Weight: 'weight',
  Ketones: 'ketone',
  BreathKetones: 'breathKetone',
  Height: 'height',
  BloodGlucose: 'glucose',
  BodyFatPercent: 'bodyFatPercent',
  BloodPressure: 'bloodPressure',
  BloodPressureSystolic: 'systolicBloodPressure',
  BloodPressureDiastolic: 'diastolicBloodPressure',
  WaistCircumference: 'waistCircumference',
  HeartRate: 'heartRate',
  Pef: 'pef',
  Fev: 'fev',
  Tobacco: 'tobacco',
  Race: 'race',
  Education: 'education',
  Occupation: 'occupation',
  DiagnosedConditions: 'diagnosedConditions',
  FamilyConditions: 'familyConditions',
  Stress: 'stress',
  ExercisePattern: 'exercisePattern',
  DietaryPattern: 'dietaryPattern',
  PrimaryHealthConcern: 'primaryHealthConcern',
  WellnessProfessional: 'wellnessProfessional',
  CGM: 'cgm',
} as const;
export type ObservationType = (typeof ObservationType)[keyof typeof ObservationType];

const coding = (system: string, code: string, display: string): Coding => ({ system, code, display });

export const CODE_SYSTEMS = {
  height: coding(LOINC_SYSTEM, '8302-2', 'Body height'),
  weight: coding(LOINC_SYSTEM, '29463-7', 'Body weight'),
  glucose: coding(LOINC_SYSTEM, '15074-8', 'Glucose [Moles/volume] in Blood'),
  bodyFatPercent: coding(LOINC_SYSTEM, '41982-0', 'Percentage of body fat Measured'),
  ketone: coding(LOINC_SYSTEM, '53061-8', 'Ketones [Moles/volume] in Blood'),
  breathKetone: coding(BIOSENSE_SYSTEM, BIOSENSE_ACE, 'Breath Acetone'),
  waistCircumference: coding(LOINC_SYSTEM, '8280-0', 'Waist Circumference at umbilicus by Tape measure'),
  pef: coding(LOINC_SYSTEM, '33452-4', 'Peak Expiratory Flow'),
  fev: coding(LOINC_SYSTEM, '20150-9', 'Forced Expiratory Volume'),
  heartRate: coding(LOINC_SYSTEM, '8867-4', 'Resting Heart Rate'),
  bloodPressure: coding(LOINC_SYSTEM, '85354-9', 'Blood pressure systolic & diastolic'),
  systolicBloodPressure: coding(LOINC_SYSTEM, '8480-6', 'Blood pressure systolic'),
  diastolicBloodPressure: coding(LOINC_SYSTEM, '8462-4', 'Blood pressure diastolic'),
  food: coding(LOINC_NUTRITION_SYSTEM, '453091d6-3c20-467a-8a41-c555fd62920e', 'Healthy Plants'),
  sleep: coding(SLEEP_SYSTEM, '258158006', 'Sleep'),
  activity: coding(LOINC_ACTIVITY_SYSTEM, '000', 'Activity'),
  mindful: coding(LOINC_ACTIVITY_SYSTEM, '011', 'Mindful'),
  tobacco: coding(codeSystems.tobacco, '021db2db-3aa8-4ab6-be99-5265be3c0ad8', 'Tobacco'),
  race: coding(codeSystems.race, '4bad7758-0175-4a8d-8136-396113e75e79', 'Race'),
  education: coding(codeSystems.educationLevel, '4ba5fc26-49f0-4028-8f76-36cbac7d09bf', 'Education'),
  primaryHealthConcern: coding(
    codeSystems.primaryConcern,
    'fac3ca9a-8880-478e-95ec-f39d50e7cddf',
    'Primary Health Concern',
  ),
  occupation: coding(codeSystems.occupationCategory, '8eb2a3ff-1e27-4fa5-828e-22fe95c55e43', 'Occupation'),
  diagnosedConditions: coding(codeSystems.diagnosedConditions, 'cef562e5-c61e-454c-b87d-106a54048363', 'Conditions'),
  stress: coding(codeSystems.stressLevel, '1078a148-39b7-43cf-abbd-3affe3c65ee1', 'Stress'),
  exercisePattern: coding(codeSystems.exercisePattern, 'c04547e6-944a-43bb-bf98-e4ef5c02a774', 'Exercise Pattern'),
  familyConditions: coding(codeSystems.familyConditions, 'cced3fb9-7e86-4fee-ab1b-3a402cb37291', 'Family Conditions'),
  dietaryPattern: coding(codeSystems.dietaryPattern, '77963f19-3d46-4014-bc77-3f32f4c24c57', 'Dietary Pattern'),
  wellnessProfessional: coding(
    codeSystems.wellnessProfessional,
    '49ef3cb3-f08c-452b-80a7-40da5f8043ae',
    'Wellness Professional',
  ),
  cgm: coding(LOINC_SYSTEM, '97507-8', 'Average glucose [Mass/volume] in Interstitial fluid during Reporting Period'),
};

/** The parent concept of each profile question. Its child concepts are the possible answers. */
export const QUESTION_CODES = {
  tobacco: '235d250b-086f-4982-b851-556ab223f53e',
  race: 'abc8b043-a744-44cf-baf1-4bd8735ade5a',
  education: '8c320a6e-173f-4dee-8e4e-7fdd5b8dcb72',
  primaryHealthConcern: 'fb5728ff-929d-482f-b392-3d8a45d55094',
  occupation: 'cbc45311-3ef2-45a0-a8bd-e8e81c67b697',
  diagnosedConditions: '4026b94d-7493-40e2-a341-89affc3b3002',
  stress: '7a76498d-236a-42ef-a276-e0aedda40e3a',
  exercisePattern: '806dbbc0-b1e1-477d-b347-96b35e5154cd',
  familyConditions: '2cac5110-ce2c-49e2-b0bd-db97219f10af',
  dietaryPattern: '2b4e72dc-dfd1-4565-b377-1784fe3c8b61',
  wellnessProfessional: 'cd96502a-1a35-4c6b-bec3-f29d25ed9151',
};

type Unit = { unit: string; system: string; code: string };

const ucum = (unit: string, code = unit): Unit => ({ unit, system: UNITS_OF_MEASURE_SYSTEM, code });

/** The kinds that are measured, each with the unit in which it is stored. */
export const MEASUREMENT_UNITS = new Map<ObservationType, Unit>([
  [ObservationType.Nutrition, ucum('arbitrary unit', "[arb'U]")],
  [ObservationType.Weight, ucum('kg')],
  [ObservationType.Ketones, ucum('mmol/L')],
  [ObservationType.BreathKetones, { unit: BIOSENSE_ACE, system: BIOSENSE_SYSTEM, code: BIOSENSE_ACE }],
  [ObservationType.BloodGlucose, ucum('mmol/L')],
  [ObservationType.Height, ucum('cm')],
  [ObservationType.WaistCircumference, ucum('cm')],
  [ObservationType.HeartRate, ucum('bpm', '/min')],
  [ObservationType.Pef, ucum('L/min')],
  [ObservationType.Fev, ucum('L')],
  [ObservationType.BloodPressure, ucum('mmHg', 'mm[Hg]')],
  [ObservationType.BodyFatPercent, ucum('%')],
  [ObservationType.CGM, ucum('mg/dL')],
]);

export const ProcedureType = {
  Activity: 'activity',
  Mindful: 'mindful',
  Sleep: 'sleep',
} as const;
export type ProcedureType = (typeof ProcedureType)[keyof typeof ProcedureType];

export const PROCEDURES: Record<ProcedureType, Coding & { id: string }> = {
  [ProcedureType.Activity]: { ...CODE_SYSTEMS.activity, id: 'activity-statement' },
  // Saved with a `display` that differs from the catalogue's.
  [ProcedureType.Mindful]: { ...CODE_SYSTEMS.mindful, display: 'Mindfulness', id: 'mindful-statement' },
  [ProcedureType.Sleep]: { ...CODE_SYSTEMS.sleep, id: 'sleep-statement' },
};

// Display texts by which the app recognises items of the coding search.

export const NutritionType = {
  Vegetable: 'Vegetables',
  Fruit: 'Fruits',
  NutsSeeds: 'Nuts/Seeds',
  Starchy: 'Starchy',
} as const;
export type NutritionType = (typeof NutritionType)[keyof typeof NutritionType];

export const MindfulType = {
  Yoga: 'Yoga',
  Breathing: 'Breathing',
  Meditating: 'Meditating',
  Mindfulness: 'Mindfulness',
} as const;
export type MindfulType = (typeof MindfulType)[keyof typeof MindfulType];

export const ExtraType = {
  Flexibility: 'Flexibility & Balance',
  Strength: 'Strength Training',
  Cardio: 'Cardio',
  Prayer: 'Prayer',
  Guided: 'Guided Meditations',
  Mindful: 'Mindful Yoga',
  NutsSeedsOils: 'Nuts/Seeds/Oils',
  HIIT: 'HIIT',
} as const;
export type ExtraType = (typeof ExtraType)[keyof typeof ExtraType];
