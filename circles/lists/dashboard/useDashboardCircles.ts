/*
 * Loads the circles for the dashboard's rows and reduces each query to one of three states:
 * loading, failed with a retry, or ready with circles. The recommendations depend on the health
 * profile, so their query waits for it and their row reports the profile's state until then.
 */
import type { Loadable } from '@/common/helpers';
import { useFeatures } from '@/core/features';
import { getAuthUserId } from '@/core/store';
import { reloadOnOpen } from '@/graphql/client';
import { dashboardMyCircles, featuredCircles } from '../queries/cachedLists';
import {
  type CircleList_CircleFragment,
  useCirclesDashboardCircleRecommendationsQuery,
} from '../queries/circlesDashboard.generated';
import { uniqueEdges } from '../queries/uniqueEdges';
import { useMostRecentPatientInfo } from '../recommendations/useMostRecentPatientInfo';

export type CircleRow = Loadable<{ circles: CircleList_CircleFragment[] }>;

type Query = { loading: boolean; error?: unknown; refetch: () => Promise<unknown> };
type Connection = { edges: readonly { node: CircleList_CircleFragment | null }[] };

function rowOf(query: Query, connection: Connection | null | undefined): CircleRow {
  // Data wins over loading and errors: a row that already has a connection stays ready even if its
  // reload fails.
  if (!connection && query.loading) return { kind: 'loading' };
  // Ignore the rejection: if the retry fails too, `query.error` is set again.
  if (!connection && query.error)
    return { kind: 'failed', error: query.error, retry: () => void query.refetch().catch(() => undefined) };
  // Also reached without a connection when nothing loads or failed, such as for a profile that
  // loaded without usable info. The row then counts as empty.
  return { kind: 'ready', circles: uniqueEdges(connection?.edges).map(({ node }) => node) };
}

/** A failed row shows its placeholders again while it retries. */
const options = { ...reloadOnOpen(), notifyOnNetworkStatusChange: true };

/** The dashboard's rows. Each keeps its circles while it reloads. */
export function useDashboardCircles() {
  const userId = getAuthUserId();
  const { personalizedCircleRecommendations: showsRecommended } = useFeatures('personalizedCircleRecommendations');
  const mine = dashboardMyCircles.useQuery(userId, options);
  const featured = featuredCircles.useQuery(undefined, options);
  const { patientInfo, profileQuery } = useMostRecentPatientInfo(userId);
  // Sent when the flag is on and the profile info is there.
  const recommended = useCirclesDashboardCircleRecommendationsQuery({
    ...options,
    variables: { info: patientInfo, first: 10 },
    skip: !showsRecommended || !patientInfo,
  });

  // While there is no `patientInfo`, the recommended row follows the profile query, so its retry
  // reloads the profile and not the skipped query.
  const rows = {
    mine: rowOf(mine, (mine.data ?? mine.previousData)?.user?.circlesConnection),
    featured: rowOf(featured, (featured.data ?? featured.previousData)?.publicCircles),
    recommended: rowOf(
      patientInfo ? recommended : profileQuery,
      (recommended.data ?? recommended.previousData)?.circleRecommendations,
    ),
  };
  return { ...rows, showsRecommended, isLoading: Object.values(rows).some(({ kind }) => kind === 'loading') };
}
