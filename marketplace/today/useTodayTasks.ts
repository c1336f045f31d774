/*
 * Sorts the consents and surveys held by the today context into new and done tasks, optionally for
 * a single account. The context owns the data and the loading; this hook only filters it and asks
 * for a refetch.
 */
import { useContext, useEffect, useMemo } from 'react';
import { TodayContext } from './TodayContainer';
import type { TodayTask } from './todayTasks';

/** The open and completed tasks of one account, or of all. Refetches on mount. */
export function useTodayTasks({ account }: { account?: string } = {}) {
  const { consent, isConsentLoading, survey, incompleteActivitiesCount, refetch } = useContext(TodayContext);
  useEffect(refetch, [refetch]);

  // Consents and surveys use different status words, so each list passes both. A consent that is
  // neither proposed, active nor rejected appears in neither list.
  const tasks = useMemo(() => {
    const isWanted = (accountId: string) => !account || accountId === account;
    const consents = consent.filter(({ accountId }) => isWanted(accountId));
    const surveys = (survey ?? []).filter((task) => isWanted(task.account));
    const withStatus = (consentStatus: string[], surveyStatus: string): TodayTask[] => [
      ...consents.filter(({ status }) => consentStatus.includes(status)),
      ...surveys.filter(({ status }) => status === surveyStatus),
    ];
    return {
      newTasks: withStatus(['proposed'], 'in-progress'),
      doneTasks: withStatus(['active', 'rejected'], 'completed'),
    };
  }, [consent, survey, account]);

  // A null `survey` means not loaded yet, while an empty array means there are none.
  return { ...tasks, loading: isConsentLoading || survey === null, incompleteActivitiesCount, refetch };
}
