/*
 * Renders one tracker as a column that fills towards its goal, with the day's amount below it and
 * a button that adds one step. The values passed in are summed in the stored unit and converted
 * once for display; while a save is running, the amount held by the save state is shown instead. A
 * tap takes the reverse path: the step is capped, converted to the stored unit and handed to the
 * day editor.
 */
import { View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { useToday } from '@/common/helpers';
import { largestAmountOf } from '../model/dayChanges';
import { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from '../model/types';
import { convertToPreferredUnit, convertToStoreUnit, getPreferredUnitType, sumOf } from '../model/units';
import { dayEditorOf } from '../sync/dayEditor';
import { useTrackTileService } from '../sync/serviceContext';
import { useSaveState } from '../sync/useSaveState';
import { describeAmount } from '../texts/describeAmount';
import { numberFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { unitDisplay } from '../texts/unitDisplay';
import { useFlattenedStyles, useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { TrackerIcon, type TrackerIcons } from '../ui/TrackerIcon';
import { PillarColumn } from './PillarColumn';

type Props = {
  tracker: TrackerRecord;
  /** Today's values. */
  trackerValues: TrackerValueRecord[];
  /**
   * While true, a dash replaces the amount and the button is disabled, so nobody adds to a total
   * that isn't known yet.
   */
  loading: boolean;
  valuesContext: TrackerValuesContext;
  icons?: TrackerIcons;
  onOpenDetails: () => void;
  /** Called instead of saving. */
  onSaveNewValueOverride?: (step: number) => void;
  onError?: (error: unknown) => void;
};

export function Pillar({
  tracker,
  trackerValues,
  loading,
  valuesContext,
  icons,
  onOpenDetails,
  onSaveNewValueOverride,
  onError,
}: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const flat = useFlattenedStyles(styles, ['pillarIconGoalMet', 'pillarIconGoalNotMet']);
  const service = useTrackTileService();
  const state = useSaveState({ service, tracker, valuesContext, day: useToday() });
  const stored = sumOf(trackerValues);
  // After a failure the column falls back to what is stored.
  const value = convertToPreferredUnit(state.kind === 'saving' ? state.amount : stored, tracker);
  const unit = getPreferredUnitType(tracker);
  // In the preferred unit, like `value`. A target of 0 is kept, since ?? skips only null and
  // undefined; a goal of 0 counts as met even without values, and the column is then full.
  const goal = tracker.target ?? unit.target ?? 0;
  const step = unit.increment ?? 1;
  // Compares the rounded amount that is on screen: 1790 seconds show as 30 minutes and so meet a
  // goal of 30.
  const goalMet = value >= goal;
  const key = metricKey(tracker);
  const iconColor = (goalMet ? flat.pillarIconGoalMet : flat.pillarIconGoalNotMet).color;
  const color = { color: tracker.color };

  function add() {
    // The override gets the plain step in the preferred unit, neither capped nor converted.
    if (onSaveNewValueOverride) return onSaveNewValueOverride(step);
    // Don't use the rendered day, which briefly lags behind at midnight.
    const day = new Date();
    // Step, limit and shown value are compared in the preferred unit, and only the result is
    // converted. A step of 10 minutes becomes 600 seconds; with room for just 4 more minutes, it
    // becomes 240.
    const amount = convertToStoreUnit(Math.min(step, largestAmountOf(tracker, day) - value), tracker);
    // Once the day is full, the remaining room is 0 or less. Without this check a tap could lower
    // the total.
    if (amount <= 0) return;
    // Passes the amount to add instead of a new total, so two quick taps of 10 minutes each
    // contribute 600 seconds without knowing each other's result.
    dayEditorOf({ service, tracker, valuesContext, day }).changeAmount({ kind: 'difference', amount }, onError);
  }

  return (
    <View style={styles.pillarViewWrapper}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={describeAmount(tracker, value)}
        testID={tID(`pillar-tracker-${key}`)}
        style={styles.pillarView}
        onPress={onOpenDetails}
      >
        <TrackerIcon
          icon={tracker.icon}
          custom={icons?.[key]}
          color={iconColor === 'currentColor' ? tracker.color : String(iconColor)}
          scale={1.4}
        />
        <PillarColumn
          metricKey={key}
          color={tracker.color}
          share={goal > 0 ? Math.min(1, value / goal) : 1}
          {...{ goalMet, loading, icons }}
        />
      </Touchable>
      <Text variant="bold" style={[styles.pillarValue, color]} testID={tID(`pillar-value-${key}`)}>
        {loading ? '–' : numberFormatters.numberFormat(value)}
      </Text>
      <Text variant="bold" style={[styles.pillarUnit, color]} numberOfLines={1}>
        {unit.display}
      </Text>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('Add {{amount}} to {{name}}', {
          amount: unitDisplay({ tracker, unit, value: step }),
          name: tracker.name,
        })}
        disabled={loading}
        testID={tID(`pillar-increment-${key}`)}
        style={styles.pillarIncrement}
        onPress={add}
      >
        <TrackerIcon
          icon="plus-circle"
          custom={icons?.['pillars-add-data-button-icon']}
          color={tracker.color}
          scale={1.3}
        />
      </Touchable>
    </View>
  );
}

const defaultStyles = {
  pillarViewWrapper: { width: 70, flexShrink: 1, paddingTop: 16, paddingBottom: 6, alignItems: 'center' },
  pillarView: { flex: 1, alignItems: 'center', gap: 10 },
  pillarIconGoalMet: { color: 'currentColor' },
  pillarIconGoalNotMet: { color: 'white' },
  pillarValue: { marginTop: 8, fontSize: 18 },
  pillarUnit: { fontSize: 12 },
  pillarIncrement: { width: 48, height: 46, alignItems: 'center', justifyContent: 'center' },
} as const;
