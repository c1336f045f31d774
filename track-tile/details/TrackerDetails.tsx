/*
 * Shows one tracker on one day, where the user can change the day's amount and, if allowed, the
 * target and unit, with the history chart below. The selected date range drives the loading of
 * values, and the sum for this tracker's key becomes the stored amount in DayAmount. Choices of
 * unit and target are held unsaved in useTrackerSettings, which also returns a copy of the tracker
 * in the chosen unit. The amount field and the chart take that copy, so a choice shows at once,
 * while saving waits until the user leaves or DayAmount reports a change.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { tID } from '@/common/brand';
import { useLocalDates } from '@/common/helpers';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { getDayISOString } from '@/core/format';
import { lowerCase } from '@/core/i18n';
import { TrackerHistoryChart } from '../chart/TrackerHistoryChart';
import { hosted } from '../hosted';
import { dayInterval } from '../model/days';
import { metricKey, type TrackerRecord, type TrackerValuesContext } from '../model/types';
import { sumOf } from '../model/units';
import { useTrackTileService } from '../sync/serviceContext';
import { useCurrentTracker } from '../sync/useTrackers';
import { useTrackerValues } from '../sync/useTrackerValues';
import { numberFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text, useFontOverrides } from '../ui/Text';
import { TrackerIcon, type TrackerIcons } from '../ui/TrackerIcon';
import { AmountInput } from './AmountInput';
import { DatePicker } from './DatePicker';
import { DayAmount } from './DayAmount';
import { UnitPicker } from './UnitPicker';
import { useTrackerSettings } from './useTrackerSettings';

type Props = {
  tracker: TrackerRecord;
  valuesContext: TrackerValuesContext;
  /** Whether the user may choose target and unit. */
  canEditUnit?: boolean;
  /**
   * Looked up by metricKey. A tracker without an entry passes undefined as the custom icon.
   */
  icons?: TrackerIcons;
  /**
   * Receives failures from saving the settings and is handed to DayAmount too. A failed load of
   * the values doesn't come here: it shows LoadFailure with a retry in place of the amount.
   */
  onError?: (error: unknown) => void;
};

/**
 * Without canEditUnit the target is read-only and the unit is plain text. With it, a tracker that
 * has a single unit still gets the plain text, as there is nothing to pick.
 */
function TrackerDetailsView({ tracker: opened, valuesContext, canEditUnit = false, icons, onError }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const service = useTrackTileService();
  // The view below uses this record and not the prop, so that settings, amount and chart all work
  // from the same one.
  const tracker = useCurrentTracker(opened);
  // Starts with today's interval. The date picker replaces the whole range, which also changes
  // what useTrackerValues is asked for.
  const [dateRange, setDateRange] = useLocalDates(() => dayInterval(new Date()));
  // DayAmount isn't mounted while there is an error or the values are loading, so no amount can be
  // entered against a stored sum that hasn't arrived. The error is tested first and wins if both
  // are set.
  const { trackerValues, loading, error, retry } = useTrackerValues(valuesContext, dateRange);
  // saveSettings returns without a request if the tracker is installed and nothing has changed.
  // For one without a metricId the unsent choices start as an empty object, so it installs the
  // tracker even if neither unit nor target was touched.
  const { unit, chooseUnit, target, setTarget, shownTracker, saveSettings } = useTrackerSettings(tracker, onError);

  // Must be the key that saveDayAmount reads and reports changes under, or the sum shown here
  // would belong to another metric.
  const key = metricKey(tracker);
  // The day and the unit together form DayAmount's React key. Changing either mounts a new
  // instance, so a number being entered for one day or unit can't carry over to the next.
  const day = dateRange.start;
  // Taps marked as handled reach a control while the keyboard is open. Otherwise the first tap on
  // the unit picker would only close the keyboard.
  return (
    <ScrollView
      style={styles.trackerDetails}
      contentContainerStyle={styles.trackerDetailsContent}
      keyboardShouldPersistTaps="handled"
    >
      <DatePicker {...{ tracker, dateRange, unit, target }} color={colors.accent} onChange={setDateRange} />
      <View style={styles.trackerDetailsIcon}>
        <TrackerIcon icon={tracker.icon} custom={icons?.[key]} color={tracker.color} scale={2.6} />
      </View>
      {error ? (
        <LoadFailure isPart onRetry={retry} />
      ) : loading ? (
        <Spinner color={tracker.color} style={styles.trackerDetailsLoading} />
      ) : (
        <DayAmount
          key={`${getDayISOString(day)} ${unit.unit}`}
          service={service}
          tracker={shownTracker}
          valuesContext={valuesContext}
          day={day}
          stored={sumOf(trackerValues[0]?.[key])}
          // Installs the tracker: the home screen shows no amount of one that isn't installed.
          onChange={saveSettings}
          onError={onError}
        />
      )}
      {tracker.description ? <Text style={styles.trackerDescription}>{tracker.description}</Text> : null}
      <TargetRow target={target} onChange={setTarget} editable={canEditUnit} proposed={unit.target}>
        {canEditUnit && tracker.units.length > 1 ? (
          <UnitPicker value={unit.unit} units={tracker.units} onChange={chooseUnit} />
        ) : (
          <Text style={styles.targetUnit}>{lowerCase(unit.display)}</Text>
        )}
      </TargetRow>
      <TrackerHistoryChart
        metricId={key}
        tracker={shownTracker}
        valuesContext={valuesContext}
        target={target}
        unit={unit.display}
      />
    </ScrollView>
  );
}

