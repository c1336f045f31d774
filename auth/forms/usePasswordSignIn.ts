/*
 * Runs the password sign-in of a form and returns the function that starts it. The username is
 * first checked for a likely typing mistake; then the form is marked busy, and beforeSignIn, the
 * sign-in and afterSignIn run in that order. Progress goes back to the form through dispatch. A
 * failure in one of the last three steps leads to the form's banner, an offer to confirm the
 * account or an error dialog.
 */
import type { Dispatch } from 'react';
import { useScreenNavigation } from '@/common/navigation';
import { isInvalidCredentials, isUserUnconfirmed, KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { type Authorizer, useAuthorizer } from '@/core/session';
import { AuthState } from '@/core/store';
import { alertIfSuspectedEmailMistype } from '@/core/validation';
import { showAlert } from '@/platform/views/dialogs';
import { confirmSignUpRoute } from '../routes';
import { hasSession } from '../session/session';
import type { SignInFormAction, SignInFormState } from './signInFormState';
import { useCancelSignInOnLeave } from './useCancelSignInOnLeave';

/**
 * Both callbacks are awaited in the same try block as the sign-in. If beforeSignIn rejects, no
 * sign-in is attempted, and a rejection from either is handled like a failed sign-in.
 */
export type SignInCallbacks = {
  beforeSignIn?: () => unknown;
  afterSignIn?: (status: Awaited<ReturnType<Authorizer['signIn']>>) => unknown;
};

type Form = Pick<SignInFormState, 'username' | 'password' | 'loading'> &
  SignInCallbacks & { dispatch: Dispatch<SignInFormAction>; source: string };

export function usePasswordSignIn({ username, password, loading, dispatch, source, beforeSignIn, afterSignIn }: Form) {
  const authorizer = useAuthorizer();
  const navigation = useScreenNavigation();
  useCancelSignInOnLeave(loading);

  async function signIn() {
    dispatch({ type: 'signInStarted' });
    try {
      await beforeSignIn?.();
      const status = await authorizer.signIn(username.trim(), password.trim());
      await afterSignIn?.(status);
      // After a successful sign-in the form stays busy until its screen unmounts.
      if (status.state !== AuthState.SignedIn) dispatch({ type: 'signInFinished' });
    } catch (failure) {
      // afterSignIn can fail too, when a session already exists. Such an error doesn't count as
      // wrong credentials and gets a dialog instead of the banner.
      const credentialsWereInvalid = !hasSession() && isInvalidCredentials(failure);
      dispatch({ type: 'signInFinished', credentialsWereInvalid });
      const error = new KWError(failure);
      if (isUserUnconfirmed(failure)) offerConfirmation(error);
      else if (!credentialsWereInvalid) await presentKWError(error);
    }
  }

  function offerConfirmation({ title, description }: KWError) {
    showAlert(title, description, [
      { text: t('cancel-destructive-action-button', { defaultValue: 'Cancel' }), style: 'cancel' },
      {
        text: t('confirm-action-button', { defaultValue: 'Confirm' }),
        onPress: () =>
          navigation.navigate(
            ...confirmSignUpRoute({ username, password, resendAutomatically: true, fromScreen: source }),
          ),
      },
    ]);
  }

  return async () => {
    // The check of loading stops a second attempt from a repeated press or the return key. signIn
    // is handed over as a callback, so the mistype check decides when it runs.
    if (!loading) await alertIfSuspectedEmailMistype(username, signIn);
  };
}
