import { useApolloClient } from '@apollo/client/react';
import { createContext, type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { useLatestRequest } from '@/common/helpers';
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

/** Provides a research participant's tasks to all components that show them. */
export function TodayContainer({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const [state, setState] = useState(nothingYet);
  const startRequest = useLatestRequest();
  const isAsked = useRef(false);
  const isFirstLoad = useRef(true);

  const load = useCallback(() => {
    const isLatest = startRequest();
    // At the start, the active account's provider has just fetched the same mappings.
    const mappingsPolicy = isFirstLoad.current ? 'cache-first' : 'network-only';
    isFirstLoad.current = false;
    const keep = async (read: Promise<Partial<TodayState>>, otherwise: Partial<TodayState> = {}) => {
      // The GraphQL client has already reported the failure, and the previous data stays.
      const changes = await read.catch(() => otherwise);
      if (isLatest()) setState((current) => ({ ...current, ...changes }));
    };
    setState((current) => ({ ...current, isConsentLoading: true }));
    void keep(
      getAllConsentsForUser(client, mappingsPolicy).then((consent) => ({ consent, isConsentLoading: false })),
      { isConsentLoading: false },
    );
    void keep(getAllSurveyResponsesForUser(client, mappingsPolicy).then((survey) => ({ survey })));
    void keep(
      getIncompleteProgramActivities(client).then((incompleteActivitiesCount) => ({ incompleteActivitiesCount })),
    );
  }, [client, startRequest]);

  /** Calls in the same tick, for example from the components of a screen that mounts, share one load. */
  const refetch = useCallback(() => {
    if (isAsked.current) return;
    isAsked.current = true;
    queueMicrotask(() => {
      isAsked.current = false;
      load();
    });
  }, [load]);

  const today = useMemo(() => ({ ...state, refetch }), [state, refetch]);
  return <TodayContext value={today}>{children}</TodayContext>;
}
