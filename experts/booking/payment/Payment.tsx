/*
 * Collects a card and trades it for a token. The card field reports only whether its content is
 * valid, which enables the button; on submit, the field itself is asked for the token through its
 * ref. A token goes to the parent before the wizard moves on, while a failure goes to analytics
 * and, if the user is still waiting, to `handleError`.
 */
import { useEffect, useRef, useState } from 'react';
import { useLatestRequest } from '@/common/helpers';
import { CardField, type CardFieldHandle } from '@/platform/views/cardField';
import { buildErrorData, useAnalyticsContext } from '../../widget/analytics';
import { useDialogControls, type WizardState } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { useTheme } from '../../widget/theme';
import { PaymentLayout } from './PaymentLayout';
import type { SessionConfirmationProps } from './SessionConfirmation';

/**
 * The parent gets this general message; the actual error goes to analytics only.
 */
const CREATE_TOKEN_ERROR = 'There was an error while processing payment information';

type Props = Omit<SessionConfirmationProps, 'onSubmitPress' | 'isSubmitDisabled' | 'children'> &
  Pick<WizardState, 'goToNextStep'> & {
    onTokenCreated: (stripeToken: string) => void;
    handleError: (message: string) => void;
    /** The payment provider's key for this expert or session. */
    paymentMetadata: { stripePublishableKey: string };
  };

/** Exchanges the entered card for a token, which a later step books with. Nothing is charged here. */
export function Payment({ onTokenCreated, handleError, paymentMetadata, goToNextStep, ...props }: Props) {
  const { t } = useTranslation();
  const { palette, shape, typography } = useTheme();
  const { onAnalyticsEvent } = useAnalyticsContext();
  const card = useRef<CardFieldHandle>(null);
  const [isValid, setIsValid] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);

  // The user can go back or close the dialog during the request. A late response must not move the wizard then: it
  // could reach the last step, which books.
  const { isOpen } = useDialogControls();
  const startRequest = useLatestRequest();
  // Starting a request that does nothing makes the pending one outdated, so its `isLatest` returns
  // false.
  useEffect(() => {
    if (!isOpen) startRequest();
  }, [isOpen, startRequest]);

  async function submit() {
    if (!card.current || !isValid) return;
    // Has to come before the `await`, so that whatever happens during the request can outdate it.
    const isLatest = startRequest();
    setIsSubmitting(true);
    try {
      const token = await card.current.createToken();
      // A missing token takes the same path as a rejected request.
      if (!token) throw new Error('No error or token was returned from createToken');
      if (isLatest()) {
        // The token is handed over first, because the steps that follow rely on it.
        onTokenCreated(token);
        goToNextStep();
      }
    } catch (error) {
      // Recorded even for an outdated request, although the user no longer hears of it.
      onAnalyticsEvent(buildErrorData({ error, message: CREATE_TOKEN_ERROR }));
      if (isLatest()) handleError(CREATE_TOKEN_ERROR);
    }
    // Runs for outdated requests too. Otherwise a form that is still mounted would keep its button
    // disabled.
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
