/*
 * Checks one requirement against a user's health profile and returns whether it is met. Age and
 * weight are tested against a range, while the other kinds compare the required values with the
 * user's latest answers. The caller passes the current time in, so it decides on which day the age
 * is counted.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { parseISO } from 'date-fns/parseISO';
import { lbToKg } from '@/core/units';
import { getMostRecentValueForPatient, type ProfilePatient } from '@/graphql/profile';
import type { Range } from '../inputs/range';
import type { ConditionKey, RestrictionValues } from '../model/restrictions';

/**
 * Both limits are inclusive, and an absent limit leaves its side open. An undefined value fails
 * even if the range is empty.
 */
const isWithin = (value: number | undefined, { min, max }: Range) =>
  value ? value >= (min ?? 0) && value <= (max ?? Infinity) : false;

/**
 * Pounds are converted and other values pass through unchanged, so 200 lb becomes about 90.7 while
 * 85 kg stays 85. Null becomes undefined.
 */
const kilograms = (value: number | null | undefined, unit: string | null | undefined) =>
  value && unit === 'lb' ? lbToKg(value) : (value ?? undefined);

/**
 * Counts completed years: someone born on 1997-01-01 is still 29 on 26 December 2026.
 */
const ageOf = ({ birthDate }: ProfilePatient, now: Date) =>
  birthDate ? differenceInYears(now, parseISO(birthDate)) : undefined;

/**
 * Single answers are wrapped in an array too, so that `meetsCondition` can treat every list
 * requirement alike.
 */
const answersTo: Record<
  Exclude<ConditionKey, 'AgeRange' | 'WeightRange'>,
  (patient: ProfilePatient) => readonly (string | null | undefined)[]
> = {
  BiologicalSex: ({ gender }) => [gender],
  Race: (patient) => [getMostRecentValueForPatient.race(patient)],
  ExercisePattern: (patient) => [getMostRecentValueForPatient.exercisePattern(patient)?.value],
  Occupation: (patient) => [getMostRecentValueForPatient.occupation(patient)?.value],
  DietaryPattern: (patient) => [getMostRecentValueForPatient.dietaryPattern(patient)?.value],
  PrimaryHealthConcern: (patient) => [getMostRecentValueForPatient.primaryHealthConcern(patient)?.value],
  DiagnosedConditions: (patient) => getMostRecentValueForPatient.diagnosedConditions(patient).map(({ value }) => value),
  FamilyConditions: (patient) => getMostRecentValueForPatient.familyConditions(patient).map(({ value }) => value),
};

/** Only informs the user: the server decides who may join. A question that the user hasn't answered is unmet. */
export function meetsCondition(key: ConditionKey, conditions: RestrictionValues, patient: ProfilePatient, now: Date) {
  switch (key) {
    case 'AgeRange':
      return isWithin(ageOf(patient, now), conditions.AgeRange ?? {});
    case 'WeightRange': {
      const { min, max, unit } = conditions.WeightRange ?? {};
      const weight = getMostRecentValueForPatient.weight(patient);
      // The weight and the limits are each converted from their own unit, since a user may weigh
      // in kg while the circle's range is in lb.
      return isWithin(kilograms(weight?.value, weight?.unit), { min: kilograms(min, unit), max: kilograms(max, unit) });
    }
    default: {
      const answers = answersTo[key](patient);
      // One shared value is enough. An absent or empty list of required values gives false.
      return conditions[key]?.some((value) => answers.includes(value)) ?? false;
    }
  }
}
