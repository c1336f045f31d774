import type { ApolloCache, ApolloClient } from '@apollo/client';
import { cachedQuery } from '@/graphql/writes';
import { MyCirclesQueryDocument, type MyCirclesQueryQuery, type NamedCircleFragment } from './membership.generated';

type NamedCircle = Pick<NamedCircleFragment, 'id' | 'name'>;

export const selectCircles = ({ data }: { data?: MyCirclesQueryQuery | null }) =>
  data?.user?.circlesConnection?.edges.map(({ node }) => node) ?? [];

const myCircles = cachedQuery(MyCirclesQueryDocument, (userId: string) => ({ userId }));

/** Loads the user's circles from the server, which also updates every cached list of them. */
export const reloadMyCircles = (client: ApolloClient, userId: string) =>
  myCircles.reload(client, userId).then((data) => selectCircles({ data }));

/** Asks the server whether the user is a member. */
export const isInMyCircles = async (client: ApolloClient, userId: string, circleId: string) =>
  (await reloadMyCircles(client, userId)).some(({ id }) => id === circleId);

/** Returns null if the user's circles haven't been loaded. */
export function cachedMyCircles(cache: ApolloCache, userId: string) {
  const data = myCircles.read(cache, userId);
  return data && selectCircles({ data });
}

export const isUserCircle = (cache: ApolloCache, userId: string, circleId: string) =>
  cachedMyCircles(cache, userId)?.some(({ id }) => id === circleId) ?? false;

/**
 * The dashboard and the list screen read the same cached field as `MyCirclesQuery`. Changing it through that query
 * changes all three, and works even if a cached circle lacks one of their fields.
 */
function updateCachedCircles(cache: ApolloCache, userId: string, change: (circles: NamedCircle[]) => NamedCircle[]) {
  myCircles.update(cache, userId, (data) => {
    if (!data.user?.circlesConnection) return undefined;
    const edges = change(selectCircles({ data })).map(({ id, name }) => ({
      __typename: 'UserCirclesEdge' as const,
      node: { __typename: 'Circle' as const, id, name },
    }));
    return { user: { ...data.user, circlesConnection: { ...data.user.circlesConnection, edges } } };
  });
}

export function addCircleToMyCircles(
  circle: NamedCircle,
  userId: string,
  cache: ApolloCache,
  place: 'first' | 'last' = 'last',
) {
  if (isUserCircle(cache, userId, circle.id)) return;
  updateCachedCircles(cache, userId, (circles) => (place === 'first' ? [circle, ...circles] : [...circles, circle]));
}

export const removeCircleFromMyCircles = (circleId: string, userId: string, cache: ApolloCache) =>
  updateCachedCircles(cache, userId, (circles) => circles.filter(({ id }) => id !== circleId));
