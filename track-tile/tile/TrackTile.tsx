/*
 * Lays out the tile: a background, a header with the title and the settings button, and the row of
 * today's trackers. `TrackTileView` draws the frame and hands the host's callbacks the values
 * context, while `TodaysTrackers` loads the data and chooses between the failure and the row. The
 * view is exported only through `hosted`, under the name `TrackTileProvider`.
 */
import Settings from 'lucide-react-native/icons/settings';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { LoadFailure } from '@/common/states';
import { shadow } from '@/common/theme';
import { hosted } from '../hosted';
import { TRACKER_CODE, TRACKER_CODE_SYSTEM } from '../model/constants';
import type { TrackerRecord, TrackerValuesContext } from '../model/types';
import { useTodaysTrackers } from '../sync/useTodaysTrackers';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useFlattenedStyles, useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import type { TrackerIcons } from '../ui/TrackerIcon';
import { TileBackground } from './TileBackground';
import { TrackerRow } from './TrackerRow';

/**
 * One object for the module, so that the hook gets the same reference on every render and the
 * callbacks receive the very context that the row was loaded with.
 */
const valuesContext: TrackerValuesContext = { system: TRACKER_CODE_SYSTEM, codeBelow: TRACKER_CODE };

type Props = {
  title?: string;
  hideSettingsButton?: boolean;
  /**
   * Replaces the gradient. `null` leaves the tile's plain background colour, because the default
   * stands in for `undefined` only.
   */
  background?: ReactNode;
  /** Icons that replace the built-in ones, by metric id. */
  icons?: TrackerIcons;
  onOpenSettings: (valuesContext: TrackerValuesContext) => void;
  onOpenTracker: (tracker: TrackerRecord, valuesContext: TrackerValuesContext) => void;
};

function TrackTileView({
  title = '',
  hideSettingsButton = false,
  background = <TileBackground />,
  icons,
  onOpenSettings,
  onOpenTracker,
}: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // The icon takes its size and colour as props rather than as a style, so these have to be read
  // from a flattened style.
  const flat = useFlattenedStyles(styles, ['trackTileSettingsButton']);
  // The background comes first, to lie behind the rest. It is clipped to the rounded corners in a
  // container of its own, since `overflow: 'hidden'` on the tile itself would cut off its shadow
  // on iOS.
  return (
    <View style={styles.trackTile}>
      <View style={[StyleSheet.absoluteFill, styles.trackTileBackgroundContainer]}>{background}</View>
      <View style={styles.trackTileHeader}>
        <Text variant="bold" style={styles.trackTileHeaderTitle} numberOfLines={1} role="heading">
          {title}
        </Text>
        {!hideSettingsButton && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={t('Open Tracker Settings')}
            testID={tID('open-tracker-settings-button')}
            hitSlop={10}
            style={settingsPlace}
            onPress={() => onOpenSettings(valuesContext)}
          >
            <Settings
              size={Number(flat.trackTileSettingsButton.height)}
              color={String(flat.trackTileSettingsButton.color)}
              strokeWidth={1.5}
            />
          </Touchable>
        )}
      </View>
      <TodaysTrackers icons={icons} onOpenTracker={(tracker) => onOpenTracker(tracker, valuesContext)} />
    </View>
  );
}

/**
 * The loading hook lives here and not in the tile, so that new data redraws the row without the
 * header.
 */
function TodaysTrackers(props: { icons?: TrackerIcons; onOpenTracker: (tracker: TrackerRecord) => void }) {
  const { trackers, values, loadingTrackers, loadingValues, retry } = useTodaysTrackers(valuesContext);
  // A failure goes before the loading state, so the way to retry shows even while either loading
  // flag is set.
  if (retry) return <LoadFailure isPart color={colors.white} onRetry={retry} />;
  return <TrackerRow {...props} {...{ trackers, values }} loading={loadingTrackers || loadingValues} />;
}

export const TrackTileProvider = hosted(TrackTileView);

/**
 * Absolute, so that the title stays centred with or without the button. The button takes 14 + 24 =
 * 38 points at the end, within the header's padding of 48. `end` moves it to the left in
 * right-to-left layouts.
 */
const settingsPlace = { position: 'absolute', end: 14 } as const;

const defaultStyles = {
  trackTile: {
    borderRadius: 14,
    backgroundColor: colors.white,
    ...shadow(2, colors.shadow, 2, 6),
  },
  trackTileBackgroundContainer: { borderRadius: 14, overflow: 'hidden' },
  trackTileHeader: {
    height: 40,
    marginTop: 2,
    marginBottom: 10,
    paddingHorizontal: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  trackTileHeaderTitle: { fontSize: 17, color: colors.white },
  trackTileSettingsButton: { width: 24, height: 24, color: colors.accent },
} as const;
