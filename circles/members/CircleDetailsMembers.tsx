/*
 * Shows the members of a circle as leaderboards by day, week, average or total. The selected day
 * and sort order live in `Leaderboards`, go into `useCircleData`, and come back as the list that
 * the rows draw. The controls in the list's header change that state and so lead to another query.
 * Viewers who are locked out get an empty list with an explanation instead.
 */
import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfToday } from 'date-fns/startOfToday';
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleDailyHeader, CircleHeaderTabs, SortType } from '@/common/headers';
import { ListLoadingFooter, type Paged } from '@/common/lists';
import { useOpenings } from '@/common/navigation';
import { AppColors, Margin } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { isCurrentAppZQ } from '@/core/config';
import { PerformanceMonitoring } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import { ScreenOpenings } from '@/graphql/screenOpenings';
import { CircleEmptyState } from '../CircleEmptyState';
import { CircleTabList, type CircleTabProps } from '../CircleTabList';
import { useIsMyTabActive } from '../circleDetailTabs';
import { type LeaderboardMember, leaderboardWeekStart } from '../leaderboards/leaderboardQuery';
import { CircleMembershipPresenter } from '../membership/presenters';
import { CircleMemberRow } from './CircleMemberRow';
import { useCircleData } from './useCircleData';
import { useMemberRemoval } from './useMemberRemoval';

type Props = CircleTabProps & {
  circleId: string;
  /**
   * When this is null or undefined, the membership of the loaded circle counts instead.
   */
  isMember?: boolean | null;
  hasRestrictions?: boolean;
  userMeetsRestrictions?: boolean;
  isSubscriptionCircle?: boolean;
  setIsMembersLoading?: (isLoading: boolean) => void;
};

/**
 * Given to the list when the viewer is locked out. It counts as loaded and has no next page, and
 * its functions do nothing, so the list can't request anything through it.
 */
const noMembers: Paged<LeaderboardMember> = {
  kind: 'ready',
  items: [],
  nextPage: 'none',
  isRefreshing: false,
  fetchNextPage() {},
  refetch() {},
};

/** The leaderboards can't be pulled to refresh, so they load again whenever the user returns to their tab. */
export function CircleDetailsMembers(props: Props) {
  // The sum changes when either counter does, so opening the screen and returning to the tab both
  // count. The provider is here and the data hook in a child because a context value reaches only
  // the components below its provider.
  const openings = use(ScreenOpenings) + useOpenings(useIsMyTabActive());
  return (
    <ScreenOpenings value={openings}>
      <Leaderboards {...props} />
    </ScreenOpenings>
  );
}

