import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { showAlert } from '@/platform/views/dialogs';
import { copyCircleInvite } from '../../invitations/copyCircleInvite';

const dismiss = () => ({ text: t('dismiss-action-button', { defaultValue: 'Dismiss' }) });

export const congratulate = () =>
  showAlert(
    t('3dbbff638cc490e8f970adbc8cfd0e4b', { defaultValue: 'Congrats!' }),
    t('f1dc77043c62895bb99beb87ef075cf0', { defaultValue: 'Your Circle has been created.' }),
    [dismiss()],
  );

/** Without a URL, nobody can be invited yet. */
export const offerInvitation = (url: string) =>
  url
    ? showAlert(
        t('990bf9e3391c45530a7452c182663d38', { defaultValue: 'Congrats!\nYour Circle has been created.' }),
        t('e625dbb5dc11727b29fe61cbbd49baa7', { defaultValue: 'Start the conversation by inviting others now!' }),
        [
          {
            text: t('78fc13f46174a57416493b60e99777c7', { defaultValue: 'Copy Link' }),
            style: 'cancel',
            onPress: () => void copyCircleInvite(url).catch(errorClient.notify),
          },
          dismiss(),
        ],
      )
    : congratulate();
