// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type Conditions_CircleRestrictionsFragment = { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; max: number | null; min: number | null } | null; weight: { __typename: 'WeightRestriction'; max: number | null; min: number | null; unit: Types.WeightUnit | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null };
export const Conditions_CircleRestrictionsFragmentDoc = document<Conditions_CircleRestrictionsFragment, unknown>(`
fragment Conditions_CircleRestrictions on CircleRestrictions {
  biologicalSex {
    allowed
  }
  age {
    max
    min
  }
  weight {
    max
    min
    unit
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
}`, () => []);
export type CircleMemberPresenter_UserFragment = { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; picture: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null; isStale: boolean | null; deleted: boolean | null } | null };
export const CircleMemberPresenter_UserFragmentDoc = document<CircleMemberPresenter_UserFragment, unknown>(`
fragment CircleMemberPresenter_User on User {
  userId
  profile {
    displayName
    givenName
    familyName
    picture
  }
  fast {
    id
    start
    goalDuration
    end
    isStale
    deleted
  }
}`, () => []);
export type AboutCircleQuery = { circle: { __typename: 'Circle'; id: string; name: string | null; type: Types.CircleType | null; description: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; preferredLanguage: string | null; geographicalArea: string | null; isMember: boolean | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; picture: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null; isStale: boolean | null; deleted: boolean | null } | null } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; picture: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null; isStale: boolean | null; deleted: boolean | null } | null } }> } | null; owningAccount: { __typename: 'Account'; id: string } | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null; comment: boolean | null; includeLinks: boolean | null; includeImages: boolean | null } | null; notificationSettings: { __typename: 'NotificationSettings'; ovra: { __typename: 'OvraNotificationSettings'; moodUpdates: boolean | null; joinCircle: boolean | null; weeklyTopOvraPointUsers: boolean | null; fastDuration: { __typename: 'FastDurationRange'; minimum: number | null; maximum: number | null } | null } | null } | null } | null; restrictions: Conditions_CircleRestrictionsFragment | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null } | null };
export type AboutCircleQueryVariables = { id: string };
export const AboutCircleDocument = document<AboutCircleQuery, AboutCircleQueryVariables>(`
query AboutCircle($id: ID!) {
  circle(id: $id) {
    id
    name
    type
    description
    topicFocus
    preferredLanguage
    geographicalArea
    isMember
    image
    owner {
      userId
      profile {
        displayName
        givenName
        familyName
        picture
      }
      fast {
        id
        start
        goalDuration
        end
        isStale
        deleted
      }
    }
    managingGroups {
      edges {
        role
        node {
          userId
          profile {
            displayName
            givenName
            familyName
            picture
          }
          fast {
            id
            start
            goalDuration
            end
            isStale
            deleted
          }
        }
      }
    }
    owningAccount {
      id
    }
    forumSettings {
      userSettings {
        topLevelPost
        comment
        includeLinks
        includeImages
      }
      notificationSettings {
        ovra {
          moodUpdates
          joinCircle
          weeklyTopOvraPointUsers
          fastDuration {
            minimum
            maximum
          }
        }
      }
    }
    restrictions {
      ...Conditions_CircleRestrictions
    }
    subscription {
      fee
      currency
    }
  }
}`, () => [Conditions_CircleRestrictionsFragmentDoc]);
export const useAboutCircleQuery = queryHook(AboutCircleDocument);
export const useAboutCircleLazyQuery = lazyQueryHook(AboutCircleDocument);
