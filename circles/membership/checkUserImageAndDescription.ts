/*
 * Lets a user with a complete profile go on to `onComplete`, and shows everybody else an alert
 * that can lead to `onUpdate`.
 */
import { intl } from '@/common/social-ui/intl';
import { showAlert } from '@/platform/views/dialogs';
import type { MaybeJoinPublicCircleUserFragment } from './membership.generated';

/** Public circles are for users with a picture and a summary. Anybody else is asked to update their profile. */
export async function checkUserImageAndDescription(
  user: MaybeJoinPublicCircleUserFragment | null | undefined,
  onComplete: () => Promise<void>,
  onUpdate: () => void,
) {
  // Without a user neither callback runs and no alert appears.
  if (!user) return;
  if (user.profile?.picture && user.profile.userSummary) return onComplete();
  // The returned promise doesn't wait for a choice: it resolves while the alert may still be open,
  // and `onUpdate` runs only if its button is pressed.
  showAlert(
    intl.formatMessage({ id: 'Bk6B6r', defaultMessage: 'Almost there' }),
    intl.formatMessage({
      id: 'zPtlup',
      defaultMessage:
        'To participate in a Public Circle you must have a profile picture and description. This is a great way to express who you are to other users!',
    }),
    [
      { text: intl.formatMessage({ id: 'dUCA4K', defaultMessage: 'Not now' }) },
      { text: intl.formatMessage({ id: 'BWpuKl', defaultMessage: 'Update' }), style: 'default', onPress: onUpdate },
    ],
  );
}
