// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { mutationHook } from '../graphql/hooks';
import { BasicCircleFragmentDoc } from './leaderboards';
import { type BasicUserFragment, type BasicAccountFragment } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type Restrictions_CircleFragment = { __typename: 'Circle'; id: string; restrictions: { __typename: 'CircleRestrictions'; age: { __typename: 'AgeRestriction'; max: number | null; min: number | null } | null; weight: { __typename: 'WeightRestriction'; max: number | null; min: number | null; unit: Types.WeightUnit | null } | null; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null } | null };
export const Restrictions_CircleFragmentDoc = document<Restrictions_CircleFragment, unknown>(`
fragment Restrictions_Circle on Circle {
  id
  restrictions {
    age {
      max
      min
    }
    weight {
      max
      min
      unit
    }
    biologicalSex {
      allowed
    }
    race {
      allowed
    }
    exercisePattern {
      allowed
    }
    dietaryPattern {
      allowed
    }
    diagnosedConditions {
      allowed
    }
    primaryHealthConcerns {
      allowed
    }
    occupation {
      allowed
    }
    familyConditions {
      allowed
    }
  }
}`, () => []);
export type ForumUserSettings_CircleFragment = { __typename: 'Circle'; id: string; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null; comment: boolean | null; includeImages: boolean | null; includeLinks: boolean | null } | null } | null };
export const ForumUserSettings_CircleFragmentDoc = document<ForumUserSettings_CircleFragment, unknown>(`
fragment ForumUserSettings_Circle on Circle {
  id
  forumSettings {
    userSettings {
      topLevelPost
      comment
      includeImages
      includeLinks
    }
  }
}`, () => []);
export type ForumNotificationSettings_CircleFragment = { __typename: 'Circle'; id: string; forumSettings: { __typename: 'ForumSettings'; notificationSettings: { __typename: 'NotificationSettings'; ovra: { __typename: 'OvraNotificationSettings'; fastDuration: { __typename: 'FastDurationRange'; minimum: number | null; maximum: number | null } | null; moodUpdates: boolean | null; joinCircle: boolean | null; weeklyTopOvraPointUsers: boolean | null } | null } | null } | null };
export const ForumNotificationSettings_CircleFragmentDoc = document<ForumNotificationSettings_CircleFragment, unknown>(`
fragment ForumNotificationSettings_Circle on Circle {
  id
  forumSettings {
    notificationSettings {
      ovra {
        fastDuration {
          minimum
          maximum
        }
        moodUpdates
        joinCircle
        weeklyTopOvraPointUsers
      }
    }
  }
}`, () => []);
export type ForumSettings_CircleFragment = { __typename: 'Circle'; id: string; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null; comment: boolean | null; includeImages: boolean | null; includeLinks: boolean | null } | null; notificationSettings: { __typename: 'NotificationSettings'; ovra: { __typename: 'OvraNotificationSettings'; fastDuration: { __typename: 'FastDurationRange'; minimum: number | null; maximum: number | null } | null; moodUpdates: boolean | null; joinCircle: boolean | null; weeklyTopOvraPointUsers: boolean | null } | null } | null } | null };
export const ForumSettings_CircleFragmentDoc = document<ForumSettings_CircleFragment, unknown>(`
fragment ForumSettings_Circle on Circle {
  id
  ...ForumUserSettings_Circle
  ...ForumNotificationSettings_Circle
}`, () => [ForumUserSettings_CircleFragmentDoc, ForumNotificationSettings_CircleFragmentDoc]);
export type UserCirclesCacheFragment = { __typename: 'User'; circlesConnection: { __typename: 'UserCirclesConnection'; edges: Array<{ __typename: 'UserCirclesEdge'; node: { __typename: 'Circle'; id: string } }> } | null };
export const UserCirclesCacheFragmentDoc = document<UserCirclesCacheFragment, unknown>(`
fragment UserCirclesCache on User {
  circlesConnection {
    edges {
      node {
        id
      }
    }
  }
}`, () => []);
export type CreateCircleMutationMutation = { createNewCircle: { __typename: 'CirclePayload'; circle: { __typename: 'Circle'; id: string; preferredLanguage: string | null; name: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; geographicalArea: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activelyFastingCount: number | null; activeUserCount: number | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null; comment: boolean | null; includeImages: boolean | null; includeLinks: boolean | null } | null; notificationSettings: { __typename: 'NotificationSettings'; ovra: { __typename: 'OvraNotificationSettings'; fastDuration: { __typename: 'FastDurationRange'; minimum: number | null; maximum: number | null } | null; moodUpdates: boolean | null; joinCircle: boolean | null; weeklyTopOvraPointUsers: boolean | null } | null } | null } | null; restrictions: { __typename: 'CircleRestrictions'; age: { __typename: 'AgeRestriction'; max: number | null; min: number | null } | null; weight: { __typename: 'WeightRestriction'; max: number | null; min: number | null; unit: Types.WeightUnit | null } | null; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null } | null } | null } | null };
export type CreateCircleMutationMutationVariables = { input: Types.CircleCreationInput };
export const CreateCircleMutationDocument = document<CreateCircleMutationMutation, CreateCircleMutationMutationVariables>(`
mutation CreateCircleMutation($input: CircleCreationInput!) {
  createNewCircle(input: $input) {
    circle {
      id
      preferredLanguage
      name
      topicFocus
      geographicalArea
      ...BasicCircle
      ...ForumUserSettings_Circle
      ...ForumNotificationSettings_Circle
      ...Restrictions_Circle
    }
  }
}`, () => [BasicCircleFragmentDoc, ForumUserSettings_CircleFragmentDoc, ForumNotificationSettings_CircleFragmentDoc, Restrictions_CircleFragmentDoc]);
export const useCreateCircleMutationMutation = mutationHook(CreateCircleMutationDocument);
