/*
 * Builds a health profile without any observations and wraps it in a full query result.
 * `createOvraDataPatient` makes the patient, and `ovraDataQueryMocked` joins it with
 * `nulledOptions` and the query options for a user, by default the signed-in one. The empty
 * connections are shared by the patient and by `fieldContext`, so replace one with a new object
 * instead of pushing edges into it, or the change shows up everywhere.
 */
import type { FieldContext } from '@/common/fields';
import { getAuthUserId } from '@/core/store';
import type { OvraDataQuery } from '@/graphql/healthProfileDocuments.generated';
import { ovraData, type ProfilePatient } from '@/graphql/profile';

/**
 * `as const` keeps the literal type of `__typename`. As a plain string it would not fit the
 * generated types that these objects are assigned to.
 */
const pageInfo = { __typename: 'PageInfo' as const, endCursor: null, hasNextPage: false };

export const emptyRelationshipConnection = {
  __typename: 'RelationshipEntriesConnection' as const,
  edges: [],
  pageInfo,
};
export const emptyObservationsConnection = { __typename: 'ObservationsConnection' as const, edges: [], pageInfo };

/**
 * A context in which each list of options is present but empty, except `countries`, which is null.
 * Code that needs an option to choose from must be given its own list by overriding
 * `fieldOptions`.
 */
export const fieldContext: FieldContext = {
  patientId: 'patientId',
  measurementSystem: 'imperial',
  glucoseMeasurementSystem: 'mg/dL',
  ketonesMeasurementSystem: 'mg/dL',
  fieldOptions: {
    tobacco: emptyRelationshipConnection,
    race: emptyRelationshipConnection,
    education: emptyRelationshipConnection,
    exercisePattern: emptyRelationshipConnection,
    occupation: emptyRelationshipConnection,
    stress: emptyRelationshipConnection,
    familyConditions: emptyRelationshipConnection,
    diagnosedConditions: emptyRelationshipConnection,
    dietaryPattern: emptyRelationshipConnection,
    primaryHealthConcern: emptyRelationshipConnection,
    wellnessProfessional: emptyRelationshipConnection,
    countries: null,
  },
  extension: null,
  address: null,
};

/**
 * Each call returns a new patient, so its top-level fields can be replaced without affecting
 * another one. The birth date is the moment of the call, which agrees with the age of 0.
 */
export const createOvraDataPatient = (): ProfilePatient => ({
  __typename: 'Patient',
  id: '63CF070B-DC78-4A96-BDCB-7DB96FD7820B',
  birthDate: new Date().toISOString(),
  age: 0,
  gender: 'male',
  privacyPreferences: {
    __typename: 'PatientPrivacyPreferences',
    DEMOGRAPHIC: 'PUBLIC',
    HEALTH_HISTORY: 'PRIVATE',
    LIFESTYLE: 'PRIVATE',
    PILLARS: 'PUBLIC',
    PROGRESS_GRAPHS: 'PUBLIC',
  },
  height: emptyObservationsConnection,
  weight: emptyObservationsConnection,
  waistCircumference: emptyObservationsConnection,
  bloodGlucose: emptyObservationsConnection,
  ketones: emptyObservationsConnection,
  breathKetones: emptyObservationsConnection,
  bodyFatPercent: emptyObservationsConnection,
  heartRate: emptyObservationsConnection,
  pef: emptyObservationsConnection,
  fev: emptyObservationsConnection,
  bloodPressure: emptyObservationsConnection,
  tobacco: emptyObservationsConnection,
  education: emptyObservationsConnection,
  exercisePattern: emptyObservationsConnection,
  primaryHealthConcern: emptyObservationsConnection,
  occupation: emptyObservationsConnection,
  familyConditions: emptyObservationsConnection,
  diagnosedConditions: emptyObservationsConnection,
  stress: emptyObservationsConnection,
  dietaryPattern: emptyObservationsConnection,
  wellnessProfessional: emptyObservationsConnection,
  extension: [],
  address: [],
});

/**
 * The type leaves out only `user`, so a field that the query requires must be listed here too or
 * the file does not compile. In `ovraDataQueryMocked`, `extraData` is spread after these values
 * and overrides them, while `user` comes last and always holds the given patient.
 */
export const nulledOptions: Omit<OvraDataQuery, 'user'> = {
  socialCircleUserPrivacyPreferences: {
    __typename: 'SocialCircleServiceUserPrivacyPreferences',
    PUBLIC_CIRCLES: 'PRIVATE',
  },
  accountUserPrivacyPreferences: { __typename: 'AccountServiceUserPrivacyPreferences', ORGANIZATIONS: 'PRIVATE' },
  raceOptions: null,
  tobaccoOptions: null,
  educationOptions: null,
  occupationOptions: null,
  stressOptions: null,
  diagnosedConditionsOptions: null,
  familyConditionsOptions: null,
  exercisePatternOptions: null,
  dietaryPatternOptions: null,
  primaryHealthConcernOptions: null,
  wellnessProfessionalOptions: null,
};

/** A complete result of the health profile's query, ready to be written to the cache. */
export const ovraDataQueryMocked = (
  patient: ProfilePatient,
  userId = getAuthUserId(),
  extraData: Partial<OvraDataQuery> = {},
) => ({
  ...ovraData.optionsFor(userId),
  data: { ...nulledOptions, ...extraData, user: { __typename: 'User' as const, userId, patient } },
});
