import { millisecondsInDay } from 'date-fns/constants';
import { getMostRecentValueForPatient as latest, type ProfilePatient } from '@/graphql/profile';
import type { RecommendationInfo } from '@/graphql/schemaTypes.generated';

/** Whole years of 365.25 days between two dates, in either order. */
export const simpleAgeCalc = (first: Date, second: Date) =>
  Math.floor(Math.abs(first.getTime() - second.getTime()) / (365.25 * millisecondsInDay));

/** The server expects the race by its enum value, and all other answers by their codes. */
export function buildRecommendationInfo(patient: ProfilePatient, now = new Date()): RecommendationInfo {
  const weight = latest.weight(patient);
  return {
    race: latest.race(patient),
    age: patient.birthDate ? simpleAgeCalc(now, new Date(patient.birthDate)) : undefined,
    biologicalSex: patient.gender ?? undefined,
    weight: weight && { value: weight.value, unit: weight.unit },
    occupation: latest.occupation(patient)?.code,
    familyConditions: latest.familyConditions(patient).map(({ code }) => code),
    diagnosedConditions: latest.diagnosedConditions(patient).map(({ code }) => code),
    exercisePattern: latest.exercisePattern(patient)?.code,
    dietaryPattern: latest.dietaryPattern(patient)?.code,
    primaryHealthConcern: latest.primaryHealthConcern(patient)?.code,
  };
}
