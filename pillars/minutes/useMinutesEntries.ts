/*
 * Adds and deletes entries measured in minutes, and joins both functions into one hook for screens
 * that need the pair. Each function works out the entry's period, its whole minutes and the cached
 * week that lists it. It then hands these to useEntryChanges together with a callback that does
 * the actual creating or deleting.
 */
import { useApolloClient } from '@apollo/client/react';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { endOfDay } from 'date-fns/endOfDay';
import { isToday } from 'date-fns/isToday';
import { localISOString } from '@/core/format';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { type CodeDisplay, isSameProcedure, useCreateProcedure, useDeleteResourceInMutationCache } from '@/health';
import { useAddAndDelete } from '../entries/useAddAndDelete';
import { useEntryChanges } from '../entries/useEntryChanges';
import { deleteProcedureEntry } from '../procedures/deleteProcedure';
import { historyOfWeek, listedMinutes, type MinutesPillar, minutesOf, periodUntil } from './minutesPillar';

/**
 * The returned function adds an entry that ends now or, for an earlier day, at the end of that day. It also works after
 * its screen has closed, because a meditation can end later.
 */
export function useAddMinutes(minutesPillar: MinutesPillar) {
  const client = useApolloClient();
  const { add } = useEntryChanges(minutesPillar);
  const createProcedure = useCreateProcedure(minutesPillar.pillar);

  return (seconds: number, codeDisplay: CodeDisplay, day: Date = new Date()) => {
    // The day is compared with today at the moment of the call, not when the hook rendered. Ten
    // minutes on an earlier day run from 23:49:59.999 to 23:59:59.999. Ten minutes added today at
    // 00:05 run from 00:00 to 00:10, so the end can lie slightly ahead of now.
    const { start, end } = periodUntil(isToday(day) ? new Date() : endOfDay(day), seconds);
    // Only whole minutes count, so 90 seconds give 1.
    const amount = differenceInMinutes(end, start);
    // The new entry isn't in the cached list yet, so its minutes are added to those of the day.
    const total = listedMinutes(minutesPillar, end, client) + amount;
    return add({ amount, date: end, total }, () =>
      createProcedure(start, end, historyOfWeek(minutesPillar, end), codeDisplay),
    );
  };
}

export function useDeleteMinutes(minutesPillar: MinutesPillar) {
  const { pillar, procedureType } = minutesPillar;
  const client = useApolloClient();
  const { remove } = useEntryChanges(minutesPillar);
  const deleteResource = useDeleteResourceInMutationCache(pillar);

  return (procedure: FullProcedureFragment) => {
    const { start, end } = procedure.performedPeriod ?? {};
    // The end decides which week's list the entry is removed from, as it does when adding. An
    // entry without an end is treated as ending now and counts for 0 minutes.
    const lastDay = end ? new Date(end) : new Date();
    const { dates } = historyOfWeek(minutesPillar, lastDay);
    const period = [start ?? localISOString(), end] as const;
    return remove(minutesOf(procedure), lastDay, () =>
      deleteProcedureEntry(procedure.id, dates, client, procedureType, deleteResource, period),
    );
  };
}

export const useMinutesEntries = (minutesPillar: MinutesPillar) =>
  useAddAndDelete(useAddMinutes(minutesPillar), useDeleteMinutes(minutesPillar), isSameProcedure);
