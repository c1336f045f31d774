/*
 * Shows today's pillars side by side on a background, each with its own quick-add button. Trackers
 * and values come from one hook and are passed down to the pillars, which do their own saving
 * unless the host app supplies an override. The exported component is the view wrapped by
 * `hosted`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tID } from '@/common/brand';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { shadow } from '@/common/theme';
import { hosted } from '../hosted';
import { TRACKER_PILLAR_CODE, TRACKER_PILLAR_CODE_SYSTEM } from '../model/constants';
import { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from '../model/types';
import { useTodaysTrackers } from '../sync/useTodaysTrackers';
import { NothingToTrack } from '../tile/NothingToTrack';
import { TileBackground } from '../tile/TileBackground';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import type { TrackerIcons } from '../ui/TrackerIcon';
import { Pillar } from './Pillar';

/**
 * Shared by reading, saving and the details callback, so that all of them work on the pillar
 * family. As a module constant it also keeps the same identity across renders.
 */
const valuesContext: TrackerValuesContext = { system: TRACKER_PILLAR_CODE_SYSTEM, codeBelow: TRACKER_PILLAR_CODE };

type Props = {
  /**
   * Receives the values context too, since the tracker alone doesn't tell which family its values
   * belong to.
   */
  onOpenDetails: (tracker: TrackerRecord, valuesContext: TrackerValuesContext) => void;
  /** Called with today's values instead of saving. */
  onSaveNewValueOverride?: (tracker: TrackerRecord, step: number, values: TrackerValueRecord[]) => void;
  /** Called when a quick add fails. */
  onError?: (error: unknown) => void;
  background?: ReactNode;
  /** By metric id; also "pillars-goal-met-icon" and "pillars-add-data-button-icon". */
  icons?: TrackerIcons;
};

function PillarsTileView({ background = <TileBackground />, ...props }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  return (
    <View style={styles.pillarsTile}>
      <View style={StyleSheet.absoluteFill}>{background}</View>
      <View style={styles.pillarsTileBackgroundContainer}>
        <Pillars {...props} />
      </View>
    </View>
  );
}

/**
 * The order of the checks matters: a failure comes first, then loading, and only then does an
 * empty list mean that there is nothing to track.
 */
function Pillars({ onOpenDetails, onSaveNewValueOverride, onError, icons }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const { pillarTrackers, values, loadingTrackers, loadingValues, retry } = useTodaysTrackers(valuesContext);
  if (retry) return <LoadFailure isPart color={colors.white} onRetry={retry} />;
  // Waits for the trackers only. Values that are still loading are left to the pillars, which can
  // already show their icons and units.
  if (loadingTrackers) {
    return <Spinner color={colors.white} testID={tID('pillars-loading')} style={styles.pillarsTileLoadingIndicator} />;
  }
  if (pillarTrackers.length === 0) return <NothingToTrack />;
  return pillarTrackers.map((tracker) => {
    // A pillar that isn't installed can have values too, because its button still saves them.
    const trackerValues = values[metricKey(tracker)] ?? [];
    // The override stays undefined if the host passes none, because a pillar saves by itself only
    // when it gets no override. Otherwise the wrapper adds the tracker and the values of this
    // render to the step.
    return (
      <Pillar
        key={metricKey(tracker)}
        {...{ tracker, trackerValues, valuesContext, icons, onError }}
        loading={loadingValues}
        onOpenDetails={() => onOpenDetails(tracker, valuesContext)}
        onSaveNewValueOverride={
          onSaveNewValueOverride && ((step) => onSaveNewValueOverride(tracker, step, trackerValues))
        }
      />
    );
  });
}

export const PillarsTileProvider = hosted(PillarsTileView);

const defaultStyles = {
  pillarsTile: {
    borderRadius: 14,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow(2, colors.shadow, 2, 6),
  },
  pillarsTileBackgroundContainer: {
    width: '100%',
    height: 326,
    paddingHorizontal: 8,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
  },
  pillarsTileLoadingIndicator: { alignSelf: 'center' },
} as const;
