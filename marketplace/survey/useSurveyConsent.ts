/*
 * Settles whether a user may answer a project's survey: loads the consent directives, turns away
 * those who declined earlier, and asks the others for what is missing. A refusal, a dismissal and
 * a failed load all end in the same refusal, which also notifies the caller.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  ConsentResult,
  detectDataReplicationAccounts,
  fetchConsentDirectives,
  hasDeclinedConsent,
  recordConsentDirective,
  requiredConsentsAmong,
  useRequireConsent,
} from '@/auth';
import { useLatestRequest } from '@/common/helpers';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';

/**
 * Asks for the consents that the project still needs. Returns whether the user may answer the survey, or undefined while
 * that is open.
 */
export function useSurveyConsent(projectId: string, account: string, onRefused: () => void) {
  const { requireConsent } = useRequireConsent();
  const startRequest = useLatestRequest();
  // The account is part of the key, so switching accounts starts a new check as well.
  const project = `${account}/${projectId}`;
  const [outcome, setOutcome] = useState<{ project: string; isAllowed: boolean }>();
  const allow = () => setOutcome({ project, isAllowed: true });
  function refuse() {
    setOutcome({ project, isAllowed: false });
    onRefused();
  }

  // An effect event sees the latest callbacks without being a dependency, so a new onRefused
  // function on each render doesn't restart the check.
  const ask = useEffectEvent(async (isLatest: () => boolean) => {
    const directives = await fetchConsentDirectives(projectId, account);
    const hasDeclined = hasDeclinedConsent(directives);
    const consents = hasDeclined ? [] : await requiredConsentsAmong(directives, projectId, account);
    // The project may have changed during the requests. An outdated run must not show an alert or
    // close the survey.
    if (!isLatest()) return;
    if (hasDeclined) {
      explainDecline();
      return refuse();
    }
    if (consents.length === 0) return allow();
    // Each consent records its own answer through its callbacks. The overall result only decides
    // about the survey, and anything but Accepted refuses it.
    const result = await requireConsent(
      consents.map((consent) => ({
        form: consent.form,
        dataReplicationAccounts: detectDataReplicationAccounts({ destinationAccountId: account, directive: consent }),
        onAccept: () => recordConsentDirective(consent, account, true),
        onDecline: () => recordConsentDirective(consent, account, false),
      })),
      t('You will not be able to take this survey and will lose access to this project if you decline this agreement.'),
      true,
      refuse,
    );
    if (result === ConsentResult.Accepted) allow();
    else refuse();
  });
  const fail = useEffectEvent((failure: unknown) => {
    void presentKWError(failure);
    refuse();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each project has its own consents
  useEffect(() => {
    const isLatest = startRequest();
    ask(isLatest).catch((failure) => isLatest() && fail(failure));
  }, [project]);

  // After a change of project, the old outcome stays in the state until the new check ends. An
  // outcome for "a/1" read under "a/2" therefore gives undefined, not the old answer.
  return outcome?.project === project ? outcome.isAllowed : undefined;
}

const explainDecline = () =>
  showAlert(
    t('Agreement Declined'),
    t(
      'You declined one of this project\'s agreements, so you can\'t take its surveys. If you change your mind, you can still accept it under "Today".',
    ),
  );
