/*
 * Polls for app agreements that the signed-in user still has to accept and prompts for them once.
 * Each run decides whether a check is needed, fetches what is due, records what was accepted
 * before sign-up and announces the rest. The dialog leads to the consent screen, where accepting
 * records the consent and declining logs the user out. Two flags shared by the inner functions
 * tell whether polling has ended and whether the dialog was shown.
 */
import { Analytics, Events } from '@/core/analytics';
import { CONSUMER_ACCOUNT_ID } from '@/core/config';
import { KWError } from '@/core/errors';
import { Feature, hasFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { showAlert } from '@/platform/views/dialogs';
import { getAppConsentProjects } from './agreements';
import { fetchRequiredConsents, type RequiredConsent, recordConsentDirective } from './consentApi';
import { ConsentResult, consentTitle } from './consentForm';
import { hasUserAcceptedEULA } from './eulaAcceptance';
import { declineWarning, type PreSignUpConsent } from './preSignUpConsent';
import type { useRequireConsent } from './useRequireConsent';

type Check = {
  userId: string;
  preSignUp: PreSignUpConsent;
  requireConsent: ReturnType<typeof useRequireConsent>['requireConsent'];
  logOut: () => Promise<unknown>;
  interval: number;
};

/** Checks immediately and then at each interval. Returns a function that stops it. */
export function consentCheck({ userId, preSignUp, requireConsent, logOut, interval }: Check) {
  let isOver = false;
  // The interval doesn't wait for a slow run, so runs can overlap. This flag still limits them to
  // one dialog.
  let isAnnounced = false;
  const timer = setInterval(run, interval);
  void run();
  return end;

  function end() {
    isOver = true;
    clearInterval(timer);
  }

  async function run() {
    try {
      // Returns without ending the timer, because the feature flag may be switched on later.
      if (!(await isNeeded())) return;
      const pending = await findPendingConsents();
      // The check may have been ended during the requests, and their result must then not be
      // shown.
      if (isOver) return;
      if (pending.length === 0) end();
      else if (!isAnnounced) announce(pending);
    } catch (failure) {
      // The next check retries.
      errorClient.notify(new KWError(failure));
    }
  }

  // The device's storage is read last, only when neither the flag nor an earlier acceptance
  // already calls for a check.
  async function isNeeded() {
    return (
      hasFeatures(Feature.gdprConsent) ||
      preSignUp.hasPreSignUpConsentDirectives ||
      !(await hasUserAcceptedEULA(userId))
    );
  }

  /** Also records what was accepted before there was an account. */
  async function findPendingConsents() {
    const projects = await getAppConsentProjects();
    // One failed request rejects the whole check, so a partial result can't pass for "nothing due"
    // and end the polling.
    const required = await Promise.all(
      projects.map(({ projectId }) => fetchRequiredConsents(projectId, CONSUMER_ACCOUNT_ID)),
    );
    const accepted: RequiredConsent[] = [];
    const pending: RequiredConsent[] = [];
    for (const consent of required.flat())
      (preSignUp.hasPreSignUpConsentDirective(consent) ? accepted : pending).push(consent);
    await Promise.all(accepted.map(accept));
    // Reached only when every acceptance was recorded. After a failure the cache is kept and the
    // next run tries again.
    preSignUp.resetPreSignInConsentCache();
    return pending;
  }

  function announce(pending: RequiredConsent[]) {
    // This stays true after the review, so that the user isn't prompted again until the next sign-in.
    isAnnounced = true;
    void Analytics.track(Events.consent.updatedTerms);
    showAlert(
      t('Updated Agreements'),
      t(
        'We keep adding cool new features to the app that require us to gather more information from you. Sorry for the hassle, but as a result we need to ask you to review and accept the updated agreement.',
      ),
      [
        {
          text: t('Review'),
          onPress: () => void review(pending),
        },
      ],
    );
  }

  async function review(pending: RequiredConsent[]) {
    // The dialog can outlast the session, and pressing its button must then do nothing.
    if (isOver) return;
    const entries = pending
      .map((consent) => ({ form: consent.form, onAccept: () => accept(consent) }))
      .sort((one, other) => consentTitle(one.form).localeCompare(consentTitle(other.form)));
    try {
      if ((await requireConsent(entries, declineWarning())) === ConsentResult.Declined) await logOut();
    } catch (failure) {
      errorClient.notify(failure);
    }
  }
}

const accept = (consent: RequiredConsent) => recordConsentDirective(consent, CONSUMER_ACCOUNT_ID, true);
