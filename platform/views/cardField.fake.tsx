import { useImperativeHandle, useState } from 'react';
import { TextInput } from 'react-native';
import { localCardToken } from '@/platform/services/localCards';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { CardFieldProps } from './cardField';

type CreateToken = (card: { number: string; publishableKey: string }) => Promise<string | undefined>;

const issueToken: CreateToken = async ({ number }) => localCardToken(number, 'test');

/** The card provider. A test can replace `createToken` to make it fail or wait. */
export const cardProvider: { createToken: CreateToken } = { createToken: issueToken };

/** One text field for the card's number, which is valid with 16 digits. */
export function CardField({ ref, publishableKey, onChange, accessibilityLabel, testID }: CardFieldProps) {
  const [number, setNumber] = useState('');
  useImperativeHandle(ref, () => ({ createToken: () => cardProvider.createToken({ number, publishableKey }) }));
  return (
    <TextInput
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      value={number}
      onChangeText={(text) => {
        setNumber(text);
        onChange(/^\d{16}$/.test(text));
      }}
    />
  );
}

resetBeforeTest(() => {
  cardProvider.createToken = issueToken;
});
