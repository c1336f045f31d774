/*
 * Books a video call for `date` on mount, then confirms it, with a join link when the service
 * returns one. useConversation reports waiting, failed or booked; the first two are rendered right
 * here, and a booked result hands its URL, with the expert's name and the date, to the
 * confirmation. That component picks its text and footer by the same URL, so the message doesn't
 * point to a link that isn't there.
 */
import { useApi } from '../../widget/api';
import { phoneInvalidMessage } from '../../widget/client';
import { ConnectFormSteps } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { ConnectVideo, ScheduledVideo } from '../drawings';
import type { StatusProps } from '../stepProps';
import { BookingFailure } from './BookingFailure';
import { expertSchedulingError } from './bookingError';
import { bookingVariables } from './bookingVariables';
import { CreatingAppointment } from './CreatingAppointment';
import { IconStatus } from './IconStatus';
import { JoinCallLink } from './JoinCallLink';
import { useConversation } from './useConversation';

const testIds = {
  schedulePending: 'connect-widget-schedule-video-status-pending',
  scheduleSuccess: 'connect-widget-schedule-video-status-success',
  scheduleSuccessText: 'connect-widget-schedule-video-status-success-text',
};

/** Books a video call at the chosen time. */
export function ScheduleVideoStatus({ widgetState, dispatch, retryAt, stripeToken, date }: StatusProps) {
  const { t } = useTranslation();
  const { scheduleVideoConversation } = useApi();
  // One contact detail is enough: with an email and no phone, `!phone && !email` is false, so the
  // booking is sent with `phone` as ''. With neither, the message stops it.
  const { phoneInputValue: phone = '', emailInputValue: email, expertiseSourceData: expert } = widgetState;
  const video = useConversation({
    widgetState,
    dispatch,
    missingContact:
      !phone && !email && t('specifyValidPhoneEmail', { defaultValue: 'Please specify a valid phone number or email' }),
    async send() {
      const { data } = await scheduleVideoConversation({
        ...bookingVariables({ widgetState, stripeToken }),
        phone,
        date,
      });
      return data.scheduleVideoConversation;
    },
    fallback: { message: expertSchedulingError(t), step: ConnectFormSteps.SchedulePicker },
    phoneMessage: phoneInvalidMessage(t, true),
  });
  if (video.kind === 'failed') return <BookingFailure failure={video} retryAt={retryAt} />;
  if (video.kind === 'waiting') return <CreatingAppointment testID={testIds.schedulePending} icon={<ConnectVideo />} />;
  // Both other kinds have returned by now, so TypeScript knows that `result` exists.
  const { joinConversationUrl } = video.result;
  return <ScheduleVideoConfirmation joinConversationUrl={joinConversationUrl} expertName={expert.name} date={date} />;
}

/**
 * A URL that is null, undefined or empty means no link: the footer is null and the text says that
 * the link will follow.
 */
type ConfirmationProps = { joinConversationUrl?: string | null; expertName: string | null; date: string };

function ScheduleVideoConfirmation({ joinConversationUrl, expertName, date }: ConfirmationProps) {
  const { t, formatDate } = useTranslation();
  // Both texts take the same two placeholders, so the values are built once and spread into
  // whichever is used.
  const values = { date: formatDate(date, 'Pp z'), expertName };
  return (
    <IconStatus
      testID={testIds.scheduleSuccess}
      textTestID={testIds.scheduleSuccessText}
      title={t('allSetExclamation', { defaultValue: 'All Set!' })}
      icon={<ScheduledVideo />}
      footer={joinConversationUrl ? <JoinCallLink href={joinConversationUrl} /> : null}
    >
      {joinConversationUrl
        ? t('useLinkToChat', {
            defaultValue:
              'Use the link below on {{date}} to chat with {{expertName}}. You will also receive a text or email with the link and date.',
            ...values,
          })
        : t('linkWillFollow', {
            defaultValue:
              'Your chat with {{expertName}} is on {{date}}. You will receive a text or email with the link and date.',
            ...values,
          })}
    </IconStatus>
  );
}
