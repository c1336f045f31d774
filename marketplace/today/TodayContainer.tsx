import { useApolloClient } from '@apollo/client/react';
import { createContext, type ReactNode, useCallback, useMemo, useRef } from 'react';
import { useBusy, useNewest } from '@/common/helpers';
import {
  type ConsentTask,
  getAllConsentsForUser,
  getAllSurveyResponsesForUser,
  getIncompleteProgramActivities,
  type SurveyTask,
} from './todayTasks';

type TodayState = {
  consent: ConsentTask[];
  isConsentLoading: boolean;
  /** Null until the surveys have loaded once. */
  survey: SurveyTask[] | null;
  incompleteActivitiesCount: number;
};

const nothingYet: TodayState = { consent: [], isConsentLoading: false, survey: null, incompleteActivitiesCount: 0 };

export const TodayContext = createContext({ ...nothingYet, refetch: () => {} });

/** For those who only refetch: they don't render again with each response. */
export const RefetchTodayContext = createContext(() => {});

/** The GraphQL client has already reported the failure, and the previous data stays. */
const ignoreFailure = () => undefined;

/** Provides a research participant's tasks to all components that show them. */
export function TodayContainer({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const [consent, followConsent] = useNewest(nothingYet.consent);
  const [survey, followSurvey] = useNewest(nothingYet.survey);
  const [incompleteActivitiesCount, followCount] = useNewest(nothingYet.incompleteActivitiesCount);
  const [isConsentLoading, whileLoadingConsent] = useBusy();
  const isAsked = useRef(false);
  const isFirstLoad = useRef(true);

  const load = useCallback(() => {
    // At the start, the active account's provider has just fetched the same mappings.
    const mappingsPolicy = isFirstLoad.current ? 'cache-first' : 'network-only';
    isFirstLoad.current = false;
    whileLoadingConsent(() => followConsent(getAllConsentsForUser(client, mappingsPolicy))).catch(ignoreFailure);
    followSurvey(getAllSurveyResponsesForUser(client, mappingsPolicy)).catch(ignoreFailure);
    followCount(getIncompleteProgramActivities(client)).catch(ignoreFailure);
  }, [client, whileLoadingConsent, followConsent, followSurvey, followCount]);

  /** Calls in the same tick, for example from the components of a screen that mounts, share one load. */
  const refetch = useCallback(() => {
    if (isAsked.current) return;
    isAsked.current = true;
    queueMicrotask(() => {
      isAsked.current = false;
      load();
    });
  }, [load]);

  const today = useMemo(
    () => ({ consent, isConsentLoading, survey, incompleteActivitiesCount, refetch }),
    [consent, isConsentLoading, survey, incompleteActivitiesCount, refetch],
  );
  return (
    <RefetchTodayContext value={refetch}>
      <TodayContext value={today}>{children}</TodayContext>
    </RefetchTodayContext>
  );
}
