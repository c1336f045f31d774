import { useEffect, useEffectEvent, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { onBackground } from '@/platform/device/appState';
import { numberFormatters, readAmount } from '../texts/formatters';

interface Props extends Omit<TextInputProps, 'value' | 'onChange'> {
  value: number;
  onChange: (value: number) => void;
  /** Only for a setting, where a half-typed number does no harm. A lower amount would delete recorded values. */
  commitsInBackground?: boolean;
}

/** A number input that commits on blur. */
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
  // The user may come back to type on, so the text stays. An emptied field doesn't mean 0 yet.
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
