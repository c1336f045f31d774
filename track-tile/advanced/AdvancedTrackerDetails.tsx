import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useLocalDates } from '@/common/helpers';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { TrackerHistoryChart } from '../chart/TrackerHistoryChart';
import { DatePicker } from '../details/DatePicker';
import { hosted } from '../hosted';
import { dayInterval } from '../model/days';
import { extractKind, extractMetricCoding } from '../model/fhirResources';
import { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from '../model/types';
import { convertToPreferredUnit, dayTotal, getPreferredUnitType } from '../model/units';
import { useTrackTileService } from '../sync/serviceContext';
import { useCurrentTracker } from '../sync/useTrackers';
import { useTrackerValues } from '../sync/useTrackerValues';
import { t } from '../texts/i18n';
import { unitDisplay } from '../texts/unitDisplay';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { AddValues } from './AddValues';
import { imageForCode, type KindIcons } from './codeImage';
import { TrackerValueRow } from './TrackerValueRow';
import { useOntology } from './useOntology';
import { ValueOfTarget } from './ValueOfTarget';

type Props = {
  tracker: TrackerRecord;
  valuesContext: TrackerValuesContext;
  /** How many days before today can still be edited. */
  editsDisabledAfterNumberOfDays?: number;
  icons?: KindIcons;
  onEditValue: (value: TrackerValueRecord) => void;
  /** Called when a quick add fails. */
  onError?: (error: unknown) => void;
  /** Rendered above the weekly metrics. */
  children?: ReactNode;
};

function AdvancedTrackerDetailsView({
  tracker: opened,
  valuesContext,
  editsDisabledAfterNumberOfDays = 7,
  icons,
  onEditValue,
  onError,
  children,
}: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const service = useTrackTileService();
  const tracker = useCurrentTracker(opened);
  const [dateRange, setDateRange] = useLocalDates(() => dayInterval(new Date()));
  const { trackerValues, loading, error, retry } = useTrackerValues(valuesContext, dateRange);
  const ontology = useOntology(tracker);
  const nodes = ontology.kind === 'ready' ? ontology.value.nodes : [];
  const key = metricKey(tracker);
  const day = dateRange.start;

  const values = trackerValues[0]?.[key] ?? [];
  const unit = getPreferredUnitType(tracker);
  const target = tracker.target ?? unit.target ?? 0;
  const { color } = tracker;
  const disabled = day < subDays(startOfDay(new Date()), editsDisabledAfterNumberOfDays);

  return (
    <ScrollView style={styles.advancedDetails} contentContainerStyle={styles.advancedDetailsContent}>
      <View style={styles.advancedSection}>
        <DatePicker {...{ tracker, dateRange, unit, target, color }} onChange={setDateRange} />
        {error ? (
          <LoadFailure isPart onRetry={retry} />
        ) : (
          <View style={styles.advancedTotal}>
            {loading ? (
              <Spinner color={color} />
            ) : (
              <ValueOfTarget value={dayTotal(values, tracker)} {...{ target, color }} />
            )}
          </View>
        )}
        {disabled && (
          <Text style={styles.advancedNotice}>
            {t('edits-not-allowed', { defaultValue: 'Unable to adjust data this far in the past.' })}
          </Text>
        )}
      </View>
      <AddValues {...{ service, tracker, valuesContext, day, ontology, disabled, icons, onError }} />
      <View style={styles.advancedSection}>
        {values.map((value, index) => {
          const kind = extractKind(value.code.coding);
          return (
            <TrackerValueRow
              key={value.id}
              title={kind?.display ?? tracker.name}
              subTitle={unitDisplay({ tracker, unit, value: convertToPreferredUnit(value.value, tracker) })}
              image={imageForCode(kind ?? extractMetricCoding(value.code.coding), nodes, icons)}
              color={color}
              hasBorderTop={index === 0}
              onPress={() => onEditValue(value)}
            />
          );
        })}
      </View>
      <View style={styles.advancedSection}>
        <Text variant="semibold" style={styles.advancedOverline}>
          {t('science-of-prefix', { defaultValue: 'The science of' })}
        </Text>
        <Text variant="bold" style={styles.advancedHeading}>
          {tracker.name}
        </Text>
        <Text style={styles.advancedDescription}>{tracker.description}</Text>
      </View>
      {children}
      <View style={styles.advancedSection}>
        <Text variant="semibold" style={styles.advancedOverline}>
          {t('weekly-metrics-prefix', { defaultValue: 'Weekly Metrics' })}
        </Text>
        <Text variant="bold" style={styles.advancedHeading}>
          {t('total-daily-units', {
            defaultValue: 'Total Daily {{unit}}',
            unit: unitDisplay({ tracker, unit, value: target, skipInterpolation: true }),
          })}
        </Text>
        <TrackerHistoryChart
          {...{ tracker, valuesContext, target, color }}
          metricId={key}
          unit={unit.display}
          variant="flat"
          dateRangeType="calendarWeek"
          stepperPosition="bottom"
        />
      </View>
    </ScrollView>
  );
}

export const AdvancedTrackerDetailsProvider = hosted(AdvancedTrackerDetailsView);

const defaultStyles = {
  advancedDetails: { flex: 1, backgroundColor: colors.white },
  advancedDetailsContent: { paddingTop: 16, paddingBottom: 40 },
  advancedSection: { paddingHorizontal: 16 },
  advancedTotal: { minHeight: 80, justifyContent: 'center' },
  advancedNotice: { fontSize: 15, color: colors.subText, textAlign: 'center' },
  advancedOverline: { marginTop: 32, fontSize: 12, color: colors.subText, textTransform: 'uppercase' },
  advancedHeading: { marginTop: 4, marginBottom: 8, fontSize: 22, color: colors.text },
  advancedDescription: { fontSize: 15, lineHeight: 22, color: colors.subText },
} as const;
