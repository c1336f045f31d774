/*
 * A header that shows the first and last date of a range, with buttons to page by a week. It keeps
 * no state: a press reports -7 or 7 days, and the new dates appear once the owner passes a changed
 * range.
 */
import { tID } from '@/common/brand';
import { PagingHeader } from '@/common/headers';
import { isToday } from '../model/days';
import type { DateInterval } from '../model/types';
import { dateFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { useFontOverrides } from '../ui/Text';

type Props = {
  range: DateInterval;
  /** Called with the number of days to move by. */
  onChangeRange: (days: number) => void;
  color?: string;
};

export function TrackerHistoryChartPaginator({ range, onChangeRange, color = colors.accent }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const font = useFontOverrides().semibold;
  // Moving by seven days keeps the length of the range and the weekday it starts on. Going back
  // has no limit here, so the owner must cope with weeks that have no values.
  return (
    <PagingHeader
      title={t('date-range', {
        defaultValue: '{{start}} - {{end}}',
        start: dateFormatters.shortMonthNumericDayWithYear(range.start),
        end: dateFormatters.shortMonthNumericDayWithYear(range.end),
      })}
      titleTestId={tID('history-chart-active-date-range')}
      prevEnabled
      prevButtonLabel={t("Previous week's data")}
      prevButtonTestId={tID('history-chart-view-previous-week')}
      onPrevPress={() => onChangeRange(-7)}
      nextEnabled={!isToday(range.end)}
      nextButtonLabel={t("Next week's data")}
      nextButtonTestId={tID('history-chart-view-next-week')}
      onNextPress={() => onChangeRange(7)}
      color={color}
      disabledColor={colors.faded}
      style={styles.chartStepper}
      titleStyle={[font, styles.chartStepperTitle]}
    />
  );
}

/**
 * The minimum width keeps the buttons in place while paging between titles of different lengths,
 * as long as they are narrower than 190.
 */
const defaultStyles = {
  chartStepper: { justifyContent: 'center', gap: 14 },
  chartStepperTitle: { minWidth: 190, color: colors.text },
} as const;
