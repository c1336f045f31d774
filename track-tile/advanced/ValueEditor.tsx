/*
 * Shows an amount between a minus and a plus button. The amount belongs to the parent, and a press
 * sends it a function that turns the old amount into the new one. The only state here is which
 * part of a duration the buttons change. An Observation appears as one number with its unit, and
 * other resource types appear as hours and minutes computed from seconds.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { upperCase } from '@/core/i18n';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import type { TrackerResourceType } from '../model/types';
import { numberFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { stepValue } from './valueSteps';

/**
 * In seconds, like a stored duration.
 */
const hour = 3600;

type Props = {
  /** In the stored unit: seconds for a duration. */
  value: number;
  stepAmount: number;
  /**
   * The largest amount that the plus button may reach, in the same unit as the value.
   */
  limit: number;
  /**
   * Takes a function instead of a finished amount, so that the parent can apply each press to its
   * newest amount.
   */
  onValueChange: (change: (from: number) => number) => void;
  resourceType: TrackerResourceType;
  observationUnit: string;
  color: string;
};

export function ValueEditor({ value, stepAmount, limit, onValueChange, color, ...display }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const [part, setPart] = useState<DurationPart>('minutes');
  // Only a Procedure has separate hours and minutes. With its hours selected a press moves by 3600
  // seconds, and in all other cases by stepAmount.
  const step = display.resourceType === 'Procedure' && part === 'hours' ? hour : stepAmount;
  // Tries the change on the current amount first. If the result is the same amount, a press would
  // do nothing, so the button is disabled and dimmed.
  const button = (Icon: typeof CirclePlus, next: (from: number) => number, label: string, testID: string) => (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={next(value) === value}
      testID={tID(testID)}
      style={[styles.valueEditorButton, next(value) === value && { opacity: 0.4 }]}
      onPress={() => onValueChange(next)}
    >
      <Icon size={40} color={color} strokeWidth={1.5} aria-hidden />
    </Touchable>
  );
  const decrease = (from: number) => stepValue(from, step, -1);
  // A step beyond the limit is refused and not cut down to it. With a limit of 3600, a step to
  // 3600 is accepted, but one to 3900 returns the old amount, which also disables the button.
  function increase(from: number) {
    const next = stepValue(from, step, 1);
    return next > limit ? from : next;
  }
  return (
    <View style={styles.valueEditor}>
      {button(CircleMinus, decrease, t('Decrement tracker value'), 'decrement-value')}
      <ValueDisplay {...display} value={value} editUnitType={part} onSelectUnitType={setPart} />
      {button(CirclePlus, increase, t('Increment tracker value'), 'increment-value')}
    </View>
  );
}

type DurationPart = 'hours' | 'minutes';

type DisplayProps = {
  value: number;
  resourceType: TrackerResourceType;
  observationUnit: string;
  editUnitType: DurationPart;
  onSelectUnitType: (part: DurationPart) => void;
};

function ValueDisplay({ value, resourceType, observationUnit, editUnitType, onSelectUnitType }: DisplayProps) {
  const styles = useStyleOverrides(defaultStyles);
  if (resourceType === 'Observation') {
    return (
      <View style={styles.valuePart} accessible accessibilityLiveRegion="polite">
        <Text variant="bold" style={styles.valueNumber}>
          {numberFormatters.numberFormat(value)}
        </Text>
        <Text style={styles.valueUnit}>{upperCase(observationUnit)}</Text>
      </View>
    );
  }
  // Each part is a radio button: pressing it doesn't change the amount, but selects what the plus
  // and minus buttons work on. The underlined label marks the selected part.
  const part = (name: DurationPart, amount: number, label: string) => (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: editUnitType === name }}
      style={styles.valuePart}
      onPress={() => onSelectUnitType(name)}
    >
      <Text variant="bold" style={styles.valueNumber}>
        {numberFormatters.twoDigits(amount)}
      </Text>
      <Text style={[styles.valueUnit, editUnitType === name && styles.valueUnitSelected]}>{label}</Text>
    </Touchable>
  );
  // Hours are to the left of minutes in every language.
  const flexDirection = isRightToLeft() ? 'row-reverse' : 'row';
  // An amount of 5400 seconds gives 1 hour and 90 % 60 = 30 minutes. Seconds short of a full
  // minute are dropped, so 3659 shows as 1 hour and 0 minutes.
  return (
    <View style={{ flexDirection }} accessibilityRole="radiogroup" accessibilityLiveRegion="polite" collapsable={false}>
      {part('hours', Math.floor(value / hour), t('time-value-hours', { defaultValue: 'hrs' }))}
      <Text variant="bold" style={styles.valueNumber} aria-hidden>
        {t('time-value-separator', { defaultValue: ':' })}
      </Text>
      {part('minutes', Math.floor(value / 60) % 60, t('time-value-minutes', { defaultValue: 'min' }))}
    </View>
  );
}

const defaultStyles = {
  valueEditor: { paddingVertical: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  valueEditorButton: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  valuePart: { minWidth: 64, alignItems: 'center' },
  valueNumber: { fontSize: 40, lineHeight: 48, color: colors.text },
  valueUnit: { fontSize: 14, color: colors.subText },
  valueUnitSelected: { color: colors.text, textDecorationLine: 'underline' },
} as const;
