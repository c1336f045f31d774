/*
 * Renders a card form of three text inputs that share one state object of formatted strings. Each
 * edit reformats its part, stores it and reports through `onChange` whether the whole card is
 * valid. The parent gets a token by calling `createToken` on the ref, which works only with the
 * local publishable key.
 */
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { uuidV4 } from '@/platform/device/crypto';
import { localCardToken, localPublishableKey } from '@/platform/services/localCards';
import type { CardFieldProps } from './cardField';

const digitsOf = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

const parts = {
  number: {
    placeholder: '1234 1234 1234 1234',
    autoComplete: 'cc-number',
    // The lookahead adds a space only if another digit follows: 12345 becomes "1234 5", but 1234
    // stays as it is. A trailing space would come back each time the user deleted it.
    format: (text: string) => digitsOf(text, 19).replace(/(.{4})(?=.)/g, '$1 '),
    // The local server accepts any number, so there is no checksum to test.
    isValid: (text: string) => digitsOf(text, 19).length >= 12,
  },
  expiry: {
    placeholder: 'MM / YY',
    autoComplete: 'cc-exp',
    format: (text: string) => digitsOf(text, 4).replace(/^(..)(?=.)/, '$1 / '),
    isValid: isInFuture,
  },
  securityCode: {
    placeholder: 'CVC',
    autoComplete: 'cc-csc',
    format: (text: string) => digitsOf(text, 4),
    // The stored text holds nothing but digits, so its length is their count.
    isValid: (text: string) => text.length >= 3,
  },
} as const;

type Part = keyof typeof parts;
const names: Part[] = ['number', 'expiry', 'securityCode'];

/** A card is valid until the end of the month that is printed on it. */
function isInFuture(expiry: string) {
  // `Date` counts months from 0, so the printed number means the month after: 03/27 gives 1 April
  // 2027, and 12/27 rolls over to 1 January 2028.
  const digits = digitsOf(expiry, 4);
  const month = Number(digits.slice(0, 2));
  return (
    digits.length === 4 && month >= 1 && month <= 12 && new Date(2000 + Number(digits.slice(2)), month) > new Date()
  );
}

/** Creates tokens for the local server only. */
export function LocalCardField({
  ref,
  publishableKey,
  onChange,
  accessibilityLabel,
  appearance,
  testID,
}: CardFieldProps) {
  const [card, setCard] = useState({ number: '', expiry: '', securityCode: '' });
  const { textColor, placeholderColor, textErrorColor, fontSize, ...box } = appearance;

  // Without a dependency list the handle is renewed on every render, so `createToken` sees the
  // current card.
  useImperativeHandle(ref, () => ({
    async createToken() {
      if (publishableKey !== localPublishableKey) throw new Error('Only the local server takes cards in a browser');
      return localCardToken(digitsOf(card.number, 19), uuidV4());
    },
  }));

  function change(name: Part, text: string) {
    // Validity is computed from this copy, because `card` keeps its old value until the next
    // render.
    const changed = { ...card, [name]: parts[name].format(text) };
    setCard(changed);
    onChange(names.every((part) => parts[part].isValid(changed[part])));
  }

  const [number, ...others] = names.map((name) => {
    const { placeholder, autoComplete, isValid } = parts[name];
    // Waits until the text is as long as the placeholder, so "02 / 2" isn't marked while typing,
    // but an expired "02 / 27" is. The other two parts are already valid at that length.
    const isWrong = card[name].length >= placeholder.length && !isValid(card[name]);
    return (
      <TextInput
        key={name}
        accessibilityLabel={name === 'number' ? accessibilityLabel : placeholder}
        aria-invalid={isWrong}
        autoComplete={autoComplete}
        inputMode="numeric"
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        value={card[name]}
        onChangeText={(text) => change(name, text)}
        style={[styles.input, styles[name], { fontSize, color: isWrong ? textErrorColor : textColor }]}
      />
    );
  });
  return (
    <View testID={testID} style={[styles.field, box]}>
      {/* Wide enough for sixteen digits. On a narrow screen the other parts move below it. */}
      <View style={[styles.line, styles.wide, { flexBasis: 12 * fontSize }]}>{number}</View>
      <View style={styles.line}>{others}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 4 },
  line: { flexDirection: 'row', flexShrink: 1 },
  wide: { flexGrow: 1 },
  input: { height: 48, paddingHorizontal: 4 },
  number: { flex: 1, minWidth: 0 },
  expiry: { width: 76 },
  securityCode: { width: 52 },
});