function Leaderboards({ circleId, setIsMembersLoading, ...props }: Props) {
  const { hasRestrictions = false, userMeetsRestrictions, isSubscriptionCircle = false } = props;
  // Passed as a function, so React calls it once on mount. The date then changes only through the
  // controls, even if midnight passes while the screen is open.
  const [currentDate, setCurrentDate] = useState(startOfToday);
  // This is only what the user asked for. Rows and controls follow the `sortType` that
  // `useCircleData` returns.
  const [chosenSort, setChosenSort] = useState<SortType>(SortType.Daily);
  const { circle, members, sortType, loading } = useCircleData({ circleId, sortType: chosenSort, currentDate });
  const { removingIds, remove } = useMemberRemoval(circleId, members.refetch);
  useEffect(() => setIsMembersLoading?.(loading), [loading, setIsMembersLoading]);
  useEffect(() => PerformanceMonitoring.reportScreenChange('Circle Members'), []);

  const currentUserId = getAuthUserId();
  const isMember = props.isMember ?? circle?.isMember;
  // Compares with `false` on purpose: while the membership is unknown, nobody is locked out, so
  // members don't see the explanation flash by during loading. The filter below is stricter and
  // leaves the viewer out until membership is confirmed.
  const isLockedOut = isMember === false && (hasRestrictions || isSubscriptionCircle);
  // The leaderboards of earlier days still list a user who has left.
  const listed =
    members.kind === 'ready' && !isMember
      ? { ...members, items: members.items.filter(({ userId }) => userId !== currentUserId) }
      : members;
  // Used for two questions: whether the viewer may remove members, and whether the member in a row
  // is an admin and therefore can't be removed.
  const isAdmin = (userId: string) => CircleMembershipPresenter({ userId, circle }).isAdmin;
  // Two dates are in the same week when their weeks start on the same day, so comparing the starts
  // is enough.
  const sameWeek = isSameDay(leaderboardWeekStart(currentDate), leaderboardWeekStart());

  return (
    <CircleTabList<LeaderboardMember>
      testID="circle-members-list"
      tab={props}
      list={isLockedOut ? noMembers : listed}
      style={{ backgroundColor: isCurrentAppZQ() ? AppColors.white : AppColors.backgroundLightGray }}
      contentContainerStyle={styles.content}
      refreshControl={undefined}
      keyExtractor={({ userId }) => userId}
      renderItem={({ item, index }) => (
        <CircleMemberRow
          member={item}
          sortType={sortType}
          rowIndex={index}
          currentDate={currentDate}
          sameWeek={sameWeek}
          onRemoveTap={isAdmin(currentUserId) ? remove : undefined}
          isAdmin={isAdmin(item.userId)}
          rowStyle={removingIds.includes(item.userId) && styles.removing}
        />
      )}
      ListHeaderComponent={
        <View style={styles.header}>
          {sortType !== SortType.Fast && !isLockedOut && (
            <LeaderboardControls
              sortType={sortType}
              onSortChange={setChosenSort}
              date={currentDate}
              onDateChange={setCurrentDate}
            />
          )}
        </View>
      }
      loading={<ListLoadingFooter loading hasMembers={false} />}
      loadingMore={<ListLoadingFooter loading hasMembers />}
      empty={
        isLockedOut && (
          <CircleEmptyState isSubscription={isSubscriptionCircle} {...{ hasRestrictions, userMeetsRestrictions }} />
        )
      }
    />
  );
}

type ControlsProps = {
  sortType: SortType;
  onSortChange: (sortType: SortType) => void;
  /** The selected day. The weekly leaderboard shows the week that contains it. */
  date: Date;
  onDateChange: (date: Date) => void;
};

function LeaderboardControls({ sortType, onSortChange, date, onDateChange }: ControlsProps) {
  const weekStart = leaderboardWeekStart(date);
  // Returns a handler, so the new date is set only on a press. Days are counted from the selected
  // date, weeks from the start of its week. If the selected Wednesday the 14th is in a week that
  // starts on Monday the 12th, going back a week selects Monday the 5th.
  const move = (from: Date, days: number) => () => onDateChange(addDays(from, days));
  return (
    <>
      <CircleHeaderTabs
        selectedSortsOption={sortType}
        handleSelectedSortsOptionChange={(chosen) => {
          onSortChange(chosen);
          trackSortingOptionTapped(chosen);
        }}
      />
      <CircleDailyHeader
        selectedTabOption={sortType}
        itemsDate={date}
        onPreviousDayPress={move(date, -1)}
        onNextDayPress={move(date, 1)}
        startDate={weekStart}
        endDate={addDays(weekStart, 7)}
        onPrevWeekPress={move(weekStart, -7)}
        onNextWeekPress={move(weekStart, 7)}
      />
    </>
  );
}

const { sortingTabTapped } = Events.circle;

const sortingEvents = {
  [SortType.Daily]: sortingTabTapped.daily,
  [SortType.Weekly]: sortingTabTapped.weekly,
  [SortType.Average]: sortingTabTapped.thirtyDayAverage,
  [SortType.Total]: sortingTabTapped.allTime,
};

/**
 * `Fast` has no entry in `sortingEvents`, and the check also narrows the type so that the lookup
 * compiles. The result isn't awaited, because tracking mustn't delay the new order.
 */
function trackSortingOptionTapped(sortType: SortType) {
  if (sortType !== SortType.Fast) void Analytics.track(sortingEvents[sortType]);
}

const styles = StyleSheet.create({
  content: { paddingBottom: Margin.standard },
  header: { marginTop: Margin.standard },
  removing: { opacity: 0.3 },
});
