import { useEffect, useState } from 'react';
import { circleUserType, hasNonNullFields } from '@/circles';
import { Analytics, Events } from '@/core/analytics';
import { reloadOnOpen } from '@/graphql/client';
import { type CircleDetailsQuery, useCanUserJoinCircleQuery, useCircleDetailsQuery } from './circleDetails.generated';

export type LoadedCircle = NonNullable<CircleDetailsQuery['circle']>;

export type CircleAccess = {
  /** Undefined while it is unknown. */
  isMember?: boolean;
  hasRestrictions: boolean;
  userMeetsRestrictions: boolean;
  isSubscriptionCircle: boolean;
};

/** A circle, and what the signed-in user may do in it. Cached data is shown at once, and always revalidated. */
export function useCircleDetails(circleId: string) {
  const query = useCircleDetailsQuery({
    variables: { id: circleId },
    ...reloadOnOpen({ noBatch: true }),
    returnPartialData: true,
    errorPolicy: 'all',
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ circle }) => circle && trackUserViewed(circle),
  });
  const canJoin = useCanUserJoinCircleQuery({ variables: { circleId } });

  const current = (query.dataState === 'complete' && query.data?.circle) || undefined;
  const [latest, setLatest] = useState(current);
  if (current && current !== latest) setLatest(current);
  // After a failed reload there is no data. The circle then stays as it was.
  const circle = !query.data && latest?.id === circleId ? latest : current;
  const partialCircle: Partial<LoadedCircle> | undefined = query.data?.circle ?? circle;
  useEffect(() => {
    if (circle) trackDetailsViewed(circle);
  }, [circle]);

  const access: CircleAccess = {
    isMember: partialCircle?.isMember ?? undefined,
    hasRestrictions: hasNonNullFields(partialCircle?.restrictions),
    userMeetsRestrictions: Boolean(canJoin.data?.canUserJoinCircle),
    isSubscriptionCircle: Boolean(partialCircle?.subscription),
  };

  function retry() {
    // Ignore the rejection: if the retry fails too, the query's `error` is set again.
    for (const { error, refetch } of [query, canJoin]) if (error) refetch().catch(() => undefined);
  }

  return {
    circle,
    /** The fields that have loaded so far. A list of circles caches some of them. */
    partialCircle,
    /** The server also returns null for a private circle that the user isn't in. */
    isMissing: !circleId || (query.data?.circle === null && !query.loading && !query.error),
    access,
    isCircleLoading: query.loading,
    isJoinCheckLoading: canJoin.loading,
    reloadCircle: () => void query.refetch().catch(() => undefined),
    retryCircle: query.error && !current ? retry : undefined,
  };
}

function trackUserViewed(circle: LoadedCircle) {
  void Analytics.track(Events.circle.userViewed, { circleName: circle.name, userType: circleUserType({ circle }) });
}

function trackDetailsViewed({ id, name, type, isMember, subscription }: LoadedCircle) {
  void Analytics.track(Events.circle.social.viewCircleDetails, {
    circleId: id,
    circleName: type === 'public' ? name : undefined,
    circleType: type,
    isMember,
    isSubscriptionCircle: Boolean(subscription),
  });
}
