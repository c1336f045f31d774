/*
 * Confirms a new account and then signs in with the password the user chose at sign-up. A typed
 * code and a code from an e-mail link both go through the same confirm function, which lets one
 * attempt run at a time. They differ in who reports a failure: typed codes are handled here, while
 * a failure from a link goes back to the link observer, which presents it. The hook also sends the
 * e-mail again, on mount or on request.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { isCodeInvalid, KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { useAuthorizer } from '@/core/session';
import { generateSupportEmail, SupportEmailType } from '@/core/support';
import { getPreferredLocales } from '@/core/units';
import { showAlert } from '@/platform/views/dialogs';
import { useCancelSignInOnLeave } from '../forms/useCancelSignInOnLeave';
import type { ConfirmSignUpParams } from '../routes';
import { useOnboardingContext } from './OnboardingContext';

/** Confirms a new account, by a typed code or by the link of the e-mail, and signs in. */
export function useSignUpConfirmation({
  username = '',
  password = '',
  email: knownEmail = '',
  resendAutomatically,
}: Partial<ConfirmSignUpParams>) {
  const onboarding = useOnboardingContext();
  const authorizer = useAuthorizer();
  const [email, setEmail] = useState(knownEmail);
  const [isBusy, setIsBusy] = useState(false);
  // A ref, because it changes immediately. The busy state only changes with the next render, so a
  // link that arrives just after a typed code would still see the old value.
  const isRunning = useRef(false);
  const wasCodeInvalid = useRef(false);
  useCancelSignInOnLeave(isBusy);

  const confirm = useCallback(
    async (code: string) => {
      // A second call resolves without doing anything, so its caller can't tell it from a success.
      if (isRunning.current) return;
      isRunning.current = true;
      setIsBusy(true);
      try {
        await onboarding.confirmSignUp(code, username);
        await onboarding.signInAndRedirect(username, password);
      } finally {
        isRunning.current = false;
        setIsBusy(false);
      }
    },
    [onboarding, username, password],
  );

  // While this is registered, the link observer leaves confirming and navigating to this hook. The
  // function changes with the user name or password, and the cleanup removes the old one so that a
  // link doesn't run both.
  useEffect(() => {
    onboarding.addConfirmSignupLinkListener(confirm);
    return () => onboarding.removeConfirmSignupLinkListener(confirm);
  }, [onboarding, confirm]);

  const resend = useCallback(async () => {
    const address = await authorizer.resendConfirmation(username, { acceptLanguage: getPreferredLocales().join(', ') });
    // The address in the server's answer replaces the one from the route, even if the answer has
    // none.
    setEmail(address ?? '');
    return address;
  }, [authorizer, username]);

  useEffect(() => {
    if (resendAutomatically) resend().catch(errorClient.notify);
  }, [resend, resendAutomatically]);

  async function confirmTypedCode(code: string) {
    try {
      await confirm(code);
    } catch (failure) {
      if (!isCodeInvalid(failure)) return presentKWError(new KWError(failure));
      // The first invalid code shows only an OK button. From the second one on, the dialog also
      // offers to report the problem. The ref lasts as long as the screen is mounted.
      presentInvalidCode(failure, { offersReport: wasCodeInvalid.current });
      wasCodeInvalid.current = true;
    }
  }

  // Failures are reported to monitoring only, and no dialog is shown for them.
  const resendOnRequest = () => resend().then(presentLinkSent, errorClient.notify);

  return { email, isBusy, confirmTypedCode, resendOnRequest };
}

function presentInvalidCode(failure: unknown, { offersReport }: { offersReport: boolean }) {
  const report = {
    text: t('Report'),
    onPress: () => generateSupportEmail(SupportEmailType.ERROR, { error: new KWError(failure) }),
  };
  showAlert(
    t('Invalid Code'),
    t(
      'Please check the code that you received in your email and try again. It may be in your junk/spam folder.\n\nOr you could tap on the blue "Verify Email" button contained in the email.',
    ),
    [...(offersReport ? [report] : []), { text: t('OK') }],
  );
}

function presentLinkSent(address: string | null) {
  showAlert(
    t('Link Sent'),
    address
      ? t('A verification link was sent to {{email}}', { email: address })
      : t('A verification link was sent to your email address'),
    [{ text: t('dismiss-action-button', { defaultValue: 'Dismiss' }) }],
  );
}
