/*
 * Signs a user in with a passcode sent by e-mail. On mount it requests an e-mail and stores the
 * user name with the session that the server returns; verifying later reads both back and sends
 * them with the code, so a code can still be verified after the screen was mounted anew. A code
 * that arrives with the route is verified at once. Failures become a banner or an error dialog,
 * depending on how far the sign-in got.
 */
import { isAxiosError } from 'axios';
import { useCallback, useEffect, useState } from 'react';
import { Analytics, Events } from '@/core/analytics';
import { isSessionEnded, KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { AuthState } from '@/core/store';
import { storage } from '@/platform/device/storage';
import { authManager } from '@/platform/services/authentication';
import { useCancelSignInOnLeave } from '../forms/useCancelSignInOnLeave';
import { type PasswordlessLoginParams, passwordlessLoginRouteName, routeForSessionStatus } from '../routes';
import { hasSession } from '../session/session';
import { signInWithSessionCredentials } from '../session/signIn';
import { navigateTo } from './navigationRef';

/**
 * Both keys are written together after a successful request, so that the stored session belongs to
 * the stored user name.
 */
const usernameKey = 'passwordless-username';
const sessionKey = 'passwordless-session';

/** Counts the requests for an e-mail. Only the latest e-mail's code works, and only with its own session. */
let emailRequests = 0;

const source = { Source: 'Passwordless' };

type Banner = { title: string; text: string };

/** Requests a passcode by e-mail and signs in with it. Calls `giveUp` immediately if no user name is known. */
export function usePasscodeSignIn({ username, challengeCode }: PasswordlessLoginParams, giveUp: () => void) {
  const [isVerifying, setIsVerifying] = useState(false);
  const [banner, setBanner] = useState<Banner>();
  useCancelSignInOnLeave(isVerifying);

  /** Reads the user name and session of the last passcode e-mail. */
  const readRequest = useCallback(async () => {
    const stored = new Map(await storage.multiGet([usernameKey, sessionKey]));
    // A user name from the route wins over the stored one, and an empty one falls through to it.
    return { username: username || stored.get(usernameKey), session: stored.get(sessionKey) ?? '' };
  }, [username]);

  const verify = useCallback(
    async (code: string | undefined) => {
      setIsVerifying(true);
      try {
        const { username, session } = await readRequest();
        // Without a user name or code this ends silently, and the finally block still clears the
        // busy state.
        if (!username || !code) return;
        void Analytics.track(Events.auth.signIn, source);
        const tokens = await authManager.attemptSignIn(() =>
          restApiClient.verifyChallengeCode({ username, session, code }),
        );
        const status = await signInWithSessionCredentials(tokens);
        // Thrown inside the try block, so that a sign-in that ends in another state is handled
        // like a rejected request.
        if (status.state !== AuthState.SignedIn) throw new Error('Unable to log in');
        void Analytics.track(Events.auth.signInCompleted, source);
        navigateTo(routeForSessionStatus(status));
      } catch (failure) {
        // With a session in place the passcode was not the problem, so the actual error is shown
        // instead of the passcode banner.
        if (hasSession()) return presentKWError(new KWError(failure));
        // A sign-in whose session has ended shows no message.
        if (isSessionEnded(failure)) return;
        void Analytics.track(Events.auth.invalidPasscodeForPasswordless);
        setBanner({
          title: t('invalid-passcode-heading', { defaultValue: 'Invalid Passcode' }),
          text: t('invalid-passcode-help-message', { defaultValue: 'Please double check the passcode and try again.' }),
        });
      } finally {
        setIsVerifying(false);
      }
    },
    [readRequest],
  );

  // This must come before the effect that requests a new e-mail, whose session would replace this code's.
  useEffect(() => {
    // Starts reading storage before the request below can write to it, so the code is paired with
    // the session that was stored when the link was opened.
    if (challengeCode) void verify(challengeCode);
  }, [challengeCode, verify]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: send one e-mail per mount
  useEffect(() => {
    async function requestEmail() {
      const { username } = await readRequest();
      // Checked before the counter goes up, so giving up doesn't make an earlier request outdated.
      if (!username) return giveUp();
      emailRequests += 1;
      // If the screen is mounted twice in quick succession, the requests get numbers 1 and 2. When
      // the answer to number 1 arrives, the counter is at 2 and its session is dropped, even if it
      // arrives last.
      const request = emailRequests;
      try {
        const { session } = await restApiClient.sendLoginEmail({ username, routeName: passwordlessLoginRouteName });
        void Analytics.track(Events.auth.logInEmailSent, source);
        if (request !== emailRequests) return;
        // Not awaited. A failed write is only reported, and the user sees no banner for it.
        storage
          .multiSet([
            [usernameKey, username],
            [sessionKey, session ?? ''],
          ])
          .catch(errorClient.notify);
      } catch (failure) {
        const error = isAxiosError(failure) ? failure.response?.data : undefined;
        void Analytics.track(Events.auth.logInEmailFailed, { ...source, error });
        setBanner({
          title: t('something-went-wrong-sending-email-confirmation', { defaultValue: 'Something Went Wrong' }),
          text: t('failed-email-confirmation-sending-help-message', {
            defaultValue: 'Please go back and try logging in with an email confirmation again.',
          }),
        });
      }
    }
    // Catches what the inner try block doesn't cover, such as a failed read of storage.
    requestEmail().catch(errorClient.notify);
  }, []);

  return { banner, isVerifying, verify };
}
