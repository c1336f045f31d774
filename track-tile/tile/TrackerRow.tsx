/*
 * Shows today's trackers side by side in a horizontal scroller, or a spinner or the empty state in
 * its place. For each tracker, `Trackers` adds up the day's values and wraps the drawing in a
 * button that reports the tracker when pressed.
 */
import { useDeferredValue } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { HorizontalScroller } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { metricKey, type TrackerDayValues, type TrackerRecord } from '../model/types';
import { dayTotal } from '../model/units';
import { describeAmount } from '../texts/describeAmount';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import type { TrackerIcons } from '../ui/TrackerIcon';
import { NothingToTrack } from './NothingToTrack';
import { smallestWidth, Tracker } from './Tracker';

type Props = {
  trackers: TrackerRecord[];
  /** Today's values. */
  values: TrackerDayValues;
  loading: boolean;
  onOpenTracker: (tracker: TrackerRecord) => void;
  icons?: TrackerIcons;
};

export function TrackerRow({ trackers, values, loading, onOpenTracker, icons }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // Checked before the length, so that a list still on its way isn't announced as empty.
  if (loading) {
    return (
      <View style={styles.trackerRowLoadingIndicator}>
        <Spinner color={colors.white} testID={tID('trackers-loading')} />
      </View>
    );
  }
  if (trackers.length === 0) {
    return (
      <View style={styles.trackerRowLoadingIndicator}>
        <NothingToTrack />
      </View>
    );
  }
  return (
    <HorizontalScroller contentContainerStyle={styles.trackerRowContainer}>
      <Trackers {...{ trackers, values, onOpenTracker, icons }} />
    </HorizontalScroller>
  );
}

/** Those beyond the edge of the screen render a moment after the others. */
function Trackers({ trackers, values, onOpenTracker, icons }: Omit<Props, 'loading'>) {
  // A first render uses the second argument: at a width of 400, 400 / 78 rounds up to 6 trackers,
  // and the rest follow in a deferred render. That argument counts only when the component mounts,
  // so this hook belongs here and not in `TrackerRow`, which may mount while the list is still
  // loading.
  const count = useDeferredValue(trackers.length, Math.ceil(useWindowDimensions().width / smallestWidth));
  return trackers.slice(0, count).map((tracker) => {
    const key = metricKey(tracker);
    // Without a metric id there is nothing to add up. The button then has no label of its own
    // either, and screen readers fall back on the texts inside.
    const value = tracker.metricId ? dayTotal(values[key], tracker) : 0;
    return (
      <Touchable
        key={key}
        accessibilityRole="button"
        accessibilityLabel={tracker.metricId && describeAmount(tracker, value)}
        testID={tID(`open-tracker-details-button-${key}`)}
        activeOpacity={0.5}
        onPress={() => onOpenTracker(tracker)}
      >
        <Tracker {...tracker} value={value} icons={icons} />
      </Touchable>
    );
  });
}

/**
 * The three states share a height of 131, so the tile doesn't jump when loading ends. The
 * container's `minWidth` lets a few trackers sit in the centre while many can still scroll.
 */
const defaultStyles = {
  trackerRowLoadingIndicator: { height: 131, alignItems: 'center', justifyContent: 'center' },
  trackerRowContainer: { minWidth: '100%', minHeight: 131, justifyContent: 'center', paddingHorizontal: 4 },
} as const;
