import type { ApolloCache } from '@apollo/client';
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import fragments from '@/graphql/sharedFragments';
import { isOptimistic, safeCacheUpdate } from '@/graphql/writes';
import { getFastingDuration } from './fastStats';
import {
  ActiveFastingCircleDetailsDocument,
  type ActiveFastingCircleDetailsQuery,
  CachedCirclesQueryDocument,
  CachedCurrentFastQueryDocument,
  CachedUsersFastFragmentDoc,
} from './fasts.generated';

/** The id of a new fast until the server has stored it. */
export const OPTIMISTIC_FAST_ID = 'optimistic-fast';

/** The cache, or the client itself. */
type CacheProxy = Pick<ApolloCache, 'readQuery' | 'writeQuery' | 'readFragment' | 'writeFragment'>;

type FastingStatusChange = {
  proxy: CacheProxy;
  /** Null if the user no longer fasts. */
  newCurrentFast: BasicFastFragment | null;
  currentUserId: string;
};
type StatusBeforeAndAfter = { wasFasting: boolean; isFasting: boolean };

type FastingCircle = NonNullable<ActiveFastingCircleDetailsQuery['circle']>;
type FasterEdge = NonNullable<FastingCircle['membersConnection']>['edges'][number];

/**
 * Updates everything that shows whether the user fasts: the current fast, the user, and the active fasters of their
 * circles. An optimistic fast changes nothing yet, because other members must not see a fast that the server may refuse.
 */
export const updateCacheForFastingStatusChange = safeCacheUpdate((change: FastingStatusChange) => {
  const { proxy, newCurrentFast } = change;
  if (newCurrentFast && isOptimistic(newCurrentFast)) return;
  const status = { wasFasting: readWasFasting(proxy), isFasting: newCurrentFast !== null };
  writeCachedCurrentFast(change);
  writeCachedUsersFast(change);
  updateCachedFastingCircles({ ...change, ...status });
});

export const readWasFasting = (cache: CacheProxy) =>
  Boolean(cache.readQuery({ query: CachedCurrentFastQueryDocument })?.currentFast);

const referenceTo = (fast: BasicFastFragment | null) => fast && { __typename: 'Fast' as const, id: fast.id };

export const writeCachedCurrentFast = safeCacheUpdate(
  ({ proxy, newCurrentFast }: Pick<FastingStatusChange, 'proxy' | 'newCurrentFast'>) => {
    proxy.writeQuery({ query: CachedCurrentFastQueryDocument, data: { currentFast: referenceTo(newCurrentFast) } });
  },
);

export const writeCachedUsersFast = safeCacheUpdate(({ proxy, newCurrentFast, currentUserId }: FastingStatusChange) => {
  proxy.writeFragment({
    id: `User:${currentUserId}`,
    fragment: CachedUsersFastFragmentDoc,
    data: { __typename: 'User', userId: currentUserId, fast: referenceTo(newCurrentFast) },
  });
});

export const updateCachedFastingCircles = safeCacheUpdate((change: FastingStatusChange & StatusBeforeAndAfter) => {
  const { proxy, newCurrentFast, currentUserId } = change;
  const circles = proxy.readQuery({ query: CachedCirclesQueryDocument, variables: { userId: currentUserId } });
  const user = proxy.readFragment({
    id: `User:${currentUserId}`,
    fragment: fragments.UserWithFast,
    fragmentName: 'UserWithFast',
  });
  if (!user) return;
  const ownEdge: FasterEdge | null = newCurrentFast && {
    __typename: 'CircleMembersEdge',
    node: { ...user, fast: newCurrentFast },
  };
  const updateCircle = safeCacheUpdate((circleId: string) => {
    const query = { query: ActiveFastingCircleDetailsDocument, variables: { circleId, activeFastersOnly: true } };
    const circle = proxy.readQuery(query)?.circle;
    if (circle) proxy.writeQuery({ ...query, data: { circle: withStatus(circle, ownEdge, change) } });
  });
  for (const { node } of circles?.user?.circlesConnection?.edges ?? []) updateCircle(node.id);
});

function withStatus(
  circle: FastingCircle,
  ownEdge: FasterEdge | null,
  { currentUserId, isFasting, wasFasting }: Pick<FastingStatusChange, 'currentUserId'> & StatusBeforeAndAfter,
): FastingCircle {
  const { membersConnection, circleStats } = circle;
  if (!membersConnection) return circle;
  const isFullyLoaded = !membersConnection.pageInfo.endCursor;
  const isOwn = ({ node }: FasterEdge) => node.userId === currentUserId;

  const listed = isFasting ? membersConnection.edges : membersConnection.edges.filter((edge) => !isOwn(edge));
  const withUser = ownEdge && isFullyLoaded && !listed.some(isOwn) ? [...listed, ownEdge] : listed;
  const edges = withUser
    .filter(({ node: { fast } }) => fast && !fast.end)
    .sort((a, b) => progressOf(b.node.fast) - progressOf(a.node.fast));

  const activelyFastingCount = updatedActiveFastersCount(
    isFullyLoaded,
    edges.length,
    circleStats?.activelyFastingCount ?? 0,
    isFasting,
    wasFasting,
  );
  return {
    ...circle,
    membersConnection: { ...membersConnection, edges },
    circleStats: circleStats && { ...circleStats, activelyFastingCount },
  };
}

/** The fraction of its goal that a fast has reached, which is above 1 once it has passed its goal. */
function progressOf(fast: BasicFastFragment | null) {
  if (!fast?.start || !fast.goalDuration) return 0;
  return getFastingDuration(new Date(fast.start), new Date()) / fast.goalDuration;
}

/**
 * If the list is fully loaded, its rows are the count. Otherwise the cached count changes only by the user's own
 * status.
 */
export function updatedActiveFastersCount(
  isFullyLoaded: boolean,
  listed: number,
  cached: number,
  isFasting: boolean,
  wasFasting: boolean,
) {
  if (isFullyLoaded) return listed;
  return Math.max(listed, cached) + Number(isFasting) - Number(wasFasting);
}