type TargetRowProps = {
  target: number;
  onChange: (target: number) => void;
  editable: boolean;
  /** The unit's default target. */
  proposed?: number;
  /** The unit's label or picker. */
  children: ReactNode;
};

/**
 * Keeps no target itself: an edited number goes up through onChange and comes back as the target
 * prop. A unit without a default target gets a formatted 0 as its placeholder.
 */
function TargetRow({ target, onChange, editable, proposed = 0, children }: TargetRowProps) {
  const styles = useStyleOverrides(targetStyles);
  const font = useFontOverrides().semibold;
  return (
    <View style={styles.targetRow}>
      <Text style={styles.targetLabel}>{t('My Target')}</Text>
      <AmountInput
        value={target}
        onChange={onChange}
        commitsInBackground
        editable={editable}
        placeholder={numberFormatters.numberFormat(proposed)}
        accessibilityLabel={t('Target Input')}
        testID={tID('tracker-target-input')}
        style={[font, styles.targetInput, !editable && styles.targetInputFixed]}
      />
      {children}
    </View>
  );
}

/**
 * The view's hooks read the service, styles and fonts from the providers that this wrapper adds,
 * so only the wrapped view is exported.
 */
export const TrackerDetailsProvider = hosted(TrackerDetailsView);

const defaultStyles = {
  trackerDetails: { flex: 1, backgroundColor: colors.white },
  trackerDetailsContent: { padding: 16, paddingBottom: 40 },
  trackerDetailsIcon: { alignItems: 'center', marginTop: 16, marginBottom: 12 },
  trackerDetailsLoading: { height: 104 },
  trackerDescription: { marginBottom: 20, fontSize: 15, lineHeight: 22, color: colors.subText, textAlign: 'center' },
  targetUnit: { fontSize: 17, color: colors.text },
} as const;

/**
 * A read-only field keeps its size and border width and only turns transparent, so the row has the
 * same layout whether or not the target can be edited.
 */
const targetStyles = {
  targetRow: {
    minHeight: 64,
    marginBottom: 24,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 10,
    backgroundColor: colors.panel,
  },
  targetLabel: { flex: 1, fontSize: 17, color: colors.text },
  targetInput: {
    width: 84,
    height: 44,
    // Android adds its own otherwise, and cuts off large letters.
    paddingVertical: 0,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.border,
    backgroundColor: colors.white,
    fontSize: 17,
    color: colors.text,
    textAlign: 'center',
  },
  targetInputFixed: { borderColor: 'transparent', backgroundColor: 'transparent' },
} as const;
