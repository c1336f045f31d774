/*
 * Holds the requirements for joining a circle while they are edited, and converts them from and to
 * the server's form. Lists are bare arrays in the values but sit under allowed on the server, and
 * both conversions use listFields to pair the names; ranges keep their shape. Edits go through the
 * reducer, which leaves a cleared key in place, and the conversion to input drops it. The count
 * works on either form.
 */
import { useReducer } from 'react';
import type * as Schema from '@/graphql/schemaTypes.generated';
import type { Conditions_CircleRestrictionsFragment } from './circleFields.generated';

/** The kinds of requirement that a public circle can set for joining. */
export const ConditionKey = {
  AgeRange: 'AgeRange',
  WeightRange: 'WeightRange',
  BiologicalSex: 'BiologicalSex',
  DiagnosedConditionsRestriction: 'DiagnosedConditions',
  RaceRestriction: 'Race',
  OccupationRestriction: 'Occupation',
  ExercisePatternRestriction: 'ExercisePattern',
  DietaryPatternRestriction: 'DietaryPattern',
  PrimaryHealthConcernRestriction: 'PrimaryHealthConcern',
  FamilyConditionsRestriction: 'FamilyConditions',
} as const;
/**
 * The union of the strings, which are also the keys of RestrictionValues. The constant's own names
 * differ for some of them: RaceRestriction stands for 'Race'.
 */
export type ConditionKey = (typeof ConditionKey)[keyof typeof ConditionKey];

/** A key without a value is a requirement that was cleared. */
export type RestrictionValues = {
  AgeRange?: Schema.AgeRangeInput;
  WeightRange?: Schema.AgeRangeInput & { unit: Schema.WeightUnit | null };
  BiologicalSex?: Schema.BiologicalSex[];
  DiagnosedConditions?: Schema.DiagnosedConditions[];
  Race?: Schema.Race[];
  Occupation?: Schema.Occupation[];
  ExercisePattern?: Schema.ExercisePattern[];
  DietaryPattern?: Schema.DietaryPattern[];
  PrimaryHealthConcern?: Schema.PrimaryHealthConcerns[];
  FamilyConditions?: Schema.FamilyConditions[];
};

/** Sets a requirement, or removes it. */
export type ConditionAction = { [Key in ConditionKey]: { key: Key; value?: RestrictionValues[Key] } }[ConditionKey];

/**
 * Partial, so a selection with just some of the fields is accepted. A value under education is
 * allowed here but isn't read.
 */
export type CircleRestrictions = Partial<Conditions_CircleRestrictionsFragment & { education: unknown }> | null;

/**
 * Shared by reference as the empty state, so it must not be changed in place.
 */
export const init: RestrictionValues = {};

/**
 * An action without a value stores undefined under the key instead of deleting it: clearing {
 * AgeRange: { min: 18 } } gives { AgeRange: undefined }.
 */
export const reducer = (state: RestrictionValues, { key, value }: ConditionAction): RestrictionValues => ({
  ...state,
  [key]: value,
});

/**
 * The initial values are read on the first render; a later change of the argument doesn't reset
 * the state.
 */
export const useRestrictedConditions = (initial = init) => useReducer(reducer, initial);

/** The server's field of each requirement that is a list. It also has `education`, which the app doesn't offer. */
const listFields = [
  [ConditionKey.BiologicalSex, 'biologicalSex'],
  [ConditionKey.RaceRestriction, 'race'],
  [ConditionKey.OccupationRestriction, 'occupation'],
  [ConditionKey.ExercisePatternRestriction, 'exercisePattern'],
  [ConditionKey.DietaryPatternRestriction, 'dietaryPattern'],
  [ConditionKey.DiagnosedConditionsRestriction, 'diagnosedConditions'],
  [ConditionKey.PrimaryHealthConcernRestriction, 'primaryHealthConcerns'],
  [ConditionKey.FamilyConditionsRestriction, 'familyConditions'],
] as const;

export function circleRestrictionsToValues(restrictions: CircleRestrictions | undefined): RestrictionValues {
  // The filter drops unset ranges and null lists, but an empty array is truthy and stays, so a
  // race with allowed [] becomes Race: [].
  const entries = [
    [ConditionKey.AgeRange, restrictions?.age],
    [ConditionKey.WeightRange, restrictions?.weight],
    ...listFields.map(([key, field]) => [key, restrictions?.[field]?.allowed]),
  ].filter(([, value]) => value);
  return entries.length ? Object.fromEntries(entries) : init;
}

export function circleRestrictionsToInput(values: RestrictionValues): Schema.CircleRestrictionsInput | null {
  // Null means that there were no keys to begin with. A cleared key still counts here, so clearing
  // the last requirement gives {} and not null.
  if (!Object.keys(values).length) return null;
  const entries = [
    ['age', values.AgeRange],
    ['weight', values.WeightRange],
    ...listFields.map(([key, field]) => [field, values[key] && { allowed: values[key] }]),
  ];
  return Object.fromEntries(entries.filter(([, value]) => value));
}

/**
 * Handles both forms of a list: { allowed: ['female', 'other'] } is counted through its array and
 * gives 2, like the bare array. A range such as { min: 18 } has no allowed and gives 1, and an
 * empty list gives 0.
 */
function countOf(value: unknown): number {
  if (value === undefined || value === null) return 0;
  if (Array.isArray(value)) return value.length;
  return typeof value === 'object' && 'allowed' in value && value.allowed ? countOf(value.allowed) : 1;
}

/** A range counts once, and a list once for each of its entries. */
export const getCircleRestrictionsCount = (record: RestrictionValues | Schema.CircleRestrictionsInput) =>
  Object.values(record).reduce((count: number, value) => count + countOf(value), 0);
