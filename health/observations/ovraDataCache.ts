/*
 * Keeps the signed-in user's cached health profile in step with mutations, without loading it
 * again. A created observation is mapped from its first coding to a type and from there to a field
 * of the patient, where it joins the front of the list. A deleted one is filtered out by its id,
 * and a changed patient is merged field by field. These changes share one helper, in which
 * undefined means that the cache stays as it is.
 */
import type { ApolloCache } from '@apollo/client';
import { getAuthUserId } from '@/core/store';
import { ObservationType, observationTypeForCode, systemForObservationType } from '@/graphql/coding';
import { ovraData, type ProfilePatient } from '@/graphql/profile';

/**
 * Adding looks up a field here and removing walks through the values, so a type that is entered
 * here takes part in both. Observations of a type without an entry are ignored.
 */
const keyOfType = {
  [ObservationType.Height]: 'height',
  [ObservationType.Weight]: 'weight',
  [ObservationType.WaistCircumference]: 'waistCircumference',
  [ObservationType.BloodGlucose]: 'bloodGlucose',
  [ObservationType.Ketones]: 'ketones',
  [ObservationType.BreathKetones]: 'breathKetones',
  [ObservationType.BodyFatPercent]: 'bodyFatPercent',
  [ObservationType.Pef]: 'pef',
  [ObservationType.Fev]: 'fev',
  [ObservationType.HeartRate]: 'heartRate',
  [ObservationType.BloodPressure]: 'bloodPressure',
  [ObservationType.Tobacco]: 'tobacco',
  [ObservationType.Race]: 'race',
  [ObservationType.Education]: 'education',
  [ObservationType.Occupation]: 'occupation',
  [ObservationType.Stress]: 'stress',
  [ObservationType.DiagnosedConditions]: 'diagnosedConditions',
  [ObservationType.FamilyConditions]: 'familyConditions',
  [ObservationType.ExercisePattern]: 'exercisePattern',
  [ObservationType.DietaryPattern]: 'dietaryPattern',
  [ObservationType.PrimaryHealthConcern]: 'primaryHealthConcern',
  [ObservationType.WellnessProfessional]: 'wellnessProfessional',
} as const;

type Key = (typeof keyOfType)[keyof typeof keyOfType];
/** The race is no observation but an extension of the patient. */
const hasList = (key: Key) => key !== 'race';

/**
 * Types that can be recognised by their code system alone. A measure such as Height is not among
 * them, so it has to be found by its code.
 */
const questions = [
  ObservationType.Tobacco,
  ObservationType.Race,
  ObservationType.Education,
  ObservationType.Occupation,
  ObservationType.Stress,
  ObservationType.DiagnosedConditions,
  ObservationType.FamilyConditions,
  ObservationType.ExercisePattern,
  ObservationType.DietaryPattern,
  ObservationType.PrimaryHealthConcern,
  ObservationType.WellnessProfessional,
];

/**
 * The same table under a wider type, so that it can be asked for any observation type and gives
 * undefined for those it lacks.
 */
const keys: Partial<Record<ObservationType, Key>> = keyOfType;

/** The health profile's field for observations of this type. */
export const getOvraDataKeyForObservationType = (type: ObservationType) => keys[type] ?? null;

/** The profile question whose answers use this code system. */
export const getObservationTypeForSystem = (system: string | null | undefined) =>
  questions.find((type) => systemForObservationType(type) === system) ?? null;

/** Changes the signed-in user's health profile. */
const updatePatient = (cache: ApolloCache, change: (patient: ProfilePatient) => Partial<ProfilePatient> | undefined) =>
  ovraData.update(cache, getAuthUserId(), ({ user, ...data }) => {
    if (!user?.patient) return undefined;
    const changes = change(user.patient);
    // The merge is shallow: a field in the changes replaces the old one whole, so a changed list
    // must be passed complete. Fields that the changes don't name stay.
    return changes && { ...data, user: { ...user, patient: { ...user.patient, ...changes } } };
  });

/**
 * What a created observation needs so that its list can be found. Further fields that the mutation
 * selected go into the cache with it.
 */
type CreatedObservation = {
  __typename: 'Observation';
  id: string;
  code: { coding: readonly { code: string | null; system: string | null }[] | null } | null;
};

/** Adds the result of a mutation that creates an observation. */
export function addObservationToOvraDataCache(
  cache: ApolloCache,
  { createObservation: node }: { createObservation: CreatedObservation | null },
) {
  const coding = node?.code?.coding?.[0];
  // The code is tried first. An answer's code may stand for the choice and not for the question,
  // and then its code system tells the question.
  const type = observationTypeForCode(coding?.code ?? '') ?? getObservationTypeForSystem(coding?.system);
  const key = type && getOvraDataKeyForObservationType(type);
  // Ends here if the mutation returned null, if the type has no field in the profile, or if the
  // field is the race.
  if (!node || !key || !hasList(key)) return;
  updatePatient(cache, ({ [key]: list }) => {
    // Some of these lists share their cache entry with another query, whose update may have come first.
    if (!list || list.edges.some((edge) => edge.node.id === node.id)) return undefined;
    // The new entry goes first whatever its date, since nothing sorts the list here.
    return { [key]: { ...list, edges: [{ __typename: 'ObservationEdge', node }, ...list.edges] } };
  });
}

export function removeObservationFromOvraDataCache(cache: ApolloCache, id: string) {
  updatePatient(cache, (patient) => {
    // The id doesn't tell the type of the observation, so each list is searched. One without the
    // id keeps its entries.
    const lists = Object.values(keyOfType)
      .filter(hasList)
      .map((key) => {
        const list = patient[key];
        return [key, list && { ...list, edges: list.edges.filter(({ node }) => node.id !== id) }] as const;
      });
    return Object.fromEntries(lists);
  });
}

/** The cache update of a mutation that changes the patient. */
export const updatePatientOnOvraData = (
  cache: ApolloCache,
  { data }: { data?: { updatePatient: Partial<ProfilePatient> | null } | null },
) => updatePatient(cache, () => data?.updatePatient ?? undefined);
