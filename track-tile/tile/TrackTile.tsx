import Settings from 'lucide-react-native/icons/settings';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { tID } from '@/common/brand';
import { TRACKER_CODE, TRACKER_CODE_SYSTEM } from '../model/constants';
import type { TrackerRecord, TrackerValuesContext } from '../model/types';
import { useTodaysTrackers } from '../sync/useTodaysTrackers';
import { t } from '../texts/i18n';
import { hosted } from '../ui/hosted';
import { LoadFailure } from '../ui/LoadFailure';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import type { TrackerIcons } from '../ui/TrackerIcon';
import { TileBackground } from './TileBackground';
import { TrackerRow } from './TrackerRow';

const valuesContext: TrackerValuesContext = { system: TRACKER_CODE_SYSTEM, codeBelow: TRACKER_CODE };

type Props = {
  title?: string;
  hideSettingsButton?: boolean;
  background?: ReactNode;
  /** Drawings by metric id that replace the built-in ones. */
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
  return (
    <View style={styles.trackTile}>
      <View style={[StyleSheet.absoluteFill, styles.trackTileBackgroundContainer]}>{background}</View>
      <View style={styles.trackTileHeader}>
        <Text variant="bold" style={styles.trackTileHeaderTitle} numberOfLines={1} accessibilityRole="header">
          {title}
        </Text>
        {!hideSettingsButton && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('7689c1616ae8ea9ffab9568de1ac3d62', { defaultValue: 'Open Tracker Settings' })}
            testID={tID('open-tracker-settings-button')}
            style={({ pressed }) => [touchArea, pressed && { opacity: 0.5 }]}
            onPress={() => onOpenSettings(valuesContext)}
          >
            <Settings
              size={Number(styles.trackTileSettingsButton.height)}
              color={String(styles.trackTileSettingsButton.color)}
              strokeWidth={1.5}
            />
          </Pressable>
        )}
      </View>
      <TodaysTrackers icons={icons} onOpenTracker={(tracker) => onOpenTracker(tracker, valuesContext)} />
    </View>
  );
}

function TodaysTrackers(props: { icons?: TrackerIcons; onOpenTracker: (tracker: TrackerRecord) => void }) {
  const { trackers, values, loadingTrackers, loadingValues, retry } = useTodaysTrackers(valuesContext);
  if (retry) return <LoadFailure color="#FFFFFF" onRetry={retry} />;
  return <TrackerRow {...props} {...{ trackers, values }} loading={loadingTrackers || loadingValues} />;
}

export const TrackTileProvider = hosted(TrackTileView);

/** The button is 24 points high; hands reach it 10 points further out. */
const touchArea = { position: 'absolute', end: 4, padding: 10 } as const;

const defaultStyles = {
  trackTile: {
    borderRadius: 14,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.15)',
  },
  trackTileBackgroundContainer: { borderRadius: 14, overflow: 'hidden' },
  trackTileHeader: {
    height: 44,
    marginBottom: 8,
    paddingHorizontal: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  trackTileHeaderTitle: { fontSize: 17, color: '#FFFFFF' },
  trackTileSettingsButton: { width: 24, height: 24, color: '#02BFF1' },
} as const;
