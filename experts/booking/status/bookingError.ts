import { isOutcomeUnknown } from '@/core/errors';
import { buildPaymentErrorHandler, isInvalidPhoneError } from '../../widget/client';
import type { ConnectFormSteps } from '../../widget/dialog';
import type { WidgetT } from '../../widget/text';

/** The message for the user, and the step where they can correct the problem. */
export type BookingError = { message: string; step: ConnectFormSteps };

type Options = {
  fallback: BookingError;
  phoneMessage: string;
  paymentStep: ConnectFormSteps;
  contactStep: ConnectFormSteps;
  t: WidgetT;
};

/** Explains why a call, video or registration wasn't booked, or that it may have been. */
export const buildConversationCreateErrorHandler = ({ fallback, phoneMessage, paymentStep, contactStep, t }: Options) =>
  buildPaymentErrorHandler<BookingError>(
    (message) => ({ message, step: paymentStep }),
    (error) => {
      if (isInvalidPhoneError(error)) return { message: phoneMessage, step: contactStep };
      return isOutcomeUnknown(error) ? { ...fallback, message: mayBeBooked(t) } : fallback;
    },
    t,
  );

const mayBeBooked = (t: WidgetT) =>
  t('mayBeBooked', {
    defaultValue:
      'Unable to confirm your booking. It may have gone through: check for a confirmation email before you try again',
  });

export const expertSchedulingError = (t: WidgetT) =>
  t('expertSchedulingError', {
    defaultValue: 'Unable to schedule a conversation with the expert. Verify your contact information is correct',
  });
