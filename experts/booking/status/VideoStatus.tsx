/*
 * Requests an immediate video call on mount and swaps the waiting text for VideoChat once the
 * service has answered with a room. Because VideoChat opens the page when it mounts, it must be
 * rendered only with the booked result, which supplies the room name, token and conversation ID.
 */
import { useApi } from '../../widget/api';
import { phoneInvalidMessage } from '../../widget/client';
import { ConnectFormSteps } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { ConnectVideo } from '../drawings';
import type { StatusProps } from '../stepProps';
import { BookingFailure } from './BookingFailure';
import { bookingVariables } from './bookingVariables';
import { IconStatus } from './IconStatus';
import { useConversation } from './useConversation';
import { VideoChat } from './VideoChat';

/** Starts a video call now, and opens its page. */
export function VideoStatus({ widgetState, dispatch, retryAt, stripeToken }: StatusProps) {
  const { t } = useTranslation();
  const { startVideoConversation } = useApi();
  const fallback = {
    message: t('unableToStartCall', {
      defaultValue: 'Unable to start the video call. Verify your contact information is correct',
    }),
    step: ConnectFormSteps.ContactInformation,
  };
  // No `missingContact` is passed, so the request goes out whatever the contact details are, and
  // an invalid phone number is explained from the error that comes back.
  const video = useConversation({
    widgetState,
    dispatch,
    send: async () =>
      (await startVideoConversation(bookingVariables({ widgetState, stripeToken }))).data.startVideoConversation,
    fallback,
    phoneMessage: phoneInvalidMessage(t, true),
  });
  if (video.kind === 'failed') return <BookingFailure failure={video} retryAt={retryAt} />;
  if (video.kind === 'booked') {
    const { id, roomName, token } = video.result;
    return <VideoChat account={widgetState.account} conversationId={id} roomName={roomName} token={token} />;
  }
  // Reached only while the request is pending, since failed and booked have returned above.
  return (
    <IconStatus
      testID="connect-widget-video-status-step"
      textTestID="video-status-loading-text"
      title={t('allSet', { defaultValue: 'All Set...' })}
      icon={<ConnectVideo />}
    >
      {t('connectedShortly', { defaultValue: "You'll be connected to your expert shortly" })}
    </IconStatus>
  );
}
