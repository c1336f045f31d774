// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type Name_CircleFragment = { __typename: 'Circle'; id: string; name: string | null };
export const Name_CircleFragmentDoc = document<Name_CircleFragment, unknown>(`
fragment Name_Circle on Circle {
  id
  name
}`, () => []);
export type Membership_CircleFragment = { __typename: 'Circle'; id: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null };
export const Membership_CircleFragmentDoc = document<Membership_CircleFragment, unknown>(`
fragment Membership_Circle on Circle {
  id
  circleStats {
    memberCount
  }
}`, () => []);
export type CircularCircleImage_CircleFragment = { __typename: 'Circle'; id: string; image: string | null; owner: { __typename: 'User'; userId: string } | null; owningAccount: { __typename: 'Account'; id: string } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; purpose: Types.CirclePurpose | null };
export const CircularCircleImage_CircleFragmentDoc = document<CircularCircleImage_CircleFragment, unknown>(`
fragment CircularCircleImage_Circle on Circle {
  id
  image
  owner {
    userId
  }
  owningAccount {
    id
  }
  subscription {
    fee
    currency
  }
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
  purpose
}`, () => []);
export type NavigableCircle_CircleFragment = { __typename: 'Circle'; id: string; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null };
export const NavigableCircle_CircleFragmentDoc = document<NavigableCircle_CircleFragment, unknown>(`
fragment NavigableCircle_Circle on Circle {
  id
  name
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
export type Owner_CircleFragment = { __typename: 'Circle'; id: string; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; displayOwnership: string };
export const Owner_CircleFragmentDoc = document<Owner_CircleFragment, unknown>(`
fragment Owner_Circle on Circle {
  id
  owningAccount {
    id
    name
  }
  owner {
    userId
    profile {
      givenName
      familyName
      displayName
    }
  }
  displayOwnership @client
}`, () => []);
export type LanguageAndFocus_CircleFragment = { __typename: 'Circle'; id: string; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null };
export const LanguageAndFocus_CircleFragmentDoc = document<LanguageAndFocus_CircleFragment, unknown>(`
fragment LanguageAndFocus_Circle on Circle {
  id
  preferredLanguage
  topicFocus
}`, () => []);
export type Description_CircleFragment = { __typename: 'Circle'; id: string; description: string | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null };
export const Description_CircleFragmentDoc = document<Description_CircleFragment, unknown>(`
fragment Description_Circle on Circle {
  id
  description
  subscription {
    fee
    currency
  }
}`, () => []);
export type Description_CircleResultsEdgeFragment = { __typename: 'CircleResultsEdge'; matchingDescriptionFragments: Array<string> | null };
export const Description_CircleResultsEdgeFragmentDoc = document<Description_CircleResultsEdgeFragment, unknown>(`
fragment Description_CircleResultsEdge on CircleResultsEdge {
  matchingDescriptionFragments
}`, () => []);
export type CircleVerticalListItem_CircleResultsEdgeFragment = Description_CircleResultsEdgeFragment;
export const CircleVerticalListItem_CircleResultsEdgeFragmentDoc = document<CircleVerticalListItem_CircleResultsEdgeFragment, unknown>(`
fragment CircleVerticalListItem_CircleResultsEdge on CircleResultsEdge {
  ...Description_CircleResultsEdge
}`, () => [Description_CircleResultsEdgeFragmentDoc]);
export type CircleVerticalListItem_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null };
export const CircleVerticalListItem_CircleFragmentDoc = document<CircleVerticalListItem_CircleFragment, unknown>(`
fragment CircleVerticalListItem_Circle on Circle {
  id
  isMember
  type
  ...NavigableCircle_Circle
  ...CircularCircleImage_Circle
  ...Name_Circle
  ...Owner_Circle
  ...Membership_Circle
  ...LanguageAndFocus_Circle
  ...Description_Circle
}`, () => [NavigableCircle_CircleFragmentDoc, CircularCircleImage_CircleFragmentDoc, Name_CircleFragmentDoc, Owner_CircleFragmentDoc, Membership_CircleFragmentDoc, LanguageAndFocus_CircleFragmentDoc, Description_CircleFragmentDoc]);
export type CirclesListDetails_UserCirclesConnectionFragment = { __typename: 'UserCirclesConnection'; edges: Array<{ __typename: 'UserCirclesEdge'; node: { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null } }> };
export const CirclesListDetails_UserCirclesConnectionFragmentDoc = document<CirclesListDetails_UserCirclesConnectionFragment, unknown>(`
fragment CirclesListDetails_UserCirclesConnection on UserCirclesConnection {
  edges {
    node {
      id
      ...CircleVerticalListItem_Circle
    }
  }
}`, () => [CircleVerticalListItem_CircleFragmentDoc]);
export type CirclesListDetails_PublicCirclesConnectionFragment = { __typename: 'PublicCirclesConnection'; edges: Array<{ __typename: 'PublicCirclesEdge'; node: { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null } }> };
export const CirclesListDetails_PublicCirclesConnectionFragmentDoc = document<CirclesListDetails_PublicCirclesConnectionFragment, unknown>(`
fragment CirclesListDetails_PublicCirclesConnection on PublicCirclesConnection {
  edges {
    node {
      id
      ...CircleVerticalListItem_Circle
    }
  }
}`, () => [CircleVerticalListItem_CircleFragmentDoc]);
export type CirclesListDetails_CircleResultsConnectionFragment = { __typename: 'CircleResultsConnection'; edges: Array<{ __typename: 'CircleResultsEdge'; matchingDescriptionFragments: Array<string> | null; node: { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null } | null }> };
export const CirclesListDetails_CircleResultsConnectionFragmentDoc = document<CirclesListDetails_CircleResultsConnectionFragment, unknown>(`
fragment CirclesListDetails_CircleResultsConnection on CircleResultsConnection {
  edges {
    ...CircleVerticalListItem_CircleResultsEdge
    node {
      id
      ...CircleVerticalListItem_Circle
    }
  }
}`, () => [CircleVerticalListItem_CircleResultsEdgeFragmentDoc, CircleVerticalListItem_CircleFragmentDoc]);
export type UserCirclesQuery = { user: { __typename: 'User'; userId: string; circlesConnection: CirclesListDetails_UserCirclesConnectionFragment | null } | null };
export type UserCirclesQueryVariables = { userId: string };
export const UserCirclesDocument = document<UserCirclesQuery, UserCirclesQueryVariables>(`
query UserCircles($userId: ID!) {
  user(userId: $userId) {
    userId
    circlesConnection {
      ...CirclesListDetails_UserCirclesConnection
    }
  }
}`, () => [CirclesListDetails_UserCirclesConnectionFragmentDoc]);
export const useUserCirclesQuery = queryHook(UserCirclesDocument);
export const useUserCirclesLazyQuery = lazyQueryHook(UserCirclesDocument);
export type ListPublicCirclesQuery = { publicCircles: { __typename: 'PublicCirclesConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'PublicCirclesEdge'; node: { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null } }> } | null };
export type ListPublicCirclesQueryVariables = { first?: number | null; after?: string | null };
export const ListPublicCirclesDocument = document<ListPublicCirclesQuery, ListPublicCirclesQueryVariables>(`
query ListPublicCircles($first: Int, $after: String) {
  publicCircles(first: $first, after: $after) {
    pageInfo {
      endCursor
      hasNextPage
    }
    ...CirclesListDetails_PublicCirclesConnection
  }
}`, () => [CirclesListDetails_PublicCirclesConnectionFragmentDoc]);
export const useListPublicCirclesQuery = queryHook(ListPublicCirclesDocument);
export const useListPublicCirclesLazyQuery = lazyQueryHook(ListPublicCirclesDocument);
export type SearchCirclesQuery = { searchPublicCircles: { __typename: 'CircleResultsConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'CircleResultsEdge'; matchingDescriptionFragments: Array<string> | null; node: { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null } | null }> } | null };
export type SearchCirclesQueryVariables = { terms: string; after?: string | null; first?: number | null };
export const SearchCirclesDocument = document<SearchCirclesQuery, SearchCirclesQueryVariables>(`
query SearchCircles($terms: String!, $after: String, $first: Int) {
  searchPublicCircles(terms: $terms, after: $after, first: $first) {
    pageInfo {
      endCursor
      hasNextPage
    }
    ...CirclesListDetails_CircleResultsConnection
  }
}`, () => [CirclesListDetails_CircleResultsConnectionFragmentDoc]);
export const useSearchCirclesQuery = queryHook(SearchCirclesDocument);
export const useSearchCirclesLazyQuery = lazyQueryHook(SearchCirclesDocument);
export type SearchCirclesNewQuery = { searchCircles: { __typename: 'CircleResultsConnection'; estimatedTotal: number | null; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'CircleResultsEdge'; matchingDescriptionFragments: Array<string> | null; node: { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null } | null }> } | null };
export type SearchCirclesNewQueryVariables = { terms: string; after?: string | null; first?: number | null };
export const SearchCirclesNewDocument = document<SearchCirclesNewQuery, SearchCirclesNewQueryVariables>(`
query SearchCirclesNew($terms: String!, $after: String, $first: Int) {
  searchCircles(terms: $terms, after: $after, first: $first) {
    estimatedTotal
    pageInfo {
      endCursor
      hasNextPage
    }
    ...CirclesListDetails_CircleResultsConnection
  }
}`, () => [CirclesListDetails_CircleResultsConnectionFragmentDoc]);
export const useSearchCirclesNewQuery = queryHook(SearchCirclesNewDocument);
export const useSearchCirclesNewLazyQuery = lazyQueryHook(SearchCirclesNewDocument);
export type ListCircleRecommendationsQuery = { circleRecommendations: { __typename: 'CircleResultsConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'CircleResultsEdge'; matchingDescriptionFragments: Array<string> | null; node: { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; image: string | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; givenName: string | null; familyName: string | null; displayName: string | null } | null } | null; owningAccount: { __typename: 'Account'; id: string; name: string | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; purpose: Types.CirclePurpose | null; displayOwnership: string; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; description: string | null } | null }> } | null };
export type ListCircleRecommendationsQueryVariables = { info?: Types.RecommendationInfo | null; first?: number | null; after?: string | null };
export const ListCircleRecommendationsDocument = document<ListCircleRecommendationsQuery, ListCircleRecommendationsQueryVariables>(`
query ListCircleRecommendations($info: RecommendationInfo, $first: Int, $after: String) {
  circleRecommendations(info: $info, first: $first, after: $after) {
    pageInfo {
      endCursor
      hasNextPage
    }
    ...CirclesListDetails_CircleResultsConnection
  }
}`, () => [CirclesListDetails_CircleResultsConnectionFragmentDoc]);
export const useListCircleRecommendationsQuery = queryHook(ListCircleRecommendationsDocument);
export const useListCircleRecommendationsLazyQuery = lazyQueryHook(ListCircleRecommendationsDocument);
