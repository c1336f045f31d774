import { type FieldOption, OvraDataFields } from '@/common/fields';
import { CODE_SYSTEMS, QUESTION_CODES } from '@/graphql/coding';
import {
  codeToDiagnosedConditionsDictionary,
  codeToDietaryPatternDictionary,
  codeToExercisePatternDictionary,
  codeToFamilyConditionsDictionary,
  codeToOccupationDictionary,
  codeToPrimaryHealthConcernDictionary,
  codeToRaceDictionary,
} from '@/graphql/profile';
import type { RestrictedListCodesQuery } from './requirements.generated';

const question = (name: keyof typeof QUESTION_CODES, values: Partial<Record<string, string>>) => ({
  code: QUESTION_CODES[name],
  system: CODE_SYSTEMS[name].system,
  values,
});

const questions: Partial<Record<string, ReturnType<typeof question>>> = {
  [OvraDataFields.diagnosedConditions]: question('diagnosedConditions', codeToDiagnosedConditionsDictionary),
  [OvraDataFields.race]: question('race', codeToRaceDictionary),
  [OvraDataFields.occupation]: question('occupation', codeToOccupationDictionary),
  [OvraDataFields.exercisePattern]: question('exercisePattern', codeToExercisePatternDictionary),
  [OvraDataFields.dietaryPattern]: question('dietaryPattern', codeToDietaryPatternDictionary),
  [OvraDataFields.primaryHealthConcern]: question('primaryHealthConcern', codeToPrimaryHealthConcernDictionary),
  [OvraDataFields.familyConditions]: question('familyConditions', codeToFamilyConditionsDictionary),
};

/** Of the profile question behind a field. */
export const getCodeAndSystem = (fieldId = '') => questions[fieldId] ?? { code: '', system: '' };

type Codings = NonNullable<RestrictedListCodesQuery['searchCodings']>;

/** Leaves out what the app doesn't know: the server would refuse a circle that requires it. */
export function buildOptions({ edges }: Pick<Codings, 'edges'>, fieldId: string): FieldOption[] {
  const { values } = questions[fieldId] ?? {};
  return edges.flatMap(({ node: { code, display } }) => {
    const value = code ? values?.[code] : undefined;
    // Nobody is diagnosed with "None". Without a condition in the family, it is an answer like any other.
    if (!value || (value === 'none' && fieldId === OvraDataFields.diagnosedConditions)) return [];
    return { value, label: display ?? '' };
  });
}
