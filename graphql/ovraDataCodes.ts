import {
  CODE_SYSTEMS,
  codeWithSystemForObservationType as codeOf,
  ObservationType,
  ovraDataset,
  QUESTION_CODES,
} from './coding';
import type { OvraDataQueryVariables } from './healthProfileDocuments.generated';

const dataCodes = {
  heightCode: codeOf(ObservationType.Height),
  weightCode: codeOf(ObservationType.Weight),
  waistCircumferenceCode: codeOf(ObservationType.WaistCircumference),
  bodyFatPercentCode: codeOf(ObservationType.BodyFatPercent),
  bloodGlucoseCode: codeOf(ObservationType.BloodGlucose),
  ketonesCode: codeOf(ObservationType.Ketones),
  breathKetonesCode: codeOf(ObservationType.BreathKetones),
  heartRateCode: codeOf(ObservationType.HeartRate),
  pefCode: codeOf(ObservationType.Pef),
  fevCode: codeOf(ObservationType.Fev),
  bloodPressureCode: codeOf(ObservationType.BloodPressure),
  tobaccoCode: codeOf(ObservationType.Tobacco),
  educationCode: codeOf(ObservationType.Education),
  exercisePatternCode: codeOf(ObservationType.ExercisePattern),
  primaryHealthConcernCode: codeOf(ObservationType.PrimaryHealthConcern),
  occupationCode: codeOf(ObservationType.Occupation),
  familyConditionsCode: codeOf(ObservationType.FamilyConditions),
  diagnosedConditionsCode: codeOf(ObservationType.DiagnosedConditions),
  stressCode: codeOf(ObservationType.Stress),
  dietaryPatternCode: codeOf(ObservationType.DietaryPattern),
  wellnessProfessionalCode: codeOf(ObservationType.WellnessProfessional),
};

const questionCodes = {
  tobaccoQuestionCode: QUESTION_CODES.tobacco,
  tobaccoSystem: CODE_SYSTEMS.tobacco.system,
  raceQuestionCode: QUESTION_CODES.race,
  raceSystem: CODE_SYSTEMS.race.system,
  educationQuestionCode: QUESTION_CODES.education,
  educationSystem: CODE_SYSTEMS.education.system,
  exercisePatternQuestionCode: QUESTION_CODES.exercisePattern,
  exercisePatternSystem: CODE_SYSTEMS.exercisePattern.system,
  primaryHealthConcernQuestionCode: QUESTION_CODES.primaryHealthConcern,
  primaryHealthConcernSystem: CODE_SYSTEMS.primaryHealthConcern.system,
  occupationQuestionCode: QUESTION_CODES.occupation,
  occupationSystem: CODE_SYSTEMS.occupation.system,
  stressQuestionCode: QUESTION_CODES.stress,
  stressSystem: CODE_SYSTEMS.stress.system,
  familyConditionsQuestionCode: QUESTION_CODES.familyConditions,
  familyConditionsSystem: CODE_SYSTEMS.familyConditions.system,
  diagnosedConditionsQuestionCode: QUESTION_CODES.diagnosedConditions,
  diagnosedConditionsSystem: CODE_SYSTEMS.diagnosedConditions.system,
  dietaryPatternQuestionCode: QUESTION_CODES.dietaryPattern,
  dietaryPatternSystem: CODE_SYSTEMS.dietaryPattern.system,
  wellnessProfessionalQuestionCode: QUESTION_CODES.wellnessProfessional,
  wellnessProfessionalSystem: CODE_SYSTEMS.wellnessProfessional.system,
};

/**
 * The variables of the health profile query that are the same for every user. All code that reads or writes its result
 * must use these, so that it hits the same cache entry.
 */
export const ovraDataCodes: Omit<OvraDataQueryVariables, 'userId' | 'date'> = {
  projectCode: ovraDataset,
  ...dataCodes,
  ...questionCodes,
};
