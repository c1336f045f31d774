import { createToken, initStripe, CardField as StripeCardField } from '@stripe/stripe-react-native';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { localPublishableKey } from '@/platform/services/localCards';
import { LocalCardField } from './localCardField';

export type CardFieldHandle = {
  /**
   * Exchanges the entered card for a single-use token and resolves to the token's id, or undefined if the provider
   * returned none. Rejects when the request fails.
   */
  createToken(): Promise<string | undefined>;
};

export type CardFieldProps = {
  ref?: Ref<CardFieldHandle>;
  /** Identifies the payee to the card provider. */
  publishableKey: string;
  /** Called after each change, with whether the card is complete and valid. The card's data never leaves the field. */
  onChange: (isValid: boolean) => void;
  accessibilityLabel: string;
  appearance: {
    textColor: string;
    placeholderColor: string;
    textErrorColor: string;
    backgroundColor?: string;
    borderColor: string;
    borderWidth: number;
    borderRadius: number;
    fontSize: number;
  };
  testID?: string;
};

/** A card's number, expiry date and security code in one line. */
export const CardField = (props: CardFieldProps) =>
  props.publishableKey === localPublishableKey ? <LocalCardField {...props} /> : <ProviderCardField {...props} />;

function ProviderCardField({ ref, publishableKey, onChange, appearance, ...props }: CardFieldProps) {
  const setUp = useRef<Promise<void>>(undefined);
  useEffect(() => {
    setUp.current = initStripe({ publishableKey });
    // A failure is reported when a token is requested.
    setUp.current.catch(() => {});
  }, [publishableKey]);

  useImperativeHandle(ref, () => ({
    async createToken() {
      await setUp.current;
      const { token, error } = await createToken({ type: 'Card' });
      if (error) throw new Error(error.message);
      return token?.id;
    },
  }));

  return (
    <StripeCardField
      {...props}
      postalCodeEnabled={false}
      cardStyle={appearance}
      onCardChange={({ complete }) => onChange(complete)}
      style={{ height: 50 }}
    />
  );
}
