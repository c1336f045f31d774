import { useEffect, useEffectEvent, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { onBackground } from '@/platform/device/appState';
import { numberFormatters, readAmount } from '../texts/formatters';

interface Props extends Omit<TextInputProps, 'value' | 'onChange'> {
  value: number;
  onChange: (value: number) => void;
}

/** A number input that commits on blur, or when the app goes to the background. */
export function AmountInput({ value, onChange, ...props }: Props) {
  const [typed, setTyped] = useState<string>();
  function finish() {
    if (typed === undefined) return;
    const entered = readAmount(typed, value);
    if (entered !== value) onChange(entered);
    setTyped(undefined);
  }
  const onHidden = useEffectEvent(finish);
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
