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

/** The codes of the profile question that a field belongs to. */
export const getCodeAndSystem = (fieldId = '') => questions[fieldId] ?? { code: '', system: '' };

type Codings = NonNullable<RestrictedListCodesQuery['searchCodings']>;

/** Leaves out codes that the app has no value for, because the server would refuse a circle that requires one. */
export function buildOptions({ edges }: Pick<Codings, 'edges'>, fieldId: string): FieldOption[] {
  const { values } = questions[fieldId] ?? {};
  return edges.flatMap(({ node: { code, display } }) => {
    const value = code ? values?.[code] : undefined;
    // "None" isn't a diagnosis, so no circle can require it. Among the family conditions it is a valid choice.
    if (!value || (value === 'none' && fieldId === OvraDataFields.diagnosedConditions)) return [];
    return { value, label: display ?? '' };
  });
}
