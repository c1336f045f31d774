import type { ApolloCache } from '@apollo/client';
import { cachedQuery } from '@/graphql/writes';
import { ListPublicCirclesDocument, UserCirclesDocument } from './circleLists.generated';
import {
  CirclesDashboardFeaturedCirclesDocument,
  CirclesDashboardMyCirclesDocument,
} from './circlesDashboard.generated';

const ofUser = (userId: string) => ({ userId });

// The user's circles are one cached list, which `membership/myCircles` changes.
export const dashboardMyCircles = cachedQuery(CirclesDashboardMyCirclesDocument, ofUser);
export const listedMyCircles = cachedQuery(UserCirclesDocument, ofUser);

// The public circles are one cached list too, whatever the size of the pages.
export const featuredCircles = cachedQuery(CirclesDashboardFeaturedCirclesDocument, () => ({}));
export const publicCircles = cachedQuery(ListPublicCirclesDocument, () => ({ first: 20 }));

/**
 * Takes a deleted circle out of all loaded pages. The dashboard's query selects the least, so it finds the list
 * whichever screen has loaded it.
 */
export const removeCircleFromPublicCircles = (circleId: string, cache: ApolloCache) =>
  featuredCircles.update(cache, undefined, (data) => {
    if (!data.publicCircles) return undefined;
    const edges = data.publicCircles.edges.filter(({ node }) => node.id !== circleId);
    return { publicCircles: { ...data.publicCircles, edges } };
  });
