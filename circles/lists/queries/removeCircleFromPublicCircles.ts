import type { ApolloCache } from '@apollo/client';
import { CirclesDashboardFeaturedCirclesDocument } from './circlesDashboard.generated';

/**
 * Takes a deleted circle out of all loaded pages. The dashboard and the list screen read the same cached field, and the
 * dashboard's query selects the least, so it finds the list whichever of them has loaded it.
 */
export function removeCircleFromPublicCircles(circleId: string, cache: ApolloCache) {
  cache.updateQuery({ query: CirclesDashboardFeaturedCirclesDocument }, (data) => {
    if (!data?.publicCircles) return undefined;
    const edges = data.publicCircles.edges.filter(({ node }) => node.id !== circleId);
    return { publicCircles: { ...data.publicCircles, edges } };
  });
}
