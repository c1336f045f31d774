import { addDays } from 'date-fns/addDays';
import { useEffect, useMemo, useState } from 'react';
import { useToday } from '@/common/helpers';
import { buildEventData, useAnalyticsContext } from '../../widget/analytics';
import { useConversationSlots } from '../../widget/api';
import { dayKey, groupByDay, hasAllSlotsForDay, hasLaterDay, nextAvailableDay } from './slotDays';
import { slotsKey } from './slotsQuery';

type Props = { account: string; expertIdFilter: string; initialDay?: string };

/** The expert's free slots on one day, from today on. Loads only as many pages as that day needs. */
export function useAvailableConversationSlots({ account, expertIdFilter, initialDay }: Props) {
  const { onAnalyticsEvent } = useAnalyticsContext();
  const today = useToday();
  const [currentDay, setCurrentDay] = useState(() => (initialDay ? new Date(initialDay) : new Date()));
  const { data, isPending, isFetching, isError, hasNextPage, fetchNextPage, refetch } = useConversationSlots(
    slotsKey(expertIdFilter),
    { account, expert: expertIdFilter },
    {
      staleTime: Number.POSITIVE_INFINITY,
      refetchOnWindowFocus: false,
      getNextPageParam: (page) => page.expertiseSourceDetails?.availableConversationSlots?.pageInfo.endCursor || null,
    },
  );
  const allSlotNodes = useMemo(
    () =>
      (data?.pages ?? []).flatMap(({ expertiseSourceDetails }) =>
        (expertiseSourceDetails?.availableConversationSlots?.edges ?? []).map(({ node }) => node),
      ),
    [data],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new time zone renews `today`, and its days start at other times
  const slotsForDayMap = useMemo(() => groupByDay(allSlotNodes), [allSlotNodes, today]);
  const slotsForDay = useMemo(() => slotsForDayMap.get(dayKey(currentDay)) ?? [], [slotsForDayMap, currentDay]);

  const isIncomplete = hasNextPage && !hasAllSlotsForDay(currentDay, allSlotNodes);
  const needsPage = isIncomplete && !isFetching && !isError;
  useEffect(() => {
    if (needsPage) void fetchNextPage({ cancelRefetch: false });
  }, [needsPage, fetchNextPage]);

  return {
    /** True until at least one of the day's slots has loaded, or it is known that there are none. */
    loading: isPending || (isIncomplete && slotsForDay.length === 0),
    hasError: isError && !isFetching,
    currentDay,
    slotsForDay,
    hasPreviousPage: dayKey(currentDay) > dayKey(today),
    hasNextPage: hasLaterDay(currentDay, slotsForDayMap),
    onPreviousDay: () => setCurrentDay(addDays(currentDay, -1)),
    onNextDay: () => setCurrentDay(addDays(currentDay, 1)),
    onNextAvailableDay() {
      onAnalyticsEvent(buildEventData({ eventAction: 'scheduling - onNextAvailableDay clicked' }));
      setCurrentDay(nextAvailableDay(currentDay, slotsForDayMap) ?? currentDay);
    },
    onRetry: () => void refetch(),
  };
}
