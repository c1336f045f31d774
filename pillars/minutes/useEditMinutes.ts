/*
 * Holds the duration of an existing entry while it is edited, then saves or deletes the entry. The
 * seconds start from the stored period and change only in local state until update turns them back
 * into a start and an end. The change goes through useEntryChanges with the difference in minutes
 * and the new day total, and the mutation runs as its callback. Deleting reuses the function from
 * useDeleteMinutes.
 */
import { useApolloClient } from '@apollo/client/react';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { type CodeDisplay, useAddResourceToMutationCache } from '@/health';
import { addToNearestInterval } from '../entries/pillarRules';
import { useEntryChanges } from '../entries/useEntryChanges';
import { mutationUpdateProcedure } from '../procedures/updateProcedure';
import { addToRecentProcedures } from '../recents/recentProcedures';
import { historyOfWeek, listedMinutes, type MinutesPillar, minutesOf, periodUntil } from './minutesPillar';
import { useDeleteMinutes } from './useMinutesEntries';

const secondsOf = ({ performedPeriod }: FullProcedureFragment) => {
  const { start, end } = performedPeriod ?? {};
  return start && end ? (Date.parse(end) - Date.parse(start)) / 1000 : 0;
};

/** Changes an entry's duration and type. Its end stays, unless the entry would then start on the day before. */
export function useEditMinutes(minutesPillar: MinutesPillar, procedure: FullProcedureFragment, type?: CodeDisplay) {
  const { pillar, procedureType, recentsKey } = minutesPillar;
  const client = useApolloClient();
  const { change } = useEntryChanges(minutesPillar);
  const addToLocalCache = useAddResourceToMutationCache(pillar);
  const deleteMinutes = useDeleteMinutes(minutesPillar);
  const [seconds, setSeconds] = useState(() => secondsOf(procedure));

  const addSeconds = (step: number) =>
    setSeconds((shown) => {
      // A step that would take the duration below zero is ignored, so the shown value stays as it
      // was. Exactly zero is accepted.
      const changed = addToNearestInterval(shown, step);
      return changed < 0 ? shown : changed;
    });

  async function update() {
    const { performedPeriod: stored } = procedure;
    const storedEnd = new Date(stored?.end ?? Date.now());
    // The limit is the start of the day on which the stored entry began. An entry from 00:10 to
    // 00:30 stretched to 45 minutes would start at 23:45 the day before, so it becomes 00:00 to
    // 00:45.
    const { start, end } = periodUntil(storedEnd, seconds, startOfDay(new Date(stored?.start ?? storedEnd)));
    const week = historyOfWeek(minutesPillar, end);
    // Only the difference counts, because the listed minutes already include the stored entry.
    // Going from 20 to 45 minutes gives 25, and shortening gives a negative amount.
    const amount = differenceInMinutes(end, start) - minutesOf(procedure);
    const total = listedMinutes(minutesPillar, end, client) + amount;
    const isChanged = await change({ amount, date: end, total }, () =>
      mutationUpdateProcedure(procedure, start, end, procedureType, client, addToLocalCache, type, week),
    );
    // The type is remembered only after the change has succeeded and only if one was passed.
    if (isChanged && type) await addToRecentProcedures(type, Math.floor(seconds), recentsKey);
    return isChanged;
  }

  return { seconds, addSeconds, update, remove: () => deleteMinutes(procedure) };
}
