/*
 * Books a phone call for `date` on mount and turns the outcome into one of three screens. The
 * request runs through useConversation, which keeps it to one send and maps errors to a message
 * and a step. Failure and waiting return early, so the confirmation with phone number, expert and
 * time appears only for a booked call.
 */
import { expertServicePhone } from '@/core/config';
import { useApi } from '../../widget/api';
import { phoneInvalidMessage } from '../../widget/client';
import { ConnectFormSteps } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { ConnectionPending } from '../drawings';
import type { StatusProps } from '../stepProps';
import { BookingFailure } from './BookingFailure';
import { expertSchedulingError } from './bookingError';
import { bookingVariables } from './bookingVariables';
import { CreatingAppointment } from './CreatingAppointment';
import { IconStatus } from './IconStatus';
import { useConversation } from './useConversation';

const testIds = {
  schedulePending: 'connect-widget-schedule-status-pending',
  scheduleSuccess: 'connect-widget-schedule-status-success',
  scheduleSuccessText: 'connect-widget-schedule-status-success-text',
};

/** Books a call at the chosen time. */
export function ScheduleStatus({ widgetState, dispatch, retryAt, stripeToken, date }: StatusProps) {
  const { t, formatDate } = useTranslation();
  const { scheduleConversation } = useApi();
  // An empty string counts as missing, so the request isn't sent, and "Retry" then leads to the
  // contact step.
  const phone = widgetState.phoneInputValue ?? '';
  const call = useConversation({
    widgetState,
    dispatch,
    missingContact: !phone && t('specifyValidNumber', { defaultValue: 'Please specify a valid phone number' }),
    // `date` goes out unchanged as the ISO string; the confirmation formats the same value for
    // display, so both name one moment.
    async send() {
      const { data } = await scheduleConversation({ ...bookingVariables({ widgetState, stripeToken }), phone, date });
      return data.scheduleConversation;
    },
    fallback: { message: expertSchedulingError(t), step: ConnectFormSteps.SchedulePicker },
    phoneMessage: phoneInvalidMessage(t, false),
  });
  if (call.kind === 'failed') return <BookingFailure failure={call} retryAt={retryAt} />;
  // Without this branch the confirmation below would promise a call before the service has
  // answered.
  if (call.kind === 'waiting')
    return <CreatingAppointment testID={testIds.schedulePending} icon={<ConnectionPending />} />;
  return (
    <IconStatus
      testID={testIds.scheduleSuccess}
      textTestID={testIds.scheduleSuccessText}
      title={t('allSetExclamation', { defaultValue: 'All Set!' })}
      icon={<ConnectionPending />}
    >
      {t('youWillReceiveCall', {
        defaultValue: 'You will receive a call from {{phone}} connecting you to {{expertName}} on {{date}}',
        phone: expertServicePhone,
        expertName: widgetState.expertiseSourceData.name,
        date: formatDate(date, 'Pp z'),
      })}
    </IconStatus>
  );
}
