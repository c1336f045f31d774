import { t } from '@/core/i18n';
import type { PatientGender } from '../schemaTypes.generated';
import {
  type AnswerOption,
  conditionOptions,
  dietaryPatternOptions,
  exercisePatternOptions,
  occupationOptions,
  primaryHealthConcernOptions,
  raceOptions,
} from './answerOptions';

/** In the order in which the user can choose them. `unknown` can't be chosen and has no label. */
export const genderOptions: { value: PatientGender; label: string }[] = [
  { value: 'female', label: t('Female (XX)') },
  { value: 'male', label: t('Male (XY)') },
  { value: 'other', label: t('Other') },
];

type Dictionary<Value> = Partial<Record<string, Value>>;
const labels = (options: AnswerOption<string>[]): Dictionary<string> =>
  Object.fromEntries(options.map(({ value, display }) => [value, display]));
const values = <Value>(options: AnswerOption<Value>[]): Dictionary<Value> =>
  Object.fromEntries(options.map(({ code, value }) => [code, value]));

// From the schema's value to its label.
export const genderDictionary: Dictionary<string> = Object.fromEntries(
  genderOptions.map(({ value, label }) => [value, label]),
);
export const exercisePatternDictionary = labels(exercisePatternOptions);
export const dietaryPatternDictionary = labels(dietaryPatternOptions);
export const primaryHealthConcernDictionary = labels(primaryHealthConcernOptions);
export const occupationDictionary = labels(occupationOptions);
export const diagnosedConditionsDictionary = labels(conditionOptions);
export const familyConditionsDictionary = diagnosedConditionsDictionary;
export const raceDictionary = labels(raceOptions);

// From the code of an answer to the schema's value.
export const codeToExercisePatternDictionary = values(exercisePatternOptions);
export const codeToDietaryPatternDictionary = values(dietaryPatternOptions);
export const codeToPrimaryHealthConcernDictionary = values(primaryHealthConcernOptions);
export const codeToOccupationDictionary = values(occupationOptions);
export const codeToDiagnosedConditionsDictionary = values(conditionOptions);
export const codeToFamilyConditionsDictionary = codeToDiagnosedConditionsDictionary;
export const codeToRaceDictionary = values(raceOptions);
