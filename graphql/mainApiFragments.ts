// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from './document';
import type * as Types from './schemaTypes';
export type BasicUserProfileFragment = { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; picture: string | null };
export const BasicUserProfileFragmentDoc = document<BasicUserProfileFragment, unknown>(`
fragment BasicUserProfile on UserProfile {
  displayName
  givenName
  familyName
  picture
}`, () => []);
export type ProfileUserProfileFragment = { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; picture: string | null; email: string | null; userSummary: string | null; identities: Array<{ __typename: 'UserIdentity'; providerName: string | null }> | null };
export const ProfileUserProfileFragmentDoc = document<ProfileUserProfileFragment, unknown>(`
fragment ProfileUserProfile on UserProfile {
  displayName
  givenName
  familyName
  picture
  email
  userSummary
  identities {
    providerName
  }
}`, () => []);
export type BasicUserFragment = { __typename: 'User'; userId: string; profile: BasicUserProfileFragment | null };
export const BasicUserFragmentDoc = document<BasicUserFragment, unknown>(`
fragment BasicUser on User {
  userId
  profile {
    ...BasicUserProfile
  }
}`, () => [BasicUserProfileFragmentDoc]);
export type PrivateMessageUserFragment = { __typename: 'User'; userId: string; isBlocked: boolean | null; isBlocking: boolean | null; profile: BasicUserProfileFragment | null };
export const PrivateMessageUserFragmentDoc = document<PrivateMessageUserFragment, unknown>(`
fragment PrivateMessageUser on User {
  userId
  isBlocked
  isBlocking
  profile {
    ...BasicUserProfile
  }
}`, () => [BasicUserProfileFragmentDoc]);
export type ProfileUserFragment = { __typename: 'User'; userId: string; userCreateDate: string | null; profile: ProfileUserProfileFragment | null; isBlocked: boolean | null; isBlocking: boolean | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null } | null };
export const ProfileUserFragmentDoc = document<ProfileUserFragment, unknown>(`
fragment ProfileUser on User {
  userId
  userCreateDate
  profile {
    ...ProfileUserProfile
  }
  isBlocked
  isBlocking
  patient {
    id
    ...PatientResidence
    privacyPreferences {
      DEMOGRAPHIC
    }
  }
}`, () => [ProfileUserProfileFragmentDoc, PatientResidenceFragmentDoc]);
export type UserWithFastFragment = { __typename: 'User'; userId: string; profile: BasicUserProfileFragment | null; fast: BasicFastFragment | null; patient: { __typename: 'Patient'; id: string; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null };
export const UserWithFastFragmentDoc = document<UserWithFastFragment, unknown>(`
fragment UserWithFast on User {
  ...BasicUser
  fast {
    ...BasicFast
  }
  patient {
    id
    privacyPreferences {
      DEMOGRAPHIC
    }
    ...PatientResidence
  }
}`, () => [BasicUserFragmentDoc, BasicFastFragmentDoc, PatientResidenceFragmentDoc]);
export type UserWithFast_MoodV2Fragment = { __typename: 'User'; userId: string; profile: BasicUserProfileFragment | null; moodV2: MoodV2Fragment | null; fast: BasicFastFragment | null; patient: { __typename: 'Patient'; id: string; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null };
export const UserWithFast_MoodV2FragmentDoc = document<UserWithFast_MoodV2Fragment, unknown>(`
fragment UserWithFast_MoodV2 on User {
  ...BasicUser
  moodV2 {
    ...MoodV2
  }
  fast {
    ...BasicFast
  }
  patient {
    id
    privacyPreferences {
      DEMOGRAPHIC
    }
    ...PatientResidence
  }
}`, () => [BasicUserFragmentDoc, MoodV2FragmentDoc, BasicFastFragmentDoc, PatientResidenceFragmentDoc]);
export type BasicUserWithOvraPointsFragment = { __typename: 'User'; userId: string; profile: BasicUserProfileFragment | null; moodV2: MoodV2Fragment | null; fast: BasicFastFragment | null; patient: { __typename: 'Patient'; id: string; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; ovrapoints: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null; averageOvrapoints: { __typename: 'RollingAverageResponse'; average: number | null } | null };
export const BasicUserWithOvraPointsFragmentDoc = document<BasicUserWithOvraPointsFragment, unknown>(`
fragment BasicUserWithOvraPoints on User {
  userId
  profile {
    ...BasicUserProfile
  }
  moodV2 {
    ...MoodV2
  }
  fast {
    ...BasicFast
  }
  patient {
    id
    privacyPreferences {
      DEMOGRAPHIC
    }
    ...PatientResidence
  }
  ovrapoints(date: $date, pillarCodes: [ALL]) {
    edges {
      node {
        code
        values {
          value
          target
          unit
          system
          code
        }
      }
    }
  }
  averageOvrapoints(date: $date, days: 30) {
    average
  }
}`, () => [BasicUserProfileFragmentDoc, MoodV2FragmentDoc, BasicFastFragmentDoc, PatientResidenceFragmentDoc]);
export type BasicUserWithTotalPointsFragment = { __typename: 'User'; userId: string; profile: BasicUserProfileFragment | null; moodV2: MoodV2Fragment | null; fast: BasicFastFragment | null; patient: { __typename: 'Patient'; id: string; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; ovrapoints: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null; totalOvrapoints: { __typename: 'TotalOvrapointsResponse'; total: number | null } | null };
export const BasicUserWithTotalPointsFragmentDoc = document<BasicUserWithTotalPointsFragment, unknown>(`
fragment BasicUserWithTotalPoints on User {
  userId
  profile {
    ...BasicUserProfile
  }
  moodV2 {
    ...MoodV2
  }
  fast {
    ...BasicFast
  }
  patient {
    id
    privacyPreferences {
      DEMOGRAPHIC
    }
    ...PatientResidence
  }
  ovrapoints(date: $date, pillarCodes: [ALL]) {
    edges {
      node {
        code
        values {
          value
          target
          unit
          system
          code
        }
      }
    }
  }
  totalOvrapoints {
    total
  }
}`, () => [BasicUserProfileFragmentDoc, MoodV2FragmentDoc, BasicFastFragmentDoc, PatientResidenceFragmentDoc]);
export type BasicUserWithWeeklyPointsFragment = { __typename: 'User'; userId: string; profile: BasicUserProfileFragment | null; moodV2: MoodV2Fragment | null; fast: BasicFastFragment | null; patient: { __typename: 'Patient'; id: string; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; ovrapoints: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null; weeklyOvrapoints: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null };
export const BasicUserWithWeeklyPointsFragmentDoc = document<BasicUserWithWeeklyPointsFragment, unknown>(`
fragment BasicUserWithWeeklyPoints on User {
  userId
  profile {
    ...BasicUserProfile
  }
  moodV2 {
    ...MoodV2
  }
  fast {
    ...BasicFast
  }
  patient {
    id
    privacyPreferences {
      DEMOGRAPHIC
    }
    ...PatientResidence
  }
  ovrapoints(date: $currentDate, pillarCodes: [ALL]) {
    edges {
      node {
        code
        values {
          value
          target
          unit
          system
          code
        }
      }
    }
  }
  weeklyOvrapoints(date: $date) {
    edges {
      node {
        code
        values {
          value
          target
          unit
          system
          code
        }
      }
    }
  }
}`, () => [BasicUserProfileFragmentDoc, MoodV2FragmentDoc, BasicFastFragmentDoc, PatientResidenceFragmentDoc]);
export type PatientResidenceFragment = { __typename: 'Patient'; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null };
export const PatientResidenceFragmentDoc = document<PatientResidenceFragment, unknown>(`
fragment PatientResidence on Patient {
  address {
    country
    state
    city
  }
}`, () => []);
export type BasicFastFragment = { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null; isStale: boolean | null; deleted: boolean | null };
export const BasicFastFragmentDoc = document<BasicFastFragment, unknown>(`
fragment BasicFast on Fast {
  id
  start
  goalDuration
  end
  isStale
  deleted
}`, () => []);
export type MoodV2Fragment = { __typename: 'OfficialMood'; id: string; createdAt: string | null; moodType: Types.OfficialMoodType | null } | { __typename: 'CustomMood'; id: string; createdAt: string | null; emoji: string | null; content: string | null };
export const MoodV2FragmentDoc = document<MoodV2Fragment, unknown>(`
fragment MoodV2 on MoodV2 {
  id
  createdAt
  ... on OfficialMood {
    moodType
  }
  ... on CustomMood {
    emoji
    content
  }
}`, () => []);
export type BasicAccountFragment = { __typename: 'Account'; id: string; name: string | null; owner: string | null; logo: string | null; description: string | null; patientMappings: Array<{ __typename: 'PatientMapping'; patientId: string | null; datasetId: string | null; sourceAccountId: string | null }> | null };
export const BasicAccountFragmentDoc = document<BasicAccountFragment, unknown>(`
fragment BasicAccount on Account {
  id
  name
  owner
  logo
  description
  patientMappings {
    patientId
    datasetId
    sourceAccountId
  }
}`, () => []);
export type EdContentFragment = { __typename: 'EducationContent'; id: string; code: Array<{ __typename: 'Coding'; code: string | null }> | null; description: string | null; publishedDate: string | null; thumbnail: string | null; title: string | null; type: Types.EducationContentType | null; url: string | null; status: Types.EducationContentStatus | null };
export const EdContentFragmentDoc = document<EdContentFragment, unknown>(`
fragment EdContent on EducationContent {
  id
  code {
    code
  }
  description
  publishedDate
  thumbnail
  title
  type
  url
  status
}`, () => []);
export type FullObservationFragment = { __typename: 'Observation'; resourceType: Types.ObservationResourceType | null; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null; educationContent: EdContentFragment | null }> | null } | null; id: string; effectiveDateTime: string | null; valueQuantity: { __typename: 'Quantity'; value: number | null; unit: string | null; system: string | null; code: string | null } | null; meta: { __typename: 'Meta'; tag: Array<{ __typename: 'Coding'; code: string | null; system: string | null }> | null } | null };
export const FullObservationFragmentDoc = document<FullObservationFragment, unknown>(`
fragment FullObservation on Observation {
  resourceType
  code {
    coding {
      system
      code
      display
      educationContent {
        ...EdContent
      }
    }
  }
  id
  effectiveDateTime
  valueQuantity {
    value
    unit
    system
    code
  }
  meta {
    tag {
      code
      system
    }
  }
}`, () => [EdContentFragmentDoc]);
export type FullCodeableObservationFragment = { __typename: 'Observation'; resourceType: Types.ObservationResourceType | null; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null; id: string; effectiveDateTime: string | null; valueCodeableConcept: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null };
export const FullCodeableObservationFragmentDoc = document<FullCodeableObservationFragment, unknown>(`
fragment FullCodeableObservation on Observation {
  resourceType
  code {
    coding {
      system
      code
      display
    }
  }
  id
  effectiveDateTime
  valueCodeableConcept {
    coding {
      system
      code
      display
    }
  }
}`, () => []);
export type FullComponentObservationFragment = { __typename: 'Observation'; resourceType: Types.ObservationResourceType | null; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null; id: string; effectiveDateTime: string | null; component: Array<{ __typename: 'ObservationComponent'; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null; valueQuantity: { __typename: 'Quantity'; value: number | null; unit: string | null; system: string | null; code: string | null } | null } | null> | null };
export const FullComponentObservationFragmentDoc = document<FullComponentObservationFragment, unknown>(`
fragment FullComponentObservation on Observation {
  resourceType
  code {
    coding {
      system
      code
      display
    }
  }
  id
  effectiveDateTime
  component {
    code {
      coding {
        system
        code
        display
      }
    }
    valueQuantity {
      value
      unit
      system
      code
    }
  }
}`, () => []);
export type FullComponentCodeableObservationFragment = { __typename: 'Observation'; resourceType: Types.ObservationResourceType | null; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null; id: string; effectiveDateTime: string | null; component: Array<{ __typename: 'ObservationComponent'; valueCodeableConcept: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null } | null> | null };
export const FullComponentCodeableObservationFragmentDoc = document<FullComponentCodeableObservationFragment, unknown>(`
fragment FullComponentCodeableObservation on Observation {
  resourceType
  code {
    coding {
      system
      code
      display
    }
  }
  id
  effectiveDateTime
  component {
    valueCodeableConcept {
      coding {
        system
        code
        display
      }
    }
  }
}`, () => []);
export type FullProcedureFragment = { __typename: 'Procedure'; resourceType: Types.ProcedureResourceType | null; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null; educationContent: EdContentFragment | null }> | null } | null; id: string; status: string | null; performedPeriod: { __typename: 'Period'; start: string | null; end: string | null } | null };
export const FullProcedureFragmentDoc = document<FullProcedureFragment, unknown>(`
fragment FullProcedure on Procedure {
  resourceType
  code {
    coding {
      system
      code
      display
      educationContent {
        ...EdContent
      }
    }
  }
  id
  status
  performedPeriod {
    start
    end
  }
}`, () => [EdContentFragmentDoc]);
export type BasicGoalFragment = { __typename: 'Goal'; subject: { __typename: 'Reference'; reference: string | null } | null; startDate: string | null; target: { __typename: 'GoalTarget'; measure: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null; detailQuantity: { __typename: 'Quantity'; value: number | null; unit: string | null; system: string | null; code: string | null } | null; detailRange: { __typename: 'Range'; high: { __typename: 'Quantity'; value: number | null; unit: string | null; system: string | null; code: string | null } | null; low: { __typename: 'Quantity'; value: number | null; unit: string | null; system: string | null; code: string | null } | null } | null } | null };
export const BasicGoalFragmentDoc = document<BasicGoalFragment, unknown>(`
fragment BasicGoal on Goal {
  subject {
    reference
  }
  startDate
  target {
    measure {
      coding {
        system
        code
        display
      }
    }
    detailQuantity {
      value
      unit
      system
      code
    }
    detailRange {
      high {
        value
        unit
        system
        code
      }
      low {
        value
        unit
        system
        code
      }
    }
  }
}`, () => []);
