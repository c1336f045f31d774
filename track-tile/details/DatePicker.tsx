/*
 * A header for moving a one-day range back or forward by a day. Its title names the tracker's unit
 * when the day is today, and otherwise gives the weekday and date. The range belongs to the owner,
 * which receives each move through onChange.
 */
import { PagingHeader } from '@/common/headers';
import { isToday, moveDays } from '../model/days';
import type { DateInterval, TrackerRecord, TrackerUnitType } from '../model/types';
import { dateFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { unitDisplay } from '../texts/unitDisplay';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { useFontOverrides } from '../ui/Text';

type Props = {
  tracker: TrackerRecord;
  /** One day. */
  dateRange: DateInterval;
  unit: TrackerUnitType;
  /**
   * Used only in today's title, where the unit's text is chosen for this amount.
   */
  target: number;
  color: string;
  /**
   * Gets a function instead of a finished range, so the owner can apply it to its newest range.
   * Two quick presses can then move two days, even if nothing was rendered between them.
   */
  onChange: (move: (range: DateInterval) => DateInterval) => void;
};

export function DatePicker({ tracker, dateRange, unit, target, color, onChange }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const font = useFontOverrides().semibold;
  // Decides both the title and whether the next button works, so this header doesn't lead past
  // today.
  const today = isToday(dateRange.start);
  return (
    <PagingHeader
      title={
        today
          ? t('todays-units', {
              defaultValue: "Today's {{unit}}",
              unit: unitDisplay({ tracker, unit, value: target, skipInterpolation: true }),
            })
          : dateFormatters.longWeekdayAndDay(dateRange.start)
      }
      prevEnabled
      prevButtonLabel={t('go-to-previous-day', { defaultValue: 'Go to previous day' })}
      onPrevPress={() => onChange((range) => moveDays(range, -1))}
      nextEnabled={!today}
      nextButtonLabel={t('go-to-next-day', { defaultValue: 'Go to next day' })}
      onNextPress={() => onChange((range) => moveDays(range, 1))}
      color={color}
      style={styles.datePicker}
      titleStyle={[font, styles.datePickerTitle]}
    />
  );
}

const defaultStyles = {
  datePicker: { paddingHorizontal: 13 },
  datePickerTitle: { fontSize: 18, color: colors.text },
} as const;
