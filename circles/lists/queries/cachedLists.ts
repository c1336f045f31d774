import type { ApolloCache } from '@apollo/client';
import { cachedQuery } from '@/graphql/writes';
import { ListPublicCirclesDocument, UserCirclesDocument } from './circleLists.generated';
import {
  CirclesDashboardFeaturedCirclesDocument,
  CirclesDashboardMyCirclesDocument,
} from './circlesDashboard.generated';

const ofUser = (userId: string) => ({ userId });

// Both queries read the same cached list of the user's circles. Change it through `membership/myCircles`.
export const dashboardMyCircles = cachedQuery(CirclesDashboardMyCirclesDocument, ofUser);
export const listedMyCircles = cachedQuery(UserCirclesDocument, ofUser);

// Both queries read the same cached list of public circles, although their pages differ in size.
export const featuredCircles = cachedQuery(CirclesDashboardFeaturedCirclesDocument, () => ({}));
export const publicCircles = cachedQuery(ListPublicCirclesDocument, () => ({ first: 20 }));

/**
 * Removes a deleted circle from all loaded pages. It uses the dashboard's query, because that selects the fewest fields
 * and can therefore read the list whichever screen has loaded it.
 */
export const removeCircleFromPublicCircles = (circleId: string, cache: ApolloCache) =>
  featuredCircles.update(cache, undefined, (data) => {
    if (!data.publicCircles) return undefined;
    const edges = data.publicCircles.edges.filter(({ node }) => node.id !== circleId);
    return { publicCircles: { ...data.publicCircles, edges } };
  });
