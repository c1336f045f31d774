/*
 * Draws the row of weekdays below a week's graph and shares its height and label style with the
 * bar graph. The weekday names are formatted once, when the module loads, and both layouts read
 * them from there. For fasts the short names are placed by percentage on a numeric scale; for
 * other pillars the narrow names share the width in equal columns.
 */
import { addDays } from 'date-fns/addDays';
import { startOfWeek } from 'date-fns/startOfWeek';
import { StyleSheet, Text, View } from 'react-native';
import { AppColors, fontWeights } from '@/common/theme';
import { dateFormatters } from '@/core/format';
import { upperCase } from '@/core/i18n';
import { PillarTypes } from '@/graphql/coding';

/**
 * Which week this is doesn't matter, since only weekday names are taken from it. Adding 1 to 7
 * days to a Sunday gives Monday to Sunday.
 */
const sunday = startOfWeek(new Date(), { weekStartsOn: 0 });
const daysOfWeek = (format: (date: Date) => string) =>
  [1, 2, 3, 4, 5, 6, 7].map((day) => upperCase(format(addDays(sunday, day))));

// Monday first.
export const axisDaysOfWeekNarrow = daysOfWeek(dateFormatters.narrowWeekday);
export const axisDaysOfWeekShort = daysOfWeek(dateFormatters.shortWeekday);

/**
 * Also the line height of the labels and the room that the bar graph keeps above a full bar, so a
 * change here moves all three.
 */
export const axisHeight = 20;
export const axisLabel = { ...fontWeights.semibold, fontSize: 9, lineHeight: axisHeight, color: AppColors.text.dark };

// A graph of fasts has its own horizontal scale, on which Monday is 1 and Sunday is 7.
const fastingInset = 40;
/**
 * The ends of the scale in days. Monday is at (1 - 0.85) / 6.4, about 2.3%, and Sunday at (7 -
 * 0.85) / 6.4, about 96.1%.
 */
const [first, last] = [0.85, 7.25];
const fastingPosition = (index: number) => `${((index + 1 - first) / (last - first)) * 100}%` as const;

/** The weekdays below a graph of a week. */
export const PillarHistoryAxis = ({ pillarType }: { pillarType: PillarTypes }) =>
  pillarType === PillarTypes.Fasting ? (
    <View style={[styles.axis, { paddingStart: fastingInset }]}>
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

/**
 * Half of it is the negative margin of a placed label, which centres the text on its position
 * instead of starting it there.
 */
const labelWidth = 40;

const styles = StyleSheet.create({
  axis: { height: axisHeight, backgroundColor: AppColors.white },
  days: { flex: 1, flexDirection: 'row' },
  label: { ...axisLabel, textAlign: 'center' },
  column: { flex: 1 },
  placed: { position: 'absolute', width: labelWidth, marginStart: -labelWidth / 2 },
});
