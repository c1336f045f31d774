import { useApolloClient } from '@apollo/client/react';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { subSeconds } from 'date-fns/subSeconds';
import { useRef, useState } from 'react';
import { Analytics, Events } from '@/core/analytics';
import { presentKWError } from '@/core/errors';
import { localISOString } from '@/core/format';
import { trackingPropertiesForProcedureType } from '@/graphql/coding';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { type CodeDisplay, incrementOvraPoints, readProcedureCache, useAddResourceToMutationCache } from '@/health';
import { addToNearestInterval, calculateTodayMinutes, StartOrEnd } from '../entries/pillarRules';
import { useValidationMethods } from '../limits/validation';
import { mutationUpdateProcedure } from '../procedures/updateProcedure';
import { addToRecentProcedures } from '../sections/recentProcedures';
import { historyOfWeek, type MinutesPillar, maxWarning, minutesOf } from './minutesPillar';
import { useDeleteMinutes } from './useMinutesEntries';

const secondsOf = ({ performedPeriod }: FullProcedureFragment) => {
  const { start, end } = performedPeriod ?? {};
  return start && end ? (Date.parse(end) - Date.parse(start)) / 1000 : 0;
};

/** Changes an entry's duration and type. Its end stays, and a duration of zero deletes it. */
export function useEditMinutes(minutesPillar: MinutesPillar, procedure: FullProcedureFragment, type?: CodeDisplay) {
  const { pillar, procedureType, maxSeconds, recentsKey, updateError } = minutesPillar;
  const client = useApolloClient();
  const { notGreaterThan } = useValidationMethods();
  const addToLocalCache = useAddResourceToMutationCache(pillar);
  const deleteMinutes = useDeleteMinutes(minutesPillar);
  const [seconds, setSeconds] = useState(() => secondsOf(procedure));
  const [end] = useState(() => new Date(procedure.performedPeriod?.end ?? Date.now()));
  const isSaving = useRef(false);

  async function update() {
    const start = subSeconds(end, seconds);
    const week = historyOfWeek(minutesPillar, end);
    const listed = readProcedureCache(week, client)?.map(({ node }) => node);
    const change = differenceInMinutes(end, start) - minutesOf(procedure);
    const total = calculateTodayMinutes(listed, StartOrEnd.End, end) + change;
    if (!notGreaterThan(60 * total, maxSeconds, maxWarning)) return false;
    try {
      await mutationUpdateProcedure(procedure.id, start, end, procedureType, client, addToLocalCache, type, week);
    } catch (failure) {
      await presentKWError(updateError(failure));
      return false;
    }
    incrementOvraPoints(change, pillar, client, localISOString(end));
    if (type) await addToRecentProcedures(type, Math.floor(seconds), recentsKey);
    void Analytics.track(Events.pillar.itemEdited, trackingPropertiesForProcedureType(procedureType));
    return true;
  }

  /** Resolves with what has become of the entry, or with nothing if the screen stays open. */
  async function save(): Promise<'saved' | 'deleted' | undefined> {
    if (isSaving.current) return undefined;
    isSaving.current = true;
    if (seconds === 0) {
      await deleteMinutes(procedure);
      return 'deleted';
    }
    if (await update()) return 'saved';
    isSaving.current = false;
    return undefined;
  }

  const addSeconds = (step: number) =>
    setSeconds((shown) => {
      const changed = addToNearestInterval(shown, step);
      return changed < 0 ? shown : changed;
    });

  return { seconds, addSeconds, save };
}
