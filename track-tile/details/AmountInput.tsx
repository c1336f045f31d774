import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useReadableState } from '@/common/helpers';
import { useBlurWithKeyboard } from '@/common/inputs';
import { onBackground } from '@/platform/device/appState';
import { numberFormatters } from '../texts/formatters';
import { readAmount } from '../texts/numbers';

export type AmountInputHandle = {
  /** Commits what the user has typed so far, and shows the value again. */
  finish: () => void;
};

interface Props extends Omit<TextInputProps, 'value' | 'onChange'> {
  ref?: Ref<AmountInputHandle>;
  value: number;
  onChange: (value: number) => void;
  /**
   * Also commits a half-typed number when the app goes to the background. Don't use it for a day's amount: if the user
   * has typed only the "2" of "250", it would delete recorded values.
   */
  commitsInBackground?: boolean;
}

type Typed = {
  text: string;
  /** The sign between thousands that the field itself has written, as long as the text has it. */
  thousandsSign?: string;
};

const thousandsSignOf = (value: number) => /[.,]/.exec(numberFormatters.numberFormat(Math.trunc(value)))?.[0];

/** When the user deletes a digit of "8,000", the comma that remains isn't a decimal one. */
const withoutThousandsSign = ({ text, thousandsSign }: Typed) =>
  thousandsSign ? text.replaceAll(thousandsSign, '') : text;

/** A number input that commits on blur, and when it unmounts before that, as on Back in a browser. */
export function AmountInput({ ref, value, onChange, commitsInBackground, ...props }: Props) {
  const field = useRef<TextInput>(null);
  useBlurWithKeyboard(field);
  const [typed, setTyped, readTyped] = useReadableState<Typed | undefined>(undefined);
  const type = (text: string) =>
    setTyped((last) => {
      const thousandsSign = last ? last.thousandsSign : thousandsSignOf(value);
      return thousandsSign && text.includes(thousandsSign) ? { text, thousandsSign } : { text };
    });
  function commit(text: string) {
    const entered = readAmount(text, value);
    if (entered !== value) onChange(entered);
  }
  function finish() {
    const last = readTyped();
    setTyped(() => undefined);
    if (last) commit(withoutThousandsSign(last));
  }
  useImperativeHandle(ref, () => ({ finish }));
  const onUnmount = useEffectEvent(finish);
  // A layout effect, because the screen saves its settings in an effect of its own when it unmounts.
  useLayoutEffect(() => () => onUnmount(), []);
  // Keep the typed text, because the user may return and continue. Don't commit an empty field as 0.
  const onHidden = useEffectEvent(() => {
    const last = readTyped();
    const text = last && withoutThousandsSign(last);
    if (commitsInBackground && text?.trim()) commit(text);
  });
  useEffect(() => onBackground(() => onHidden()), []);
  return (
    <TextInput
      keyboardType="numeric"
      returnKeyType="done"
      selectTextOnFocus
      {...props}
      ref={field}
      value={typed?.text ?? numberFormatters.numberFormat(value)}
      onChangeText={type}
      onBlur={finish}
      onSubmitEditing={finish}
    />
  );
}
