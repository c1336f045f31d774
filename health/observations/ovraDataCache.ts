import type { ApolloCache } from '@apollo/client';
import { getAuthUserId } from '@/core/store';
import { ObservationType, observationTypeForCode, systemForObservationType } from '@/graphql/coding';
import { OvraDataDocument } from '@/graphql/healthProfileDocuments.generated';
import { ovraDataVariables, type ProfilePatient } from '@/graphql/profile';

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

const keys: Partial<Record<ObservationType, Key>> = keyOfType;

/** The health profile's field for observations of this type. */
export const getOvraDataKeyForObservationType = (type: ObservationType) => keys[type] ?? null;

/** The profile question whose answers use this code system. */
export const getObservationTypeForSystem = (system: string | null | undefined) =>
  questions.find((type) => systemForObservationType(type) === system) ?? null;

function readProfile(cache: ApolloCache, failure: string) {
  const entry = { query: OvraDataDocument, variables: ovraDataVariables(getAuthUserId()) };
  const data = cache.readQuery(entry);
  if (!data?.user?.patient) throw new Error(failure);
  const { user } = data;
  const { patient } = data.user;
  return {
    patient,
    write: (changes: Partial<ProfilePatient>) =>
      cache.writeQuery({ ...entry, data: { ...data, user: { ...user, patient: { ...patient, ...changes } } } }),
  };
}

type CreatedObservation = {
  __typename: 'Observation';
  id: string;
  code: { coding: readonly { code: string | null; system: string | null }[] | null } | null;
};

/** Adds the result of a mutation that creates an observation. Throws if the cache has no health profile. */
export function addObservationToOvraDataCache(
  cache: ApolloCache,
  { createObservation: node }: { createObservation: CreatedObservation | null },
) {
  const { patient, write } = readProfile(cache, 'Unable to save to save because patient not found');
  const coding = node?.code?.coding?.[0];
  const type = observationTypeForCode(coding?.code ?? '') ?? getObservationTypeForSystem(coding?.system);
  if (!node || !type)
    throw new Error(
      'Unable to save to cache because observationTypeForCode and getObservationTypeForSystem returned null',
    );
  const key = getOvraDataKeyForObservationType(type);
  const list = key && hasList(key) && patient[key];
  if (!list) throw new Error('Unable to save to cache because getOvraDataKeyForObservationType returned null');
  // Some of these lists share their cache entry with another query, whose update may have come first.
  if (list.edges.some((edge) => edge.node.id === node.id)) return;
  write({ [key]: { ...list, edges: [{ __typename: 'ObservationEdge', node }, ...list.edges] } });
}

/** Throws if the cache has no health profile. */
export function removeObservationFromOvraDataCache(cache: ApolloCache, id: string) {
  const { patient, write } = readProfile(cache, 'Missing data in cache, cannot remove observation');
  const lists = Object.values(keyOfType)
    .filter(hasList)
    .map((key) => {
      const list = patient[key];
      return [key, list && { ...list, edges: list.edges.filter(({ node }) => node.id !== id) }] as const;
    });
  write(Object.fromEntries(lists));
}

/** The cache update of a mutation that changes the patient. Throws if the cache has no health profile. */
export function updatePatientOnOvraData(
  cache: ApolloCache,
  { data }: { data?: { updatePatient: Partial<ProfilePatient> | null } | null },
) {
  readProfile(cache, 'Unable to save to cache because patient not found').write(data?.updatePatient ?? {});
}
