import { buildPaymentErrorHandler, isInvalidPhoneError } from '../../widget/client';
import { ConnectFormSteps } from '../../widget/dialog';
import type { WidgetT } from '../../widget/text';

/** The message for the user, and the step where they can correct the problem. */
export type BookingError = { message: string; step: ConnectFormSteps };

type Options = { fallback: BookingError; phoneMessage: string; t: WidgetT };

export const buildConversationCreateErrorHandler = ({ fallback, phoneMessage, t }: Options) =>
  buildPaymentErrorHandler<BookingError>(
    (message) => ({ message, step: ConnectFormSteps.Payment }),
    (error) =>
      isInvalidPhoneError(error) ? { message: phoneMessage, step: ConnectFormSteps.ContactInformation } : fallback,
    t,
  );

export const expertSchedulingError = (t: WidgetT) =>
  t('expertSchedulingError', {
    defaultValue: 'Unable to schedule a conversation with the expert. Verify your contact information is correct',
  });
