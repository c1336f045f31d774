/*
 * Draws one tracker of the row: the progress ring with the icon and the day's amount inside, then
 * the name and the unit. Whether the record has a metric id decides between two looks. An
 * installed tracker shows its amount and unit; the other kind is dimmed, has a larger icon and
 * invites the user to track it. The component holds no state and gets the amount already added up.
 */
import { StyleSheet, View } from 'react-native';
import { tID } from '@/common/brand';
import { lowerCase } from '@/core/i18n';
import { metricKey, type TrackerRecord } from '../model/types';
import { getPreferredUnitType } from '../model/units';
import { numberFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useFlattenedStyles, useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { INDICATOR_HEIGHT, TrackerIcon, type TrackerIcons } from '../ui/TrackerIcon';
import { RadialProgress } from './RadialProgress';

/**
 * The record's fields are passed as separate props, and `Tracker` gathers them into one object
 * again for the helpers that need a record.
 */
interface Props extends TrackerRecord {
  /** The day's amount in the preferred unit. */
  value: number;
  icons?: TrackerIcons;
}

export function Tracker({ value, icons, ...tracker }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // These styles end up in props and arithmetic, which need plain values. The others go to `style`
  // as they are.
  const flat = useFlattenedStyles(styles, [
    'trackerIconColor',
    'trackerIconDisabled',
    'trackerIconInstalledHeight',
    'trackerIconInstalledUninstalledHeight',
  ]);
  const key = metricKey(tracker);
  // A tracker that hasn't been installed has no metric id.
  const installed = tracker.metricId !== undefined;
  // The icon's height becomes a scale: 20 / 20 = 1 beside an amount, and 25 / 20 = 1.25 where the
  // icon has the ring to itself.
  const iconHeight = installed ? flat.trackerIconInstalledHeight : flat.trackerIconInstalledUninstalledHeight;
  const unit = lowerCase(getPreferredUnitType(tracker).display);
  // The length of this text, separators included, picks the font size below. "1,234" has five
  // characters and keeps the normal size; "12,345" has six and gets the smaller one, to fit into
  // 52 points.
  const amount = numberFormatters.numberFormat(value);
  return (
    <View style={styles.tracker}>
      <View style={styles.trackerProgressContainer}>
        <View style={[StyleSheet.absoluteFill, styles.trackerProgressBarContainer]}>
          <RadialProgress
            target={tracker.target ?? 0}
            value={value}
            color={tracker.color}
            radius={31}
            disabled={!installed}
          />
        </View>
        <TrackerIcon
          icon={tracker.icon}
          custom={icons?.[key]}
          color={String(flat.trackerIconColor.color ?? tracker.color)}
          scale={Number(iconHeight.height) / INDICATOR_HEIGHT}
          style={!installed && { opacity: Number(flat.trackerIconDisabled.opacity) }}
        />
        {installed && (
          <Text
            variant="bold"
            style={[styles.trackerCurrentValue, amount.length > 5 && styles.trackerCurrentValueLong]}
            numberOfLines={1}
            testID={tID(`tracker-value-${key}`)}
          >
            {amount}
          </Text>
        )}
      </View>
      <Text
        variant="bold"
        style={[styles.trackerName, !installed && styles.trackerNameDisabled]}
        numberOfLines={1}
        testID={tID(`tracker-name-${key}`)}
      >
        {tracker.name}
      </Text>
      <Text style={styles.trackerUnit} numberOfLines={1} testID={tID(`tracker-unit-${key}`)}>
        {installed ? t('({{unit}})', { unit }) : t('Track It!')}
      </Text>
    </View>
  );
}

/**
 * `TrackerRow` divides the screen's width by this to know how many trackers can be in sight at
 * first. It has to remain the real minimum width: if trackers could be narrower, the first render
 * would leave a gap.
 */
export const smallestWidth = 78;

/**
 * The container of 70 points just holds the ring, which is 2 * 31 + 7 = 69 points wide.
 * `trackerIconColor` is empty so that the tracker's own colour applies unless a host overrides it.
 */
const defaultStyles = {
  tracker: { minWidth: smallestWidth, maxWidth: 136, paddingHorizontal: 4, alignItems: 'center' },
  trackerProgressContainer: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center' },
  trackerProgressBarContainer: { alignItems: 'center', justifyContent: 'center' },
  trackerName: { marginTop: 8, fontSize: 13, color: colors.white },
  trackerNameDisabled: { color: colors.label },
  trackerUnit: { marginTop: 2, fontSize: 12, color: colors.label },
  trackerCurrentValue: { marginTop: 1, maxWidth: 52, fontSize: 14, color: colors.white, textAlign: 'center' },
  trackerCurrentValueLong: { fontSize: 11 },
  trackerIconDisabled: { opacity: 0.5 },
  trackerIconColor: {},
  trackerIconInstalledHeight: { height: 20 },
  trackerIconInstalledUninstalledHeight: { height: 25 },
} as const;
