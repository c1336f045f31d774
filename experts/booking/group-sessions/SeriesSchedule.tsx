/*
 * Lists the parts of a series as numbered rows, each with its day and its time range. The rows
 * keep the order of the list passed in.
 */
import { addMinutes } from 'date-fns/addMinutes';
import { Text, View } from 'react-native';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import type { SeriesPart } from './groupSession';

/**
 * Exported so that GroupCallDetails can merge them into its own test ids.
 */
export const seriesTestIds = {
  seriesPart: 'group-call-series-part',
  seriesPartDate: 'group-call-series-part-date',
  seriesPartTime: 'group-call-series-part-time',
};

export function SeriesSchedule({ parts }: { parts: readonly SeriesPart[] }) {
  const { t, formatDate } = useTranslation();
  const styles = useStyles();
  // The end time is the start plus the duration: 10:00 with 45 minutes ends at 10:45, and a
  // missing duration makes both times equal. The time zone is printed after the end time alone, as
  // it holds for both. A part without a date keeps its numbered row but shows no times, so the
  // numbering has no gaps.
  return (
    <View>
      <Text role="heading" aria-level={3} style={styles.heading}>
        {t('schedule', { defaultValue: 'Schedule' })}:
      </Text>
      {parts.map(({ id, date, intendedDuration }, index) => (
        <View key={id} testID={seriesTestIds.seriesPart} style={styles.part}>
          <View style={styles.number}>
            <Text style={styles.text}>
              {t('session', { defaultValue: 'Session' })} {index + 1}:
            </Text>
          </View>
          {date && (
            <View style={styles.time}>
              <Text testID={seriesTestIds.seriesPartDate} style={styles.text}>
                {formatDate(date, 'P')}
              </Text>
              <Text testID={seriesTestIds.seriesPartTime} style={styles.text}>
                {t('timeRange', {
                  defaultValue: '{{startDate}} - {{endDate}}',
                  startDate: formatDate(date, 'p'),
                  endDate: formatDate(addMinutes(date, intendedDuration ?? 0), 'p z'),
                })}
              </Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The widths are split 2 to 3 with the numbers aligned to the right, so that the labels and the
 * times meet at the same point in each dated row.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  heading: { ...typography.body2, ...typography.fontWeightBold, color: palette.black.main, textAlign: 'center' },
  part: { flexDirection: 'row', justifyContent: 'center', gap: spacing(1), marginTop: spacing(1) },
  number: { flex: 2, alignItems: 'flex-end' },
  time: { flex: 3 },
  text: { ...typography.body2, color: palette.black.main },
}));
