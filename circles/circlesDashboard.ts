// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import { Name_CircleFragmentDoc, Membership_CircleFragmentDoc, CircularCircleImage_CircleFragmentDoc } from './circleLists';
import type * as Types from '../graphql/schemaTypes';
export type CircleHorizontalListItem_CircleFragment = { __typename: 'Circle'; id: string; name: string | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; image: string | null; owner: { __typename: 'User'; userId: string } | null; owningAccount: { __typename: 'Account'; id: string } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; purpose: Types.CirclePurpose | null };
export const CircleHorizontalListItem_CircleFragmentDoc = document<CircleHorizontalListItem_CircleFragment, unknown>(`
fragment CircleHorizontalListItem_Circle on Circle {
  id
  ...Name_Circle
  ...Membership_Circle
  ...CircularCircleImage_Circle
}`, () => [Name_CircleFragmentDoc, Membership_CircleFragmentDoc, CircularCircleImage_CircleFragmentDoc]);
export type CircleList_CircleFragment = { __typename: 'Circle'; id: string; name: string | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; image: string | null; owner: { __typename: 'User'; userId: string } | null; owningAccount: { __typename: 'Account'; id: string } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; purpose: Types.CirclePurpose | null };
export const CircleList_CircleFragmentDoc = document<CircleList_CircleFragment, unknown>(`
fragment CircleList_Circle on Circle {
  id
  ...CircleHorizontalListItem_Circle
}`, () => [CircleHorizontalListItem_CircleFragmentDoc]);
export type CirclesDashboard_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; type: Types.CircleType | null; name: string | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null; image: string | null; owner: { __typename: 'User'; userId: string } | null; owningAccount: { __typename: 'Account'; id: string } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null; purpose: Types.CirclePurpose | null };
export const CirclesDashboard_CircleFragmentDoc = document<CirclesDashboard_CircleFragment, unknown>(`
fragment CirclesDashboard_Circle on Circle {
  id
  isMember
  type
  ...CircleList_Circle
}`, () => [CircleList_CircleFragmentDoc]);
export type CirclesDashboardMyCirclesQuery = { user: { __typename: 'User'; userId: string; circlesConnection: { __typename: 'UserCirclesConnection'; edges: Array<{ __typename: 'UserCirclesEdge'; node: CirclesDashboard_CircleFragment }> } | null } | null };
export type CirclesDashboardMyCirclesQueryVariables = { userId: string };
export const CirclesDashboardMyCirclesDocument = document<CirclesDashboardMyCirclesQuery, CirclesDashboardMyCirclesQueryVariables>(`
query CirclesDashboardMyCircles($userId: ID!) {
  user(userId: $userId) {
    userId
    circlesConnection {
      edges {
        node {
          ...CirclesDashboard_Circle
        }
      }
    }
  }
}`, () => [CirclesDashboard_CircleFragmentDoc]);
export const useCirclesDashboardMyCirclesQuery = queryHook(CirclesDashboardMyCirclesDocument);
export const useCirclesDashboardMyCirclesLazyQuery = lazyQueryHook(CirclesDashboardMyCirclesDocument);
export type CirclesDashboardFeaturedCirclesQuery = { publicCircles: { __typename: 'PublicCirclesConnection'; edges: Array<{ __typename: 'PublicCirclesEdge'; node: CirclesDashboard_CircleFragment }> } | null };
export type CirclesDashboardFeaturedCirclesQueryVariables = { first?: number | null; after?: string | null };
export const CirclesDashboardFeaturedCirclesDocument = document<CirclesDashboardFeaturedCirclesQuery, CirclesDashboardFeaturedCirclesQueryVariables>(`
query CirclesDashboardFeaturedCircles($first: Int, $after: String) {
  publicCircles(first: $first, after: $after) {
    edges {
      node {
        ...CirclesDashboard_Circle
      }
    }
  }
}`, () => [CirclesDashboard_CircleFragmentDoc]);
export const useCirclesDashboardFeaturedCirclesQuery = queryHook(CirclesDashboardFeaturedCirclesDocument);
export const useCirclesDashboardFeaturedCirclesLazyQuery = lazyQueryHook(CirclesDashboardFeaturedCirclesDocument);
export type CirclesDashboardCircleRecommendationsQuery = { circleRecommendations: { __typename: 'CircleResultsConnection'; edges: Array<{ __typename: 'CircleResultsEdge'; node: CirclesDashboard_CircleFragment | null }> } | null };
export type CirclesDashboardCircleRecommendationsQueryVariables = { info?: Types.RecommendationInfo | null; first?: number | null; after?: string | null };
export const CirclesDashboardCircleRecommendationsDocument = document<CirclesDashboardCircleRecommendationsQuery, CirclesDashboardCircleRecommendationsQueryVariables>(`
query CirclesDashboardCircleRecommendations($info: RecommendationInfo, $first: Int, $after: String) {
  circleRecommendations(info: $info, first: $first, after: $after) {
    edges {
      node {
        ...CirclesDashboard_Circle
      }
    }
  }
}`, () => [CirclesDashboard_CircleFragmentDoc]);
export const useCirclesDashboardCircleRecommendationsQuery = queryHook(CirclesDashboardCircleRecommendationsDocument);
export const useCirclesDashboardCircleRecommendationsLazyQuery = lazyQueryHook(CirclesDashboardCircleRecommendationsDocument);
