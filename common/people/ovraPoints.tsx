import { useApolloClient } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useCallback, useContext, useMemo, useSyncExternalStore } from 'react';
import { useToday } from '@/common/helpers/useToday';
import { getAuthUserId } from '@/core/store';
import type { GetOvraPointsForUserQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import { parseOvraPointObjectTarget, parseOvraPointObjectValue } from './parseOvraPoints';
import { getRangeForOvraPoints, pointsOfDay } from './pointsOfDay';

/** Like `useIsFocused`, but true outside a navigator. */
function useIsScreenFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

type HistoryOptions = {
  userId: string;
  date: string;
  skip?: boolean;
};

/** A user's points for one day. Other users' points are requested only while the screen is focused. */
export function useOvraPointsHistory({ userId, date, skip = false }: HistoryOptions) {
  const isOwn = userId === getAuthUserId();
  const isFocused = useIsScreenFocused();
  const { cache } = useApolloClient();
  const { data, loading, networkStatus, refetch } = pointsOfDay.useQuery(
    { userId, date },
    {
      fetchPolicy: isOwn ? 'cache-first' : 'cache-and-network',
      skip: skip || (!isOwn && !isFocused),
      notifyOnNetworkStatusChange: true,
      context: { noBatch: true },
    },
  );
  const edges = data?.ovrapointsForUser?.edges ?? [];
  return {
    points: Math.max(0, parseOvraPointObjectValue(edges)),
    target: parseOvraPointObjectTarget(edges),
    loading,
    networkStatus,
    refetch: useCallback(
      (variables?: Partial<GetOvraPointsForUserQueryQueryVariables>) => {
        cache.evict({ id: cache.identify({ __typename: 'User', userId }), fieldName: 'ovrapoints' });
        return refetch(variables);
      },
      [cache, refetch, userId],
    ),
  };
}

export type OvraPointsResult = ReturnType<typeof useOvraPointsHistory>;

export function useTodayOvraPoints({ userId = getAuthUserId(), skip }: { userId?: string; skip?: boolean } = {}) {
  const today = useToday();
  const date = useMemo(() => getRangeForOvraPoints(today).start, [today]);
  return useOvraPointsHistory({ userId, date, skip });
}

interface RendererProps extends Omit<HistoryOptions, 'userId'> {
  userId?: string;
  children: (result: OvraPointsResult) => ReactNode;
}

const Renderer = ({ children, ...options }: RendererProps & HistoryOptions) => children(useOvraPointsHistory(options));

export const OvraPointsRenderer = ({ userId, ...props }: RendererProps) =>
  userId ? <Renderer {...props} userId={userId} /> : null;
