import { useApolloClient } from '@apollo/client/react';
import { createContext, type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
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
  /** Null until they have been read once. */
  survey: SurveyTask[] | null;
  incompleteActivitiesCount: number;
};

const nothingYet: TodayState = { consent: [], isConsentLoading: false, survey: null, incompleteActivitiesCount: 0 };

export const TodayContext = createContext({ ...nothingYet, refetch: () => {} });

/** Holds what a research participant has to do, for all who show it. */
export function TodayContainer({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const [state, setState] = useState(nothingYet);
  const latestLoad = useRef(0);
  const isAsked = useRef(false);

  const load = useCallback(() => {
    latestLoad.current += 1;
    const thisLoad = latestLoad.current;
    const keep = async (read: Promise<Partial<TodayState>>, otherwise: Partial<TodayState> = {}) => {
      // The GraphQL client has reported the failure, and what was there stays.
      const changes = await read.catch(() => otherwise);
      // A slow answer must not replace a newer one.
      if (thisLoad === latestLoad.current) setState((current) => ({ ...current, ...changes }));
    };
    setState((current) => ({ ...current, isConsentLoading: true }));
    void keep(
      getAllConsentsForUser(client).then((consent) => ({ consent, isConsentLoading: false })),
      { isConsentLoading: false },
    );
    void keep(getAllSurveyResponsesForUser(client).then((survey) => ({ survey })));
    void keep(
      getIncompleteProgramActivities(client).then((incompleteActivitiesCount) => ({ incompleteActivitiesCount })),
    );
  }, [client]);

  useEffect(
    () => () => {
      latestLoad.current += 1;
    },
    [],
  );

  /** Those who ask at the same moment, such as a screen that opens, share one load. */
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
