import { addDays } from 'date-fns/addDays';
import { StyleSheet, View } from 'react-native';
import { DailyItemsHeader } from '@/common/headers';
import { useNumberFormatter } from '@/common/helpers';
import { fractionSeparator } from '@/common/inputs';
import { AppColors, H2, H4, ZQSpacing } from '@/common/theme';

type Props = {
  day: Date;
  onChangeDay: (day: Date) => void;
  /** A translated word, such as "Minutes". */
  trackingUnit: string;
  total: number;
  target: number;
  /** Whether all entries of the day are loaded. */
  isLoaded: boolean;
};

/** The day with its total, and the way to the days before and after it. */
export function DayHeader({ day, onChangeDay, trackingUnit, total, target, isLoaded }: Props) {
  const formatter = useNumberFormatter();
  return (
    <>
      <DailyItemsHeader
        currentDate={day}
        trackingUnit={trackingUnit}
        onPrevPress={() => onChangeDay(addDays(day, -1))}
        onNextPress={() => onChangeDay(addDays(day, 1))}
      />
      <View testID="day-total" style={styles.ratio}>
        <H2>{total > 0 || isLoaded ? formatter.format(total) : '–'}</H2>
        {/* Not one text with the numbers: without letters, it would run from left to right in every language. */}
        <H4 style={styles.target}>{fractionSeparator()}</H4>
        <H4 style={styles.target}>{formatter.format(target)}</H4>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  ratio: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: ZQSpacing.xs,
    marginVertical: ZQSpacing.s,
  },
  target: { color: AppColors.subtitleGray },
});
