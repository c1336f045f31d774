import { Pressable, View } from 'react-native';
import { isToday, moveDays } from '../model/days';
import type { DateInterval, TrackerUnitType } from '../model/types';
import { dateFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { unitDisplay } from '../texts/unitDisplay';
import { Chevron } from '../ui/Chevron';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

type Props = {
  /** One day. */
  dateRange: DateInterval;
  unit: TrackerUnitType;
  target: number;
  color: string;
  onChange: (move: (range: DateInterval) => DateInterval) => void;
};

export function DatePicker({ dateRange, unit, target, color, onChange }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const today = isToday(dateRange.start);
  return (
    <View style={styles.datePicker}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('ca1265f0004ee4ba6b083ae2b8f41a1c', { defaultValue: 'Go to previous day' })}
        style={({ pressed }) => [styles.datePickerButton, pressed && { opacity: 0.5 }]}
        onPress={() => onChange((range) => moveDays(range, -1))}
      >
        <Chevron direction="back" color={color} />
      </Pressable>
      <Text
        variant="semibold"
        style={styles.datePickerTitle}
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
      >
        {today
          ? t('657b5742fef5418cb998e4aefc3c7b8d', {
              defaultValue: "Today's {{unit}}",
              unit: unitDisplay(unit, target, true),
            })
          : dateFormatters.longWeekdayAndDay(dateRange.start)}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('ca5f0bedc73fbf0ca5176dd04114062e', { defaultValue: 'Go to next day' })}
        accessibilityState={{ disabled: today }}
        disabled={today}
        style={({ pressed }) => [styles.datePickerButton, pressed && { opacity: 0.5 }]}
        onPress={() => onChange((range) => moveDays(range, 1))}
      >
        <Chevron direction="forward" color={today ? '#959AB4' : color} />
      </Pressable>
    </View>
  );
}

const defaultStyles = {
  datePicker: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  datePickerButton: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  datePickerTitle: { flex: 1, fontSize: 18, color: '#262C32', textAlign: 'center' },
} as const;
