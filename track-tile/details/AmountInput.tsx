import { useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { numberFormatters, readAmount } from '../texts/formatters';

interface Props extends Omit<TextInputProps, 'value' | 'onChange'> {
  value: number;
  onChange: (value: number) => void;
}

/** A number that can be typed over; it counts once the field is left. */
export function AmountInput({ value, onChange, ...props }: Props) {
  const [typed, setTyped] = useState<string>();
  function finish() {
    if (typed === undefined) return;
    const entered = readAmount(typed, value);
    if (entered !== value) onChange(entered);
    setTyped(undefined);
  }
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
