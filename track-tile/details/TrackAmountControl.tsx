/*
 * An amount field between a minus and a plus button, which keeps the amount from 0 up to a limit.
 * The value comes from the owner, and each change goes back through onChange. A button first
 * commits what is being typed and then steps from the newest value, so typing and tapping can be
 * mixed without losing either.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useRef } from 'react';
import { View } from 'react-native';
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { numberFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { useStyleOverrides } from '../ui/styleOverrides';
import { useFontOverrides } from '../ui/Text';
import { AmountInput, type AmountInputHandle } from './AmountInput';

type Props = {
  value: number;
  /** Returns the newest value, which may not be rendered yet. */
  readValue: () => number;
  /** The largest amount that can be chosen. */
  limit: number;
  onChange: (value: number) => void;
  color: string;
};

/**
 * Shrinks long amounts to fit the field's fixed width of 140. It counts the characters of the
 * plain number, with a decimal point but without thousands signs: 9999 gets 40, 12345 gets 35 and
 * 123456 gets 26.
 */
function fontSizeFor(value: number) {
  const { length } = String(value);
  if (length < 5) return 40;
  return length === 5 ? 35 : 26;
}

export function TrackAmountControl({ value, readValue, limit, onChange, color }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const font = useFontOverrides().bold;
  const input = useRef<AmountInputHandle>(null);
  // The order matters. If the field shows 5 and the user types 12 and taps plus, finish() reports
  // 12, readValue() returns it, and 13 is reported. Stepping from the rendered value would give 6
  // and drop the typed amount.
  function change(next: (from: number) => number) {
    input.current?.finish();
    onChange(next(readValue()));
  }
  // Builds either button. The step is passed as a function because its starting amount is known
  // only after the press.
  const step = (
    Icon: typeof Plus,
    next: (from: number) => number,
    disabled: boolean,
    label: string,
    testID: string,
  ) => (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      testID={tID(testID)}
      style={[styles.trackAmountButton, { borderColor: color }, disabled && styles.trackAmountButtonDisabled]}
      onPress={() => change(next)}
    >
      <Icon size={26} color={color} aria-hidden />
    </Touchable>
  );
  // The buttons are disabled by the rendered value, but the steps work on the newest one, so they
  // apply the bounds again. Minus turns 0.5 into 0, and a typed amount above the limit is lowered
  // to it.
  return (
    <View style={styles.trackAmountControl}>
      {step(
        Minus,
        (from) => Math.max(0, from - 1),
        value <= 0,
        t('Decrement tracker value'),
        'decrement-tracker-value-button',
      )}
      <AmountInput
        ref={input}
        value={value}
        onChange={(entered) => onChange(Math.min(entered, limit))}
        accessibilityLabel={t('Tracker value, {{value}}', { value: numberFormatters.numberFormat(value) })}
        testID={tID('current-tracker-value')}
        style={[font, styles.trackAmountValue, { color, fontSize: fontSizeFor(value) }]}
      />
      {step(
        Plus,
        (from) => Math.min(from + 1, limit),
        value >= limit,
        t('Increment tracker value'),
        'increment-tracker-value-button',
      )}
    </View>
  );
}

const defaultStyles = {
  trackAmountControl: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  trackAmountButton: {
    width: 52,
    height: 52,
    borderRadius: 26,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  trackAmountButtonDisabled: { opacity: 0.3 },
  trackAmountValue: { width: 140, height: 60, padding: 0, textAlign: 'center' },
} as const;
