/*
 * Lists the trackers and lets the user put the active ones in a new order. The reordered state is
 * both the mode and the draft: undefined means the normal list, an array means reordering. Turning
 * the switch on copies the active trackers into it, drags and move actions replace it, and turning
 * the switch off sends it to be saved. Only a successful save clears the draft, after which the
 * list shows the trackers of the request again.
 */
import { useState } from 'react';
import { Switch, View } from 'react-native';
import { tID } from '@/common/brand';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { hosted } from '../hosted';
import { metricKey, type TrackerRecord } from '../model/types';
import { useTrackers } from '../sync/useTrackers';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import type { TrackerIcons } from '../ui/TrackerIcon';
import { DragList } from './DragList';
import { ManageTrackerRow, rowHeight } from './ManageTrackerRow';
import { moveActions, openActions } from './rowActions';
import { move } from './trackerPlaces';
import { useSyncTrackerOrder } from './useSyncTrackerOrder';

type Props = {
  onOpenTracker: (tracker: TrackerRecord) => void;
  icons?: TrackerIcons;
  /** Passed by a host that has already loaded the trackers. */
  trackerRequestMeta?: ReturnType<typeof useTrackers>;
  /** Shown until the list has saved an order itself. */
  hasReorderError?: boolean;
};

/** Lists all of the project's trackers. While the switch is on, it lists only the active ones, which can be dragged. */
function ManageTrackersView({ onOpenTracker, icons, trackerRequestMeta, hasReorderError }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // Called even if the host passes its own request, because React needs the same hooks in every
  // render. The host's request then takes precedence.
  const ownRequest = useTrackers();
  const { trackers, loading, error, retry } = trackerRequestMeta ?? ownRequest;
  const [reordered, setReordered] = useState<TrackerRecord[]>();
  const sync = useSyncTrackerOrder();
  // Tests for undefined and not for length: with no active trackers the draft is an empty array,
  // and the switch still counts as on.
  const reordering = reordered !== undefined;

  // Goes by the draft and not by the value the switch reports. The switch is controlled by the
  // same state, so it stays on during a save and after a failed one. While saving, both the switch
  // and dragging are disabled, so the user can't drag the draft into another order than the one
  // being sent.
  async function toggle() {
    if (!reordered) setReordered(trackers.filter(({ metricId }) => metricId));
    // If saving fails, keep the new order on screen so that the user can retry.
    else if (await sync.syncTrackerOrder(reordered)) setReordered(undefined);
  }

  // While reordering, inactive trackers are left out, so the indexes passed to the rows are places
  // in the draft.
  const shown = reordered ?? trackers;
  // The order of the cases matters. During a save the draft still exists, so saving has to be
  // tested before reordering. Its props hold no press handler, and the spinner replaces the drag
  // handle in each row.
  function rowProps(tracker: TrackerRecord, index: number) {
    if (sync.loading)
      return {
        endAdornment: <Spinner size="small" testID={tID(`tracker-settings-saving-${metricKey(tracker)}`)} />,
        underlayColor: 'transparent',
      };
    // The callback gets a relative step: -1 on the row at index 3 moves it to index 2. The result
    // becomes the new draft, just as after a drag.
    if (reordering) return moveActions((places) => setReordered(move(shown, index, index + places)));
    return openActions(() => onOpenTracker(tracker));
  }

  // The error from this list's own saves wins as soon as it is defined, even when it is false.
  // With || in place of ?? an old error passed by the host would stay on screen after a successful
  // save. The visible word beside the switch is hidden from screen readers, since the switch has
  // its own label that changes with the mode.
  return (
    <View style={styles.manageTrackers}>
      <View style={styles.manageTrackersHeader}>
        <Text variant="semibold" style={styles.manageTrackersTitle} role="heading">
          {t('Your active items')}
        </Text>
        <Text style={styles.manageTrackersReorder} aria-hidden>
          {t('Reorder')}
        </Text>
        <Switch
          value={reordering}
          onValueChange={toggle}
          disabled={loading || Boolean(error) || sync.loading}
          trackColor={{ false: colors.border, true: colors.accent }}
          thumbColor={colors.white}
          {...browserThumb}
          accessibilityLabel={reordering ? t('Save tracker order') : t('Reorder trackers')}
          testID={tID('reorder-trackers-switch')}
        />
      </View>
      {(sync.hasError ?? hasReorderError) && (
        <Text style={styles.manageTrackersError} role="alert" accessibilityLiveRegion="assertive">
          {t('A problem occurred while reordering the items')}
        </Text>
      )}
      {error ? (
        <LoadFailure
          isPart
          message={t('b22f9f10b629d85aef19e294f78a0562', {
            defaultValue: 'There was a problem loading the Veror-Uz Items',
          })}
          onRetry={retry}
        />
      ) : null}
      {loading && (
        <Spinner color={colors.accent} style={styles.manageTrackersLoading} testID={tID('tracker-settings-loading')} />
      )}
      <DragList
        items={shown}
        keyOf={metricKey}
        rowHeight={rowHeight}
        enabled={reordering && !sync.loading}
        onReorder={setReordered}
        renderItem={(tracker, index, isBeingDragged) => (
          <ManageTrackerRow
            {...{ tracker, icons, isBeingDragged }}
            isDraggable={reordering}
            testID={tID(`tracker-settings-row-${metricKey(tracker)}`)}
            {...rowProps(tracker, index)}
          />
        )}
      />
    </View>
  );
}

/** react-native-web's Switch has a separate prop for the active thumb's colour, which React Native's types lack. */
const browserThumb: object = { activeThumbColor: colors.white };

/**
 * The trackers, the order sync and the styles need the contexts that this wrapper provides.
 */
export const ManageTrackersProvider = hosted(ManageTrackersView);

/**
 * The title takes the free width, which pushes the word and the switch to the end of the header.
 */
const defaultStyles = {
  manageTrackers: { flex: 1, backgroundColor: colors.white },
  manageTrackersHeader: {
    minHeight: 60,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  manageTrackersTitle: { flex: 1, fontSize: 17, color: colors.text },
  manageTrackersReorder: { fontSize: 15, color: colors.subText },
  manageTrackersError: { padding: 16, fontSize: 15, color: colors.failure },
  manageTrackersLoading: { marginTop: 40 },
} as const;
