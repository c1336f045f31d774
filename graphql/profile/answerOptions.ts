import { t } from '@/core/i18n';
import type {
  DiagnosedConditions,
  DietaryPattern,
  ExercisePattern,
  FamilyConditions,
  Occupation,
  PrimaryHealthConcerns,
  Race,
} from '../schemaTypes.generated';

/** An answer to a profile question: its code in an Observation, its value in the schema's enum, and its label. */
export type AnswerOption<Value> = { code: string; value: Value; display: string };

const options = <Value>(rows: [code: string, value: Value, display: string][]): AnswerOption<Value>[] =>
  rows.map(([code, value, display]) => ({ code, value, display }));

export const exercisePatternOptions = options<ExercisePattern>([
  ['0010', 'never', t('6e7b34fa59e1bd229b207892956dc41c', { defaultValue: 'Never' })],
  ['0020', 'occasionally', t('b3d22d4da7be9f4b2f0a95d63aa07b95', { defaultValue: 'Occasionally' })],
  ['0030', 'weekly', t('weekly-control-tab-header', { defaultValue: 'Weekly' })],
  [
    '0040',
    'multiple_times_per_week',
    t('eb021e1f471e1d365e79a2118167a0ab', { defaultValue: 'Multiple times per week' }),
  ],
  ['0050', 'every_day', t('48bf14c419a1d441412510faf39c326d', { defaultValue: 'Every day' })],
]);

export const dietaryPatternOptions = options<DietaryPattern>([
  ['0010', 'vegan', t('71a731effc43ac8bab7455c5e4ce9cc5', { defaultValue: 'Vegan' })],
  ['0020', 'vegetarian', t('09f36cbcb6a7055eb5d864f6d89c2690', { defaultValue: 'Vegetarian' })],
  ['0030', 'mostly_plants', t('05663d2ea4bcd759b71e05706e0e874c', { defaultValue: 'Mostly Plants' })],
  ['0040', 'western', t('97a09e85a7e1b103409efc93efa4fed1', { defaultValue: 'Western' })],
  ['0050', 'paleo', t('b2371184c5d970fcd803d2b33c2b0de5', { defaultValue: 'Paleo' })],
  ['0060', 'keto', t('5488661ab716f0990fb66dbd3633a6a5', { defaultValue: 'Keto' })],
  ['0070', 'other', t('6311ae17c1ee52b36e68aaf4ad066387', { defaultValue: 'Other' })],
]);

export const primaryHealthConcernOptions = options<PrimaryHealthConcerns>([
  ['0010', 'losing_weight', t('909631cdccdcccc895b54640ea3ad4b1', { defaultValue: 'Losing Weight' })],
  ['0020', 'healthy_aging', t('554f11130936bea85c9f5d69c6103907', { defaultValue: 'Healthy Aging' })],
  ['0030', 'increasing_fitness', t('bbea433588039e469ba71dda7b88c10b', { defaultValue: 'Increasing Fitness' })],
  ['0040', 'fighting_cancer', t('eb82f5a3d8571a4c04c840b1099d4f0f', { defaultValue: 'Fighting Cancer' })],
  [
    '0050',
    'preventing_chronic_diseases',
    t('6a8acaf44f0cb132c8f31ca158c00280', { defaultValue: 'Preventing Chronic Disease' }),
  ],
  ['0060', 'other', t('6311ae17c1ee52b36e68aaf4ad066387', { defaultValue: 'Other' })],
]);

export const conditionOptions = options<DiagnosedConditions & FamilyConditions>([
  ['0010', 'type_2_diabetes', t('9d0b9265fabb266bda4551314039c119', { defaultValue: 'Type 2 Diabetes' })],
  ['0020', 'hypertension', t('01da3ef25313dba8bd4e2123c9ae77eb', { defaultValue: 'Hypertension' })],
  ['0030', 'heart_disease', t('81c97589e39155f3410a101c514cb472', { defaultValue: 'Heart Disease' })],
  ['0040', 'cancer', t('7463543d784aa59ca86359a50ef58c8e', { defaultValue: 'Cancer' })],
  ['0050', 'copd', t('b576debeab5ea6337f739591e7d735ee', { defaultValue: 'COPD' })],
  ['0060', 'asthma', t('c3b6155d0684ba3243b3bbf892b24959', { defaultValue: 'Asthma' })],
  ['0070', 'alzheimers', t('879ffaa4dfb54ff145e279e4e904259a', { defaultValue: "Alzheimer's" })],
  ['0080', 'parkinsons', t('270c9c1b77a9e4061e15b6518af0e392', { defaultValue: "Parkinson's" })],
  ['0090', 'autoimmune', t('0b9a54b83e8df45b05c07ba6c222720c', { defaultValue: 'Autoimmune' })],
  ['0100', 'multiple_sclerosis', t('38050d77848c357eb923b87ab2363740', { defaultValue: 'Multiple Sclerosis' })],
  ['0110', 'none', t('6adf97f83acf6453d4a6a4b1070f3754', { defaultValue: 'None' })],
]);

