/*
 * Shows a duration as hours and minutes, with one pair of buttons that changes the selected part.
 * Only the selection is state here. The duration belongs to the caller: a press calls one of its
 * four callbacks, and the display changes when new `seconds` come back. The steps are exported, so
 * that callers can use the same sizes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { useNumberFormatter } from '@/common/helpers';
import { AppColors, B2, H1, useCurrentTheme, ZQSpacing } from '@/common/theme';
import { t, upperCase } from '@/core/i18n';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { Stepper } from '../sections/Stepper';

// In seconds.
export const oneHourIncrement = 60 * 60;
/**
 * Negative, so that a caller can pass both directions to one function that adds.
 */
export const oneHourDecrement = -oneHourIncrement;
export const fiveMinuteIncrement = 5 * 60;
export const fiveMinuteDecrement = -fiveMinuteIncrement;

type Props = {
  seconds: number;
  onHoursIncrement: () => void;
  onHoursDecrement: () => void;
  onMinutesIncrement: () => void;
  onMinutesDecrement: () => void;
};

type Part = 'hours' | 'minutes';

/** Shows a duration, and changes its hours or its minutes, whichever are selected. */
export function TimeSelection({ seconds, ...changes }: Props) {
  // Minutes come first, so the buttons change the time by five minutes until the hours are
  // pressed.
  const [selected, setSelected] = useState<Part>('minutes');
  const { primaryColor } = useCurrentTheme();
  const { formatTimeNumber } = useNumberFormatter();
  const [add, subtract] =
    selected === 'hours'
      ? [changes.onHoursIncrement, changes.onHoursDecrement]
      : [changes.onMinutesIncrement, changes.onMinutesDecrement];

  // A function that returns elements, not a component: a component defined in here would be a new
  // type at each render, and React would mount its buttons anew. The bar of the selected part
  // takes the place of the unit's name.
  const part = (name: Part, value: number, label: string, accessibilityLabel: string) => (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: selected === name }}
      shouldDebounce={false}
      testID={`time-selection-${name}-part`}
      onPress={() => setSelected(name)}
      style={styles.part}
    >
      <H1 testID={`time-selection-${name}-unit`}>{formatTimeNumber(value)}</H1>
      <View style={styles.below}>
        {selected === name ? (
          <View style={[styles.highlight, { backgroundColor: primaryColor }]} />
        ) : (
          <B2 style={styles.label}>{upperCase(label)}</B2>
        )}
      </View>
    </TouchableOpacityDebounced>
  );

  // 5400 seconds show as 1 and 30. The hours don't wrap at 24. React Native mirrors a 'row' in
  // right-to-left layouts, so 'row-reverse' puts the hours back on the left there.
  return (
    <Stepper
      subtract={{
        accessibilityLabel: t('subtract time'),
        testID: 'time-selection-subtract',
        onPress: subtract,
      }}
      add={{
        accessibilityLabel: t('add time'),
        testID: 'time-selection-add',
        onPress: add,
      }}
    >
      {/* The hours are on the left in every language. */}
      <View style={{ flexDirection: isRightToLeft() ? 'row-reverse' : 'row' }}>
        {part('hours', Math.floor(seconds / 3600), t('hrs-text', { defaultValue: 'hrs' }), t('change to hours'))}
        <H1 style={styles.colon}>:</H1>
        {part('minutes', Math.floor(seconds / 60) % 60, t('min'), t('change to minutes'))}
      </View>
    </Stepper>
  );
}

/**
 * `below` has a fixed height, so that swapping the bar and the label doesn't move the digits.
 */
const styles = StyleSheet.create({
  part: { alignItems: 'center', minWidth: 96 },
  below: { height: 20, alignItems: 'center', justifyContent: 'center' },
  highlight: { width: 56, height: 4, borderRadius: 2 },
  label: { color: AppColors.subtitleGray },
  colon: { marginHorizontal: ZQSpacing.xxs },
});
