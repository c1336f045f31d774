import { addDays } from 'date-fns/addDays';
import { startOfWeek } from 'date-fns/startOfWeek';
import { StyleSheet, Text, View } from 'react-native';
import { AppColors } from '@/common/theme';
import { dateFormatters } from '@/core/format';
import { PillarTypes } from '@/graphql/coding';
import { pillarHistoryChartTheme as theme } from './pillarHistoryChartTheme';

const sunday = startOfWeek(new Date(), { weekStartsOn: 0 });
const daysOfWeek = (format: (date: Date) => string) =>
  [1, 2, 3, 4, 5, 6, 7].map((day) => format(addDays(sunday, day)).toLocaleUpperCase());

// Monday first.
export const axisDaysOfWeekNarrow = daysOfWeek(dateFormatters.narrowWeekday);
export const axisDaysOfWeekShort = daysOfWeek(dateFormatters.shortWeekday);

const { inset, xDomain } = theme.fasting;
const [first, last] = xDomain;
const fastingPosition = (index: number) => `${((index + 1 - first) / (last - first)) * 100}%` as const;

/** The weekdays below a graph of a week. */
export const PillarHistoryAxis = ({ pillarType }: { pillarType: PillarTypes }) =>
  pillarType === PillarTypes.Fasting ? (
    <View style={[styles.axis, { paddingStart: inset }]}>
      <View style={styles.days}>
        {axisDaysOfWeekShort.map((day, index) => (
          <Text key={index} style={[styles.label, styles.placed, { start: fastingPosition(index) }]}>
            {day}
          </Text>
        ))}
      </View>
    </View>
  ) : (
    <View style={styles.axis}>
      <View style={styles.days}>
        {axisDaysOfWeekNarrow.map((day, index) => (
          <Text key={index} style={[styles.label, styles.column]}>
            {day}
          </Text>
        ))}
      </View>
    </View>
  );

const labelWidth = 40;

const styles = StyleSheet.create({
  axis: { height: theme.axis.height, backgroundColor: AppColors.white },
  days: { flex: 1, flexDirection: 'row' },
  label: { ...theme.axis.label, textAlign: 'center' },
  column: { flex: 1 },
  placed: { position: 'absolute', width: labelWidth, marginStart: -labelWidth / 2 },
});