export const occupationOptions = options<Occupation>([
  [
    '0010',
    'architecture_or_engineering',
    t('cfcbf3b19180e7edb2f62bc990fa6ae1', { defaultValue: 'Architecture or Engineering' }),
  ],
  [
    '0020',
    'arts_design_entertainment_sports_or_media',
    t('b3f15e84055af2267070c7da4f98cf7f', { defaultValue: 'Arts, Design, Entertainment, Sports, or Media' }),
  ],
  [
    '0030',
    'building_or_grounds_cleaning_or_maintenance',
    t('f3eee54bf4314230377f2183eafa45bf', { defaultValue: 'Building, Grounds Cleaning, or maintenance' }),
  ],
  [
    '0040',
    'business_or_financial_operations',
    t('342547ec65ca155e9440df6700f4b730', { defaultValue: 'Business or Financial Operations' }),
  ],
  [
    '0050',
    'community_or_social_services',
    t('2c282643e3015a78074b3535525bd29f', { defaultValue: 'Community or Social Services' }),
  ],
  [
    '0060',
    'computer_or_mathematical_occupations',
    t('aa558d61e29dd6fa1df032e8a549b4ba', { defaultValue: 'Computer or Mathematical' }),
  ],
  [
    '0070',
    'construction_or_extraction_occupations',
    t('24a7b393e1fd566dab4f35e874c3000f', { defaultValue: 'Construction or Extraction' }),
  ],
  [
    '0080',
    'education_training_or_library_occupations',
    t('67148d197f6d34b9a829848bf5468d26', { defaultValue: 'Education, Training, or Library' }),
  ],
  [
    '0090',
    'family_management_full_time_caregiver',
    t('c1c0444b744d22508d172f078af13c80', { defaultValue: 'Family Management or Full Time Caregiver' }),
  ],
  [
    '0100',
    'farming_fishing_or_forestry',
    t('8c49ca2a2856dc33bb4c99efd6e23b0a', { defaultValue: 'Farming, Fishing, or Forestry' }),
  ],
  [
    '0110',
    'food_preparation_or_serving',
    t('67a6fd7ed87a99d9107b7126b13cac4e', { defaultValue: 'Food Preparation or Serving' }),
  ],
  [
    '0120',
    'healthcare_practitioners_or_technical_healthcare_occupations',
    t('4431f98412951d3637e504e49e82e9d4', { defaultValue: 'Healthcare Practitioners or Technical Healthcare' }),
  ],
  ['0130', 'healthcare_support', t('2f8021d4934f96fc20b5139923248eda', { defaultValue: 'Healthcare Support' })],
  [
    '0140',
    'installation_maintenance_or_repair',
    t('b045f5065ac59fcf24b02374e7608607', { defaultValue: 'Installation, Maintenance, or Repair' }),
  ],
  ['0150', 'law_or_related_occupations', t('c5a1acedaf2547b0e5fac0cbfb80055d', { defaultValue: 'Law or related' })],
  [
    '0160',
    'life_physical_or_social_sciences',
    t('f0eda9820f700025602c2d873587fb5c', { defaultValue: 'Physical or Social Sciences' }),
  ],
  ['0170', 'management', t('fe4dbcab9b910577e5035e97ac068dae', { defaultValue: 'Management' })],
  ['0180', 'military', t('7d2957dfd3b888fc4087f60c3c650953', { defaultValue: 'Military' })],
  [
    '0190',
    'office_and_administrative_support',
    t('8d61bb35984d6c769e49a437e8f1b4b5', { defaultValue: 'Office and Administration Support' }),
  ],
  [
    '0200',
    'personal_care_or_service_occupations',
    t('a38df65d8dbf92a9cb217f038c09870d', { defaultValue: 'Personal Care or Service' }),
  ],
  [
    '0210',
    'production_and_manufacturing_occupations',
    t('86d36b6c7789590f644e24625314340d', { defaultValue: 'Production and Manufacturing' }),
  ],
  ['0220', 'protective_services', t('5db8d68944f4e4415d55b4229cdea2b1', { defaultValue: 'Protective Services' })],
  ['0230', 'sales_or_related_occupations', t('a13ca3d70135d2a78fefa65885da43e5', { defaultValue: 'Sales or related' })],
  ['0240', 'student', t('f5c0a1c9384c2e25e79ba1abf5d9a037', { defaultValue: 'Student' })],
  [
    '0250',
    'transportation_or_material_moving',
    t('f724a81d9113c7c12e8c8dd811a5fbbf', { defaultValue: 'Transportation or Material Moving' }),
  ],
  ['0260', 'other', t('717aecb2e820f649e1bdd7bbfde58541', { defaultValue: 'Other/None' })],
]);

export const raceOptions = options<Race>([
  ['0010', 'asian', t('32547be4653a13e1009e513426eeae62', { defaultValue: 'Asian' })],
  ['0020', 'black', t('e90dfb84e30edf611e326eeb04d680de', { defaultValue: 'Black' })],
  ['0030', 'nativeAmerican', t('cae8a0d9aeb2633438a7b5cee42fceae', { defaultValue: 'Native American' })],
  ['0040', 'pacificIslander', t('08f886ddb98a0123419042e0dcaa89cc', { defaultValue: 'Pacific Islander' })],
  ['0050', 'white', t('25a81701fbfa4a1efdf660a950c1d006', { defaultValue: 'White' })],
  ['0060', 'other', t('6311ae17c1ee52b36e68aaf4ad066387', { defaultValue: 'Other' })],
]);
