/*
 * Shows a day's times as a skeleton, an empty state or a list. Loading is checked first, because
 * an empty array means "no times" only once loading is over. An effect follows the same
 * distinction: new slots scroll the list to its top, and a day known to be empty is reported to
 * analytics.
 */
import { useEffect, useRef } from 'react';
import { type FlatList, View, type ViewProps } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { VerticalList } from '@/common/lists';
import { buildEventData, useAnalyticsContext } from '../../widget/analytics';
import { ListItem, Skeleton } from '../../widget/display';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { NoTimeSlot } from '../drawings';
import { EmptyState } from './EmptyState';
import type { Slot } from './slotDays';
import { TimeSlot } from './TimeSlot';

type Props = {
  slots: Slot[];
  selectedSlot?: Slot;
  onPressSlot: (slot: Slot) => void;
  loading: boolean;
  goToFirstAvailableDay?: () => void;
  testID?: string;
};

const keyOf = ({ startTime, duration }: Slot) => `${startTime}-${duration}`;

export function TimeSlotList({ slots, selectedSlot, onPressSlot, loading, goToFirstAvailableDay, testID }: Props) {
  const { onAnalyticsEvent } = useAnalyticsContext();
  const list = useRef<FlatList<Slot>>(null);
  // The rows are memoized, so they need the same function on each render. A new one would redraw
  // them all.
  const select = useStableCallback(onPressSlot);
  // Runs again for each new `slots` array, so the caller has to keep the array between renders.
  // Otherwise a choice would throw the user back to the top. The ref is null while no list is
  // mounted, hence the optional call.
  useEffect(() => {
    if (slots.length) list.current?.scrollToOffset({ offset: 0, animated: false });
    else if (!loading)
      onAnalyticsEvent(buildEventData({ eventAction: 'scheduling - empty page seen', nonInteraction: true }));
  }, [slots, loading, onAnalyticsEvent]);

  if (loading) return <TimeSlotListSkeleton items={7} />;
  if (!slots.length) return <TimeSlotListEmptyState goToFirstAvailableDay={goToFirstAvailableDay} />;
  // The selection is matched by start time and not by object, because a reload brings new objects
  // for the same times.
  return (
    <VerticalList
      ref={list}
      testID={testID}
      data={slots}
      keyExtractor={keyOf}
      initialNumToRender={25}
      renderItem={({ item }) => (
        <TimeSlot slot={item} isSelected={item.startTime === selectedSlot?.startTime} onPress={select} />
      )}
    />
  );
}

interface SkeletonProps extends ViewProps {
  items: number;
}

/**
 * The rows never change places, so their index will do as key.
 */
function TimeSlotListSkeleton({ items, style, ...props }: SkeletonProps) {
  const styles = useStyles();
  return (
    <View {...props} style={[styles.skeleton, style]}>
      {Array.from({ length: items }, (_, index) => (
        <ListItem
          key={index}
          dividerBottom
          style={styles.skeletonRow}
          content={<Skeleton width={100} height={18} />}
          rightIcon={<Skeleton variant="circle" width={18} height={18} />}
        />
      ))}
    </View>
  );
}

const emptyTestIds = { root: 'time-slot-list-empty-state' };

/**
 * Without the callback, `action` is undefined and EmptyState leaves out the button.
 */
const TimeSlotListEmptyState = Object.assign(
  ({ goToFirstAvailableDay }: { goToFirstAvailableDay?: () => void }) => {
    const { t } = useTranslation();
    const text = t('noSlotsAvailableAction', { defaultValue: 'Go to first available day' });
    return (
      <EmptyState
        testID={emptyTestIds.root}
        icon={NoTimeSlot}
        text={t('noSlotsAvailable', { defaultValue: 'No time slots available for this day. Select another day.' })}
        action={goToFirstAvailableDay && { text, onPress: goToFirstAvailableDay }}
      />
    );
  },
  { testIds: emptyTestIds },
);

const useStyles = makeStyles({
  skeleton: { flex: 1, overflow: 'hidden' },
  skeletonRow: { justifyContent: 'space-between' },
});
