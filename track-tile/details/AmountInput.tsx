import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { onBackground } from '@/platform/device/appState';
import { numberFormatters } from '../texts/formatters';
import { readAmount } from '../texts/numbers';

interface Props extends Omit<TextInputProps, 'value' | 'onChange'> {
  value: number;
  onChange: (value: number) => void;
  /**
   * Also commits a half-typed number when the app goes to the background. Don't use it for a day's amount: if the user
   * has typed only the "2" of "250", it would delete recorded values.
   */
  commitsInBackground?: boolean;
}

/** A number input that commits on blur, and when it unmounts before that, as on Back in a browser. */
export function AmountInput({ value, onChange, commitsInBackground, ...props }: Props) {
  const [typed, setTyped] = useState<string>();
  function commit(text: string) {
    const entered = readAmount(text, value);
    if (entered !== value) onChange(entered);
  }
  function finish() {
    if (typed !== undefined) commit(typed);
    setTyped(undefined);
  }
  const onUnmount = useEffectEvent(finish);
  // A layout effect, because the screen saves its settings in an effect of its own when it unmounts.
  useLayoutEffect(() => () => onUnmount(), []);
  // Keep the typed text, because the user may return and continue. Don't commit an empty field as 0.
  const onHidden = useEffectEvent(() => {
    if (commitsInBackground && typed?.trim()) commit(typed);
  });
  useEffect(() => onBackground(() => onHidden()), []);
  return (
    <TextInput
      keyboardType="numeric"
      returnKeyType="done"
      selectTextOnFocus
      {...props}
      value={typed ?? numberFormatters.numberFormat(value)}
      onChangeText={setTyped}
      onBlur={finish}
      onSubmitEditing={finish}
    />
  );
}
