import { firstValueFrom, Subject } from 'rxjs';
import { KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { getAuthUserId, isAuthorizedObservable$ } from '@/core/store';
import { linkParameters } from '@/platform/device/linkParameters';
import { initialLink, onLink } from '@/platform/device/links';
import { showAlert } from '@/platform/views/dialogs';
import { loginRoute, passwordResetRoute } from '../routes';
import { navigateTo, screensAreShown } from './navigationRef';

/** Our own deep links when they are pressed inside the app, such as in a chat. */
export const innerLinks = new Subject<string>();

export type ConfirmSignupLinkListener = (code: string) => unknown;

/**
 * Handles the links in our e-mails that confirm an account or reset a password. A link may have launched the app, so
 * each waits until the auth status is known, and is ignored if a user is signed in.
 */
export function observeEmailLinks(
  listeners: ReadonlySet<ConfirmSignupLinkListener>,
  confirmSignUp: (code: string, username: string) => Promise<void>,
) {
  async function follow(url: string) {
    if (url.includes('confirm-signup')) {
      const [username, code] = singleParameters(url, 'username', 'code');
      if (username && code && (await nobodyIsSignedIn())) await confirm(username, code);
    } else if (url.includes('forgot-password')) {
      const [username, code] = singleParameters(url, 'username', 'resetCode');
      if (!username || !code || !(await nobodyIsSignedIn())) return;
      await screensAreShown();
      navigateTo(passwordResetRoute({ type: 'email', username, code }));
    }
  }

  async function confirm(username: string, code: string) {
    try {
      if (listeners.size) {
        await Promise.all([...listeners].map((listener) => listener(code)));
        return;
      }
      await confirmSignUp(code, username);
      showAlert(t('You can now login!'), t('The account for {{username}} has been validated.', { username }));
      await screensAreShown();
      navigateTo(loginRoute({ username }));
    } catch (failure) {
      await presentKWError(new KWError(failure));
    }
  }

  initialLink()
    .then((url) => (url ? follow(url) : undefined))
    .catch(errorClient.notify);
  const inner = innerLinks.subscribe((url) => void follow(url));
  const stopListening = onLink((url) => void follow(url));
  return () => {
    inner.unsubscribe();
    stopListening();
  };
}

async function nobodyIsSignedIn() {
  await firstValueFrom(isAuthorizedObservable$);
  return !getAuthUserId();
}

/** Reads query parameters. One that appears more than once can't be trusted, so it is undefined like a missing one. */
function singleParameters(url: string, ...names: string[]) {
  const query = linkParameters(url);
  return names.map((name) => {
    const values = query.getAll(name);
    return values.length === 1 ? values[0] : undefined;
  });
}
