import { useEffect, useRef, useState } from 'react';
import { CardField, type CardFieldHandle } from '@/platform/views/cardField';
import { buildErrorData, useAnalyticsContext } from '../../widget/analytics';
import { useDialogControls, type WizardState } from '../../widget/dialog';
import { setStripeTokenId } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { useTheme } from '../../widget/theme';
import type { BookingProps, ConsentProps } from '../stepProps';
import { PaymentLayout } from './PaymentLayout';
import type { LayoutOptions } from './SessionConfirmation';

const CREATE_TOKEN_ERROR = 'There was an error while processing payment information';

type Props = WizardState &
  BookingProps &
  ConsentProps & {
    handleError: (message: string) => void;
    /** The payment provider's key for this expert or session. */
    paymentMetadata: { stripePublishableKey: string };
    layoutOptions: LayoutOptions;
  };

let requests = 0;

/** Exchanges the entered card for a token, which a later step books with. Nothing is charged here. */
export function Payment({ dispatch, handleError, paymentMetadata, goToNextStep, ...props }: Props) {
  const { t } = useTranslation();
  const { palette, shape, typography } = useTheme();
  const { onAnalyticsEvent } = useAnalyticsContext();
  const card = useRef<CardFieldHandle>(null);
  const [isValid, setIsValid] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);

  // The user can go back or close the dialog during the request. A late response must not move the wizard then: it
  // could reach the last step, which books.
  const { isOpen } = useDialogControls();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = isOpen;
    return () => {
      isShown.current = false;
    };
  }, [isOpen]);

  async function submit() {
    if (!card.current || !isValid) return;
    requests += 1;
    const request = requests;
    setIsSubmitting(true);
    try {
      const token = await card.current.createToken();
      if (!token) throw new Error('No error or token was returned from createToken');
      // The user may have gone back and entered another card during the request: keep the latest one's token.
      if (request === requests) dispatch(setStripeTokenId(token));
      if (isShown.current) goToNextStep();
    } catch (error) {
      onAnalyticsEvent(buildErrorData({ error, message: CREATE_TOKEN_ERROR }));
      if (isShown.current) handleError(CREATE_TOKEN_ERROR);
    }
    setIsSubmitting(false);
  }

  return (
    <PaymentLayout {...props} onSubmitPress={submit} isSubmitDisabled={!isValid || isSubmitting}>
      <CardField
        ref={card}
        publishableKey={paymentMetadata.stripePublishableKey}
        onChange={setIsValid}
        accessibilityLabel={t('creditCard', { defaultValue: 'Credit Card' })}
        appearance={{
          textColor: palette.black.main,
          placeholderColor: palette.placeholderText,
          textErrorColor: palette.red[500],
          borderColor: palette.black[100],
          borderWidth: 1,
          borderRadius: shape.borderRadius.small,
          fontSize: typography.input.fontSize ?? 17,
        }}
      />
    </PaymentLayout>
  );
}
