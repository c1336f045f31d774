import { ConnectFormSteps } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { forgetSlots } from '../schedule/slotsQuery';
import type { StatusProps } from '../stepProps';
import { isScheduled } from '../steps';
import { type BookingError, buildConversationCreateErrorHandler } from './bookingError';
import { usedCoupon } from './bookingVariables';
import { useBookingRequest } from './useBookingRequest';

type Options<Result> = Pick<StatusProps, 'widgetState' | 'dispatch'> & {
  /** The error message if contact details are missing. The booking isn't sent then. */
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
    canSend: !missingContact,
    async send() {
      try {
        return await send();
      } finally {
        if (isScheduled(widgetState.selectedConversationType)) forgetSlots(expertId);
      }
    },
  });
  if (missingContact)
    return { kind: 'failed', message: missingContact, step: ConnectFormSteps.ContactInformation } as const;
  if (outcome.kind !== 'failed') return outcome;
  const explain = buildConversationCreateErrorHandler({ fallback, phoneMessage, t });
  return { kind: 'failed', ...explain(outcome.error), detailError: outcome.error } as const;
}
