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
  ['0010', 'never', t('Never')],
  ['0020', 'occasionally', t('Occasionally')],
  ['0030', 'weekly', t('weekly-control-tab-header', { defaultValue: 'Weekly' })],
  ['0040', 'multiple_times_per_week', t('Multiple times per week')],
  ['0050', 'every_day', t('Every day')],
]);

export const dietaryPatternOptions = options<DietaryPattern>([
  ['0010', 'vegan', t('Vegan')],
  ['0020', 'vegetarian', t('Vegetarian')],
  ['0030', 'mostly_plants', t('Mostly Plants')],
  ['0040', 'western', t('Western')],
  ['0050', 'paleo', t('Paleo')],
  ['0060', 'keto', t('Keto')],
  ['0070', 'other', t('Other')],
]);

export const primaryHealthConcernOptions = options<PrimaryHealthConcerns>([
  ['0010', 'losing_weight', t('Losing Weight')],
  ['0020', 'healthy_aging', t('Healthy Aging')],
  ['0030', 'increasing_fitness', t('Increasing Fitness')],
  ['0040', 'fighting_cancer', t('Fighting Cancer')],
  ['0050', 'preventing_chronic_diseases', t('Preventing Chronic Disease')],
  ['0060', 'other', t('Other')],
]);

export const conditionOptions = options<DiagnosedConditions & FamilyConditions>([
  ['0010', 'type_2_diabetes', t('Type 2 Diabetes')],
  ['0020', 'hypertension', t('Hypertension')],
  ['0030', 'heart_disease', t('Heart Disease')],
  ['0040', 'cancer', t('Cancer')],
  ['0050', 'copd', t('COPD')],
  ['0060', 'asthma', t('Asthma')],
  ['0070', 'alzheimers', t("Alzheimer's")],
  ['0080', 'parkinsons', t("Parkinson's")],
  ['0090', 'autoimmune', t('Autoimmune')],
  ['0100', 'multiple_sclerosis', t('Multiple Sclerosis')],
  ['0110', 'none', t('None')],
]);

export const occupationOptions = options<Occupation>([
  ['0010', 'architecture_or_engineering', t('Architecture or Engineering')],
  ['0020', 'arts_design_entertainment_sports_or_media', t('Arts, Design, Entertainment, Sports, or Media')],
  ['0030', 'building_or_grounds_cleaning_or_maintenance', t('Building, Grounds Cleaning, or maintenance')],
  ['0040', 'business_or_financial_operations', t('Business or Financial Operations')],
  ['0050', 'community_or_social_services', t('Community or Social Services')],
  ['0060', 'computer_or_mathematical_occupations', t('Computer or Mathematical')],
  ['0070', 'construction_or_extraction_occupations', t('Construction or Extraction')],
  ['0080', 'education_training_or_library_occupations', t('Education, Training, or Library')],
  ['0090', 'family_management_full_time_caregiver', t('Family Management or Full Time Caregiver')],
  ['0100', 'farming_fishing_or_forestry', t('Farming, Fishing, or Forestry')],
  ['0110', 'food_preparation_or_serving', t('Food Preparation or Serving')],
  [
    '0120',
    'healthcare_practitioners_or_technical_healthcare_occupations',
    t('Healthcare Practitioners or Technical Healthcare'),
  ],
  ['0130', 'healthcare_support', t('Healthcare Support')],
  ['0140', 'installation_maintenance_or_repair', t('Installation, Maintenance, or Repair')],
  ['0150', 'law_or_related_occupations', t('Law or related')],
  ['0160', 'life_physical_or_social_sciences', t('Physical or Social Sciences')],
  ['0170', 'management', t('Management')],
  ['0180', 'military', t('Military')],
  ['0190', 'office_and_administrative_support', t('Office and Administration Support')],
  ['0200', 'personal_care_or_service_occupations', t('Personal Care or Service')],
  ['0210', 'production_and_manufacturing_occupations', t('Production and Manufacturing')],
  ['0220', 'protective_services', t('Protective Services')],
  ['0230', 'sales_or_related_occupations', t('Sales or related')],
  ['0240', 'student', t('Student')],
  ['0250', 'transportation_or_material_moving', t('Transportation or Material Moving')],
  ['0260', 'other', t('Other/None')],
]);

export const raceOptions = options<Race>([
  ['0010', 'asian', t('Asian')],
  ['0020', 'black', t('Black')],
  ['0030', 'nativeAmerican', t('Native American')],
  ['0040', 'pacificIslander', t('Pacific Islander')],
  ['0050', 'white', t('White')],
  ['0060', 'other', t('Other')],
]);
