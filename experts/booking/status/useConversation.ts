/*
 * Wraps useBookingRequest for conversations: it checks the contact details before sending, calls
 * forgetSlots after a scheduled request, and turns a stored error into a message and a step.
 * Waiting and booked outcomes pass through unchanged.
 */
import { ConnectFormSteps } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { isScheduled } from '../charge';
import { forgetSlots } from '../schedule/slotsQuery';
import type { StatusProps } from '../stepProps';
import { type BookingError, buildConversationCreateErrorHandler } from './bookingError';
import { usedCoupon } from './bookingVariables';
import { useBookingRequest } from './useBookingRequest';

/**
 * Its own class separates this refusal from other errors, so its ready-made message is shown
 * without `detailError`.
 */
class MissingContactError extends Error {}

type Options<Result> = Pick<StatusProps, 'widgetState' | 'dispatch'> & {
  /** The error message if contact details are missing. The booking isn't sent then, even if they arrive later. */
  missingContact?: string | false;
  send: () => Promise<Result | null>;
  fallback: BookingError;
  phoneMessage: string;
};

/** Starts or schedules a conversation with the selected expert, and explains a failure. */
export function useConversation<Result>({
  widgetState,
  dispatch,
  missingContact,
  send,
  fallback,
  phoneMessage,
}: Options<Result>) {
  const { t } = useTranslation();
  const expertId = widgetState.expertiseSourceData.id;
  const outcome = useBookingRequest({
    dispatch,
    coupon: usedCoupon(widgetState),
    async send() {
      // Thrown outside the `try`, so no slots are forgotten when nothing was sent; the rejection
      // becomes a failed outcome.
      if (missingContact) throw new MissingContactError(missingContact);
      try {
        // This calls the `send` option, not the method around it. `await` makes `finally` run
        // after the response, not while the request is pending.
        return await send();
      } finally {
        if (isScheduled(widgetState.selectedConversationType)) forgetSlots(expertId);
      }
    },
  });
  if (outcome.kind !== 'failed') return outcome;
  const { error } = outcome;
  const contactStep = ConnectFormSteps.ContactInformation;
  if (error instanceof MissingContactError)
    return { kind: 'failed', message: error.message, step: contactStep } as const;
  const explain = buildConversationCreateErrorHandler({
    fallback,
    phoneMessage,
    paymentStep: ConnectFormSteps.Payment,
    contactStep,
    t,
  });
  // `as const` keeps `kind` a literal, which lets callers narrow the outcome by it.
  return { kind: 'failed', ...explain(error), detailError: error } as const;
}
