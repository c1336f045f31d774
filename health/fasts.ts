// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { BasicCircleFragmentDoc } from '../circles/leaderboards';
import { type BasicUserFragment, type UserWithFastFragment, UserWithFastFragmentDoc, type BasicFastFragment, BasicFastFragmentDoc, type BasicAccountFragment } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type CreateFastMutation = { createFast: BasicFastFragment | null };
export type CreateFastMutationVariables = { fast: Types.FastCreationInput };
export const CreateFastDocument = document<CreateFastMutation, CreateFastMutationVariables>(`
mutation CreateFast($fast: FastCreationInput!) {
  createFast(fast: $fast) {
    ...BasicFast
  }
}`, () => [BasicFastFragmentDoc]);
export const useCreateFastMutation = mutationHook(CreateFastDocument);
export type UpdateFastMutationMutation = { updateFast: BasicFastFragment | null };
export type UpdateFastMutationMutationVariables = { id: string; start?: string | null; end?: string | null; goalDuration?: number | null };
export const UpdateFastMutationDocument = document<UpdateFastMutationMutation, UpdateFastMutationMutationVariables>(`
mutation UpdateFastMutation($id: ID!, $start: Date, $end: Date, $goalDuration: Float) {
  updateFast(
    id: $id
    updates: {start: $start, end: $end, goalDuration: $goalDuration}
  ) {
    ...BasicFast
  }
}`, () => [BasicFastFragmentDoc]);
export const useUpdateFastMutationMutation = mutationHook(UpdateFastMutationDocument);
export type CachedCurrentFastQueryQuery = { currentFast: { __typename: 'Fast'; id: string } | null };
export type CachedCurrentFastQueryQueryVariables = Record<string, never>;
export const CachedCurrentFastQueryDocument = document<CachedCurrentFastQueryQuery, CachedCurrentFastQueryQueryVariables>(`
query CachedCurrentFastQuery {
  currentFast {
    id
  }
}`, () => []);
export const useCachedCurrentFastQueryQuery = queryHook(CachedCurrentFastQueryDocument);
export const useCachedCurrentFastQueryLazyQuery = lazyQueryHook(CachedCurrentFastQueryDocument);
export type CachedUsersFastFragment = { __typename: 'User'; userId: string; fast: { __typename: 'Fast'; id: string } | null };
export const CachedUsersFastFragmentDoc = document<CachedUsersFastFragment, unknown>(`
fragment CachedUsersFast on User {
  userId
  fast {
    id
  }
}`, () => []);
export type CachedCirclesQueryQuery = { user: { __typename: 'User'; userId: string; circlesConnection: { __typename: 'UserCirclesConnection'; edges: Array<{ __typename: 'UserCirclesEdge'; node: { __typename: 'Circle'; id: string } }> } | null } | null };
export type CachedCirclesQueryQueryVariables = { userId: string };
export const CachedCirclesQueryDocument = document<CachedCirclesQueryQuery, CachedCirclesQueryQueryVariables>(`
query CachedCirclesQuery($userId: ID!) {
  user(userId: $userId) {
    userId
    circlesConnection {
      edges {
        node {
          id
        }
      }
    }
  }
}`, () => []);
export const useCachedCirclesQueryQuery = queryHook(CachedCirclesQueryDocument);
export const useCachedCirclesQueryLazyQuery = lazyQueryHook(CachedCirclesQueryDocument);
export type ActiveFastingCircleDetailsQuery = { circle: { __typename: 'Circle'; id: string; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activelyFastingCount: number | null; activeUserCount: number | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; membersConnection: { __typename: 'CircleMembersConnection'; edges: Array<{ __typename: 'CircleMembersEdge'; node: UserWithFastFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null } } | null } | null };
export type ActiveFastingCircleDetailsQueryVariables = { circleId: string; after?: string | null; activeFastersOnly?: boolean | null };
export const ActiveFastingCircleDetailsDocument = document<ActiveFastingCircleDetailsQuery, ActiveFastingCircleDetailsQueryVariables>(`
query ActiveFastingCircleDetails($circleId: ID!, $after: String, $activeFastersOnly: Boolean) {
  circle(id: $circleId) {
    ...BasicCircle
    membersConnection(
      first: 10
      after: $after
      activeFastersOnly: $activeFastersOnly
    ) {
      edges {
        node {
          ...UserWithFast
        }
      }
      pageInfo {
        endCursor
      }
    }
  }
}`, () => [BasicCircleFragmentDoc, UserWithFastFragmentDoc]);
export const useActiveFastingCircleDetailsQuery = queryHook(ActiveFastingCircleDetailsDocument);
export const useActiveFastingCircleDetailsLazyQuery = lazyQueryHook(ActiveFastingCircleDetailsDocument);
export type SimpleFastFragmentFragment = { __typename: 'Fast'; id: string; start: string | null; end: string | null };
export const SimpleFastFragmentFragmentDoc = document<SimpleFastFragmentFragment, unknown>(`
fragment SimpleFastFragment on Fast {
  id
  start
  end
}`, () => []);
export type FastingPillarFastsQueryQuery = { fastHistory: Array<{ __typename: 'FastWindow'; start: string | null; end: string | null; fasts: Array<SimpleFastFragmentFragment> | null }> | null };
export type FastingPillarFastsQueryQueryVariables = { user: string; windowSize: number; from: string; until: string };
export const FastingPillarFastsQueryDocument = document<FastingPillarFastsQueryQuery, FastingPillarFastsQueryQueryVariables>(`
query FastingPillarFastsQuery($user: String!, $windowSize: Float!, $from: Date!, $until: Date!) {
  fastHistory(user: $user, windowSize: $windowSize, from: $from, until: $until) {
    start
    end
    fasts {
      ...SimpleFastFragment
    }
  }
}`, () => [SimpleFastFragmentFragmentDoc]);
export const useFastingPillarFastsQueryQuery = queryHook(FastingPillarFastsQueryDocument);
export const useFastingPillarFastsQueryLazyQuery = lazyQueryHook(FastingPillarFastsQueryDocument);
export type EatingWindowUserFastsQueryQuery = { fastHistory: Array<{ __typename: 'FastWindow'; fasts: Array<{ __typename: 'Fast'; id: string; start: string | null; end: string | null }> | null }> | null };
export type EatingWindowUserFastsQueryQueryVariables = { user: string; from: string; until: string };
export const EatingWindowUserFastsQueryDocument = document<EatingWindowUserFastsQueryQuery, EatingWindowUserFastsQueryQueryVariables>(`
query EatingWindowUserFastsQuery($user: String!, $from: Date!, $until: Date!) {
  fastHistory(user: $user, from: $from, until: $until) {
    fasts {
      id
      start
      end
    }
  }
}`, () => []);
export const useEatingWindowUserFastsQueryQuery = queryHook(EatingWindowUserFastsQueryDocument);
export const useEatingWindowUserFastsQueryLazyQuery = lazyQueryHook(EatingWindowUserFastsQueryDocument);
export type FastingPillarFast_FastFragment = { __typename: 'Fast'; id: string; start: string | null; end: string | null; goalDuration: number | null; isStale: boolean | null };
export const FastingPillarFast_FastFragmentDoc = document<FastingPillarFast_FastFragment, unknown>(`
fragment FastingPillarFast_Fast on Fast {
  id
  start
  end
  goalDuration
  isStale
}`, () => []);
export type CurentAndLastFastSinceDateQuery = { currentFast: FastingPillarFast_FastFragment | null; fastWindow: { __typename: 'FastWindow'; fasts: Array<FastingPillarFast_FastFragment> | null } | null };
export type CurentAndLastFastSinceDateQueryVariables = { userId: string; since: string };
export const CurentAndLastFastSinceDateDocument = document<CurentAndLastFastSinceDateQuery, CurentAndLastFastSinceDateQueryVariables>(`
query CurentAndLastFastSinceDate($userId: String!, $since: Date!) {
  currentFast {
    ...FastingPillarFast_Fast
  }
  fastWindow(user: $userId, since: $since) {
    fasts {
      ...FastingPillarFast_Fast
    }
  }
}`, () => [FastingPillarFast_FastFragmentDoc]);
export const useCurentAndLastFastSinceDateQuery = queryHook(CurentAndLastFastSinceDateDocument);
export const useCurentAndLastFastSinceDateLazyQuery = lazyQueryHook(CurentAndLastFastSinceDateDocument);
