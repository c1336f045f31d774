// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { type BaseChallengeNodeFragment, BaseChallengeNodeFragmentDoc } from './challenges';
import type * as Types from '../graphql/schemaTypes';
export type RestrictionSet_CircleFragment = { __typename: 'Circle'; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null };
export const RestrictionSet_CircleFragmentDoc = document<RestrictionSet_CircleFragment, unknown>(`
fragment RestrictionSet_Circle on Circle {
  restrictions {
    biologicalSex {
      allowed
    }
    age {
      min
      max
    }
    race {
      allowed
    }
    weight {
      min
      max
      unit
    }
    exercisePattern {
      allowed
    }
    dietaryPattern {
      allowed
    }
    occupation {
      allowed
    }
    education {
      allowed
    }
    familyConditions {
      allowed
    }
    diagnosedConditions {
      allowed
    }
    primaryHealthConcerns {
      allowed
    }
  }
}`, () => []);
export type CircleDetailsHeader_CircleFragment = { __typename: 'Circle'; id: string; name: string | null; image: string | null; isMember: boolean | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; picture: string | null } | null } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; tovrikConfig: { __typename: 'TovrikConfig'; account: string | null; expertId: string | null; expert: { __typename: 'TovrikExpert'; online: boolean | null } | null } | null; type: Types.CircleType | null; purpose: Types.CirclePurpose | null; challenge: BaseChallengeNodeFragment | null; owningAccount: { __typename: 'Account'; id: string } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null } | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null };
export const CircleDetailsHeader_CircleFragmentDoc = document<CircleDetailsHeader_CircleFragment, unknown>(`
fragment CircleDetailsHeader_Circle on Circle {
  id
  name
  image
  isMember
  owner {
    userId
    profile {
      picture
    }
  }
  managingGroups {
    edges {
      role
      node {
        userId
      }
    }
  }
  circleStats {
    memberCount
  }
  tovrikConfig {
    account
    expertId
    expert {
      online
    }
  }
  type
  purpose
  challenge {
    ...BaseChallengeNode
  }
  owningAccount {
    id
  }
  subscription {
    fee
  }
  ...RestrictionSet_Circle
}`, () => [BaseChallengeNodeFragmentDoc, RestrictionSet_CircleFragmentDoc]);
