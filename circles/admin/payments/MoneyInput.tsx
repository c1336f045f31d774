import { useReducer } from 'react';
import { buildNumberFormatter, convertToISONumber } from '@/core/format';
import { initialLocaleState } from '@/core/store/initialLocaleState';
import { EditTextInput } from '../../inputs/EditTextInput';

type Props = {
  label: string;
  cents: number;
  maximumCents: number;
  onChange: (cents: number) => void;
};

const dollars = buildNumberFormatter({ minimumFractionDigits: 2, maximumFractionDigits: 2, useGrouping: false })(
  initialLocaleState.preferredLocales,
);

/** Takes digits from the right: typing 1, 9, 9 enters 1.99. A digit that would exceed the maximum is ignored. */
export function MoneyInput({ label, cents, maximumCents, onChange }: Props) {
  const text = dollars.format(cents / 100);
  // A digit that is typed elsewhere would end up among the others. A re-render applies `selection` again.
  const [, moveCaretToEnd] = useReducer((count: number) => count + 1, 0);
  return (
    <EditTextInput
      labelTop={label}
      suffixText="USD"
      value={text}
      keyboardType="number-pad"
      selection={{ start: text.length, end: text.length }}
      onSelectionChange={({ nativeEvent: { selection } }) => {
        if (selection.start === selection.end && selection.end < text.length) moveCaretToEnd();
      }}
      onChangeText={(changed) => {
        const entered = Number(convertToISONumber(changed).replace(/\D/g, ''));
        if (entered <= maximumCents) onChange(entered);
      }}
    />
  );
}
