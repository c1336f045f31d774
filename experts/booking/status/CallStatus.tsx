/*
 * Sends the request for an immediate call as soon as the step mounts and shows how it went.
 * useConversation runs the request and returns one outcome: a failure renders BookingFailure,
 * whose retry leads to another step, while waiting and booked share the closing screen.
 */
import { useApi } from '../../widget/api';
import { phoneInvalidMessage } from '../../widget/client';
import { ConnectFormSteps } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { ConnectionPending } from '../drawings';
import type { StatusProps } from '../stepProps';
import { BookingFailure } from './BookingFailure';
import { bookingVariables } from './bookingVariables';
import { IconStatus } from './IconStatus';
import { useConversation } from './useConversation';

/** Calls the user and the expert now. */
export function CallStatus({ widgetState, dispatch, retryAt, stripeToken }: StatusProps) {
  const { t } = useTranslation();
  const { startConversation } = useApi();
  // A missing number becomes '', so `!phone && ...` yields the message and useConversation rejects
  // before startConversation runs. With a number it yields false and the request goes out.
  const phone = widgetState.phoneInputValue ?? '';
  const call = useConversation({
    widgetState,
    dispatch,
    missingContact: !phone && t('specifyValidPhone', { defaultValue: 'Please specify a valid phone number' }),
    send: async () =>
      (await startConversation({ ...bookingVariables({ widgetState, stripeToken }), phone })).data.startConversation,
    fallback: {
      message: t('unableToConnect', {
        defaultValue: 'Unable to connect to an expert. Verify your contact information is correct',
      }),
      step: ConnectFormSteps.ContactInformation,
    },
    phoneMessage: phoneInvalidMessage(t, false),
  });
  // Nothing from the booked result is displayed, so only a failure needs its own branch.
  if (call.kind === 'failed') return <BookingFailure failure={call} retryAt={retryAt} />;
  return (
    <IconStatus
      testID="connect-widget-call-status-step"
      title={t('allSetExclamation', { defaultValue: 'All Set!' })}
      icon={<ConnectionPending />}
    >
      {t('connectedShortly', { defaultValue: "You'll be connected to your expert shortly" })}
    </IconStatus>
  );
}
