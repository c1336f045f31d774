/*
 * Tells the user that the circle was created, and offers to copy an invitation link if there is
 * one.
 */
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { showAlert } from '@/platform/views/dialogs';
import { copyCircleInvite } from '../../invitations/copyCircleInvite';

/**
 * A function, so the text is translated when an alert opens and not once when the module loads.
 */
const dismiss = () => ({ text: t('dismiss-action-button', { defaultValue: 'Dismiss' }) });

export const congratulate = () => showAlert(t('Congrats!'), t('Your Circle has been created.'), [dismiss()]);

/** `url` is empty where the app has no link service. */
export const offerInvitation = (url: string) =>
  url
    ? showAlert(t('Congrats!\nYour Circle has been created.'), t('Start the conversation by inviting others now!'), [
        {
          text: t('Copy Link'),
          style: 'cancel',
          // Nothing awaits this handler, so a failed copy has to be caught here or it would be an
          // unhandled rejection.
          onPress: () => void copyCircleInvite(url).catch(errorClient.notify),
        },
        dismiss(),
      ])
    : congratulate();
