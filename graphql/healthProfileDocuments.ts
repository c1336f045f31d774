// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from './document';
import { queryHook, lazyQueryHook } from './hooks';
import { type FullObservationFragment, FullObservationFragmentDoc } from './mainApiFragments';
import type * as Types from './schemaTypes';
export type ObservationsFragment = { __typename: 'ObservationsConnection'; edges: Array<{ __typename: 'ObservationEdge'; node: FullObservationFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } };
export const ObservationsFragmentDoc = document<ObservationsFragment, unknown>(`
fragment Observations on ObservationsConnection {
  edges {
    node {
      ...FullObservation
    }
  }
  pageInfo {
    endCursor
    hasNextPage
  }
}`, () => [FullObservationFragmentDoc]);
export type SelectObservationsFragment = { __typename: 'ObservationsConnection'; edges: Array<{ __typename: 'ObservationEdge'; node: { __typename: 'Observation'; id: string; effectiveDateTime: string | null; valueCodeableConcept: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; code: string | null; system: string | null; display: string | null }> | null } | null } }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } };
export const SelectObservationsFragmentDoc = document<SelectObservationsFragment, unknown>(`
fragment SelectObservations on ObservationsConnection {
  edges {
    node {
      id
      effectiveDateTime
      valueCodeableConcept {
        coding {
          code
          system
          display
        }
      }
    }
  }
  pageInfo {
    endCursor
    hasNextPage
  }
}`, () => []);
export type MultiSelectObservationsFragment = { __typename: 'ObservationsConnection'; edges: Array<{ __typename: 'ObservationEdge'; node: { __typename: 'Observation'; id: string; effectiveDateTime: string | null; component: Array<{ __typename: 'ObservationComponent'; valueCodeableConcept: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; code: string | null; system: string | null; display: string | null }> | null } | null } | null> | null } }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } };
export const MultiSelectObservationsFragmentDoc = document<MultiSelectObservationsFragment, unknown>(`
fragment MultiSelectObservations on ObservationsConnection {
  edges {
    node {
      id
      effectiveDateTime
      component {
        valueCodeableConcept {
          coding {
            code
            system
            display
          }
        }
      }
    }
  }
  pageInfo {
    endCursor
    hasNextPage
  }
}`, () => []);
export type MultiValueObservationsFragment = { __typename: 'ObservationsConnection'; edges: Array<{ __typename: 'ObservationEdge'; node: { __typename: 'Observation'; id: string; effectiveDateTime: string | null; component: Array<{ __typename: 'ObservationComponent'; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; code: string | null; system: string | null; display: string | null }> | null } | null; valueQuantity: { __typename: 'Quantity'; value: number | null; unit: string | null } | null } | null> | null } }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } };
export const MultiValueObservationsFragmentDoc = document<MultiValueObservationsFragment, unknown>(`
fragment MultiValueObservations on ObservationsConnection {
  edges {
    node {
      id
      effectiveDateTime
      component {
        code {
          coding {
            code
            system
            display
          }
        }
        valueQuantity {
          value
          unit
        }
      }
    }
  }
  pageInfo {
    endCursor
    hasNextPage
  }
}`, () => []);
export type PatientPrivacyPreferencesFragment = { __typename: 'Patient'; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null; HEALTH_HISTORY: Types.PrivacyPreferenceSetting | null; LIFESTYLE: Types.PrivacyPreferenceSetting | null; PILLARS: Types.PrivacyPreferenceSetting | null; PROGRESS_GRAPHS: Types.PrivacyPreferenceSetting | null } | null };
export const PatientPrivacyPreferencesFragmentDoc = document<PatientPrivacyPreferencesFragment, unknown>(`
fragment PatientPrivacyPreferences on Patient {
  privacyPreferences {
    DEMOGRAPHIC
    HEALTH_HISTORY
    LIFESTYLE
    PILLARS
    PROGRESS_GRAPHS
  }
}`, () => []);
export type CodingsFragment = { __typename: 'RelationshipEntriesConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; code: string | null; display: string | null; system: string | null; version: string | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; code: string | null; display: string | null; system: string | null; version: string | null } }> } | null } }> };
export const CodingsFragmentDoc = document<CodingsFragment, unknown>(`
fragment Codings on RelationshipEntriesConnection {
  pageInfo {
    endCursor
    hasNextPage
  }
  edges {
    node {
      code
      display
      system
      version
      relationshipConnection(relationship: EQUIVALENT, sort: "display") {
        pageInfo {
          endCursor
          hasNextPage
        }
        edges {
          node {
            code
            display
            system
            version
          }
        }
      }
    }
  }
}`, () => []);
export type OvraDataQuery = { socialCircleUserPrivacyPreferences: { __typename: 'SocialCircleUserPrivacyPreferences'; PUBLIC_CIRCLES: Types.PrivacyPreferenceSetting | null } | null; accountUserPrivacyPreferences: { __typename: 'AccountUserPrivacyPreferences'; ORGANIZATIONS: Types.PrivacyPreferenceSetting | null } | null; user: { __typename: 'User'; userId: string; patient: { __typename: 'Patient'; id: string; birthDate: string | null; age: number | null; gender: Types.PatientGender | null; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null; HEALTH_HISTORY: Types.PrivacyPreferenceSetting | null; LIFESTYLE: Types.PrivacyPreferenceSetting | null; PILLARS: Types.PrivacyPreferenceSetting | null; PROGRESS_GRAPHS: Types.PrivacyPreferenceSetting | null } | null; height: ObservationsFragment | null; weight: ObservationsFragment | null; waistCircumference: ObservationsFragment | null; bloodGlucose: ObservationsFragment | null; ketones: ObservationsFragment | null; breathKetones: ObservationsFragment | null; bodyFatPercent: ObservationsFragment | null; heartRate: ObservationsFragment | null; pef: ObservationsFragment | null; fev: ObservationsFragment | null; bloodPressure: MultiValueObservationsFragment | null; tobacco: SelectObservationsFragment | null; education: SelectObservationsFragment | null; exercisePattern: SelectObservationsFragment | null; primaryHealthConcern: SelectObservationsFragment | null; occupation: SelectObservationsFragment | null; familyConditions: MultiSelectObservationsFragment | null; diagnosedConditions: MultiSelectObservationsFragment | null; stress: SelectObservationsFragment | null; dietaryPattern: SelectObservationsFragment | null; wellnessProfessional: SelectObservationsFragment | null; extension: Array<{ __typename: 'Extension'; valueCodeableConcept: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null; url: string | null }> | null; address: Array<{ __typename: 'Address'; use: Types.AddressUse | null; postalCode: string | null; country: string | null; state: string | null; city: string | null }> | null } | null } | null; tobaccoOptions: CodingsFragment | null; raceOptions: CodingsFragment | null; educationOptions: CodingsFragment | null; exercisePatternOptions: CodingsFragment | null; primaryHealthConcernOptions: CodingsFragment | null; occupationOptions: CodingsFragment | null; stressOptions: CodingsFragment | null; familyConditionsOptions: CodingsFragment | null; diagnosedConditionsOptions: CodingsFragment | null; dietaryPatternOptions: CodingsFragment | null; wellnessProfessionalOptions: CodingsFragment | null };
export type OvraDataQueryVariables = { userId: string; date: string; projectCode: string; heightCode: string; weightCode: string; waistCircumferenceCode: string; bodyFatPercentCode: string; bloodGlucoseCode: string; ketonesCode: string; breathKetonesCode: string; heartRateCode: string; pefCode: string; fevCode: string; bloodPressureCode: string; tobaccoCode: string; educationCode: string; exercisePatternCode: string; primaryHealthConcernCode: string; occupationCode: string; familyConditionsCode: string; diagnosedConditionsCode: string; stressCode: string; dietaryPatternCode: string; wellnessProfessionalCode: string; tobaccoQuestionCode: string; tobaccoSystem: string; raceQuestionCode: string; raceSystem: string; educationQuestionCode: string; educationSystem: string; exercisePatternQuestionCode: string; exercisePatternSystem: string; primaryHealthConcernQuestionCode: string; primaryHealthConcernSystem: string; occupationQuestionCode: string; occupationSystem: string; stressQuestionCode: string; stressSystem: string; familyConditionsQuestionCode: string; familyConditionsSystem: string; diagnosedConditionsQuestionCode: string; diagnosedConditionsSystem: string; dietaryPatternQuestionCode: string; dietaryPatternSystem: string; wellnessProfessionalQuestionCode: string; wellnessProfessionalSystem: string };
export const OvraDataDocument = document<OvraDataQuery, OvraDataQueryVariables>(`
query OvraData($userId: ID!, $date: String!, $projectCode: String!, $heightCode: String!, $weightCode: String!, $waistCircumferenceCode: String!, $bodyFatPercentCode: String!, $bloodGlucoseCode: String!, $ketonesCode: String!, $breathKetonesCode: String!, $heartRateCode: String!, $pefCode: String!, $fevCode: String!, $bloodPressureCode: String!, $tobaccoCode: String!, $educationCode: String!, $exercisePatternCode: String!, $primaryHealthConcernCode: String!, $occupationCode: String!, $familyConditionsCode: String!, $diagnosedConditionsCode: String!, $stressCode: String!, $dietaryPatternCode: String!, $wellnessProfessionalCode: String!, $tobaccoQuestionCode: String!, $tobaccoSystem: String!, $raceQuestionCode: String!, $raceSystem: String!, $educationQuestionCode: String!, $educationSystem: String!, $exercisePatternQuestionCode: String!, $exercisePatternSystem: String!, $primaryHealthConcernQuestionCode: String!, $primaryHealthConcernSystem: String!, $occupationQuestionCode: String!, $occupationSystem: String!, $stressQuestionCode: String!, $stressSystem: String!, $familyConditionsQuestionCode: String!, $familyConditionsSystem: String!, $diagnosedConditionsQuestionCode: String!, $diagnosedConditionsSystem: String!, $dietaryPatternQuestionCode: String!, $dietaryPatternSystem: String!, $wellnessProfessionalQuestionCode: String!, $wellnessProfessionalSystem: String!) {
  socialCircleUserPrivacyPreferences {
    PUBLIC_CIRCLES
  }
  accountUserPrivacyPreferences {
    ORGANIZATIONS
  }
  user(userId: $userId) {
    userId
    patient {
      id
      birthDate
      age
      gender
      ...PatientPrivacyPreferences
      height: observationsConnection(code: $heightCode) {
        ...Observations
      }
      weight: observationsConnection(code: $weightCode, sort: "-date", date: $date) {
        ...Observations
      }
      waistCircumference: observationsConnection(
        code: $waistCircumferenceCode
        sort: "-date"
        date: $date
      ) {
        ...Observations
      }
      bloodGlucose: observationsConnection(
        code: $bloodGlucoseCode
        sort: "-date"
        date: $date
      ) {
        ...Observations
      }
      ketones: observationsConnection(code: $ketonesCode, sort: "-date", date: $date) {
        ...Observations
      }
      breathKetones: observationsConnection(
        code: $breathKetonesCode
        sort: "-date"
        date: $date
      ) {
        ...Observations
      }
      bodyFatPercent: observationsConnection(
        code: $bodyFatPercentCode
        sort: "-date"
        date: $date
      ) {
        ...Observations
      }
      heartRate: observationsConnection(code: $heartRateCode) {
        ...Observations
      }
      pef: observationsConnection(code: $pefCode) {
        ...Observations
      }
      fev: observationsConnection(code: $fevCode) {
        ...Observations
      }
      bloodPressure: observationsConnection(code: $bloodPressureCode) {
        ...MultiValueObservations
      }
      tobacco: observationsConnection(code: $tobaccoCode) {
        ...SelectObservations
      }
      education: observationsConnection(code: $educationCode) {
        ...SelectObservations
      }
      exercisePattern: observationsConnection(code: $exercisePatternCode) {
        ...SelectObservations
      }
      primaryHealthConcern: observationsConnection(code: $primaryHealthConcernCode) {
        ...SelectObservations
      }
      occupation: observationsConnection(code: $occupationCode) {
        ...SelectObservations
      }
      familyConditions: observationsConnection(code: $familyConditionsCode) {
        ...MultiSelectObservations
      }
      diagnosedConditions: observationsConnection(code: $diagnosedConditionsCode) {
        ...MultiSelectObservations
      }
      stress: observationsConnection(code: $stressCode) {
        ...SelectObservations
      }
      dietaryPattern: observationsConnection(code: $dietaryPatternCode) {
        ...SelectObservations
      }
      wellnessProfessional: observationsConnection(code: $wellnessProfessionalCode) {
        ...SelectObservations
      }
      extension {
        valueCodeableConcept {
          coding {
            system
            code
            display
          }
        }
        url
      }
      address {
        use
        postalCode
        country
        state
        city
      }
    }
  }
  tobaccoOptions: searchCodings(
    project: $projectCode
    code: $tobaccoQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $tobaccoSystem
  ) {
    ...Codings
  }
  raceOptions: searchCodings(
    project: $projectCode
    code: $raceQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $raceSystem
  ) {
    ...Codings
  }
  educationOptions: searchCodings(
    project: $projectCode
    code: $educationQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $educationSystem
  ) {
    ...Codings
  }
  exercisePatternOptions: searchCodings(
    project: $projectCode
    code: $exercisePatternQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $exercisePatternSystem
  ) {
    ...Codings
  }
  primaryHealthConcernOptions: searchCodings(
    project: $projectCode
    code: $primaryHealthConcernQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $primaryHealthConcernSystem
  ) {
    ...Codings
  }
  occupationOptions: searchCodings(
    project: $projectCode
    code: $occupationQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $occupationSystem
  ) {
    ...Codings
  }
  stressOptions: searchCodings(
    project: $projectCode
    code: $stressQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $stressSystem
  ) {
    ...Codings
  }
  familyConditionsOptions: searchCodings(
    project: $projectCode
    code: $familyConditionsQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $familyConditionsSystem
  ) {
    ...Codings
  }
  diagnosedConditionsOptions: searchCodings(
    project: $projectCode
    code: $diagnosedConditionsQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $diagnosedConditionsSystem
  ) {
    ...Codings
  }
  dietaryPatternOptions: searchCodings(
    project: $projectCode
    code: $dietaryPatternQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $dietaryPatternSystem
  ) {
    ...Codings
  }
  wellnessProfessionalOptions: searchCodings(
    project: $projectCode
    code: $wellnessProfessionalQuestionCode
    relationship: SPECIALIZES
    sort: "code"
    system: $wellnessProfessionalSystem
  ) {
    ...Codings
  }
}`, () => [PatientPrivacyPreferencesFragmentDoc, ObservationsFragmentDoc, MultiValueObservationsFragmentDoc, SelectObservationsFragmentDoc, MultiSelectObservationsFragmentDoc, CodingsFragmentDoc]);
export const useOvraDataQuery = queryHook(OvraDataDocument);
export const useOvraDataLazyQuery = lazyQueryHook(OvraDataDocument);
