import { Pressable, View } from 'react-native';
import { tID } from '@/common/brand';
import { isToday } from '../model/days';
import type { DateInterval } from '../model/types';
import { dateFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { Chevron } from '../ui/Chevron';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

type Props = {
  range: DateInterval;
  /** Called with the days to move by. */
  onChangeRange: (days: number) => void;
  color?: string;
};

export function TrackerHistoryChartPaginator({ range, onChangeRange, color = '#02BFF1' }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const atEnd = isToday(range.end);
  return (
    <View style={styles.chartStepper}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('53ce64deea48bc8554d76f9d22dbbca5', { defaultValue: "Previous week's data" })}
        testID={tID('history-chart-view-previous-week')}
        style={({ pressed }) => [styles.chartStepperButton, pressed && { opacity: 0.5 }]}
        onPress={() => onChangeRange(-7)}
      >
        <Chevron direction="back" color={color} size={20} />
      </Pressable>
      <Text variant="semibold" style={styles.chartStepperTitle} testID={tID('history-chart-active-date-range')}>
        {t('3c96b7bc8ba2a007fd5913aaa0d87ad6', {
          defaultValue: '{{start}} - {{end}}',
          start: dateFormatters.shortMonthNumericDayWithYear(range.start),
          end: dateFormatters.shortMonthNumericDayWithYear(range.end),
        })}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('8c1ecfad31db029ed474399706684492', { defaultValue: "Next week's data" })}
        accessibilityState={{ disabled: atEnd }}
        disabled={atEnd}
        testID={tID('history-chart-view-next-week')}
        style={({ pressed }) => [styles.chartStepperButton, pressed && { opacity: 0.5 }]}
        onPress={() => onChangeRange(7)}
      >
        <Chevron direction="forward" color={atEnd ? '#BDBDBD' : color} size={20} />
      </Pressable>
    </View>
  );
}

const defaultStyles = {
  chartStepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  chartStepperButton: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  chartStepperTitle: { minWidth: 190, fontSize: 14, color: '#262C32', textAlign: 'center' },
} as const;
