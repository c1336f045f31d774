/*
 * Holds a survey back until the consents for its project are settled. For each pair of account and
 * project an effect reads the stored directives, asks for what is still required, and then either
 * marks the project as cleared or closes the survey. A check for the latest request keeps slow
 * answers for an earlier project from doing either.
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

/** Asks for the consents that the project still needs. True once the user may answer the survey. */
export function useSurveyConsent(projectId: string, account: string, closeSurvey: () => void) {
  const { requireConsent } = useRequireConsent();
  const startRequest = useLatestRequest();
  // Stores which project was cleared instead of a plain flag. When the project changes, the result
  // is false in that same render, before the effect has even run.
  const [clearedFor, setClearedFor] = useState<string>();
  const project = `${account}/${projectId}`;

  const ask = useEffectEvent(async (isLatest: () => boolean) => {
    const directives = await fetchConsentDirectives(projectId, account);
    const hasDeclined = hasDeclinedConsent(directives);
    // An earlier refusal already decides the outcome, so no further consents are looked up.
    const consents = hasDeclined ? [] : await requiredConsentsAmong(directives, projectId, account);
    // Both reads take time. If the project has changed meanwhile, this run must neither explain,
    // ask, close nor clear.
    if (!isLatest()) return;
    if (hasDeclined) {
      explainDecline();
      return closeSurvey();
    }
    if (consents.length === 0) return setClearedFor(project);
    const result = await requireConsent(
      consents.map((consent) => ({
        form: consent.form,
        dataReplicationAccounts: detectDataReplicationAccounts({ destinationAccountId: account, directive: consent }),
        onAccept: () => recordConsentDirective(consent, account, true),
        onDecline: () => recordConsentDirective(consent, account, false),
      })),
      t('You will not be able to take this survey and will lose access to this project if you decline this agreement.'),
      true,
      closeSurvey,
    );
    // Any result other than acceptance closes the survey.
    if (result === ConsentResult.Accepted) setClearedFor(project);
    else closeSurvey();
  });
  const refuse = useEffectEvent((failure: unknown) => {
    void presentKWError(failure);
    closeSurvey();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each project has its own consents
  useEffect(() => {
    const isLatest = startRequest();
    ask(isLatest).catch((failure) => isLatest() && refuse(failure));
  }, [project]);

  return clearedFor === project;
}

const explainDecline = () =>
  showAlert(
    t('Agreement Declined'),
    t(
      'You declined one of this project\'s agreements, so you can\'t take its surveys. If you change your mind, you can still accept it under "Today".',
    ),
  );
