import { useApolloClient } from '@apollo/client/react';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { endOfDay } from 'date-fns/endOfDay';
import { isToday } from 'date-fns/isToday';
import { subSeconds } from 'date-fns/subSeconds';
import { useRef } from 'react';
import { useStableCallback } from '@/common/helpers';
import { Analytics, Events } from '@/core/analytics';
import { presentKWError } from '@/core/errors';
import { localISOString } from '@/core/format';
import { trackingPropertiesForProcedureType } from '@/graphql/coding';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import {
  type CodeDisplay,
  incrementOvraPoints,
  readProcedureCache,
  useCreateProcedure,
  useDeleteResourceInMutationCache,
} from '@/health';
import { calculateTodayMinutes, StartOrEnd } from '../entries/pillarRules';
import { useValidationMethods } from '../limits/validation';
import { deleteProcedureEntry } from '../procedures/deleteProcedure';
import { useDailyTargetToast } from '../sections/toastContainer';
import { historyOfWeek, type MinutesPillar, maxWarning, minutesOf } from './minutesPillar';

/**
 * Adds an entry that ends now, or at the end of an earlier day. The function also works after its screen has closed: a
 * meditation can end later.
 */
export function useAddMinutes(minutesPillar: MinutesPillar) {
  const { pillar, procedureType, target, maxSeconds, toastKey, creationError } = minutesPillar;
  const client = useApolloClient();
  const { notGreaterThan } = useValidationMethods();
  const createProcedure = useCreateProcedure(pillar);
  const congratulate = useDailyTargetToast(toastKey);

  return useStableCallback(async (seconds: number, codeDisplay: CodeDisplay, day: Date = new Date()) => {
    const end = isToday(day) ? new Date() : endOfDay(day);
    const start = subSeconds(end, seconds);
    const week = historyOfWeek(minutesPillar, end);
    const listed = readProcedureCache(week, client)?.map(({ node }) => node);
    const added = differenceInMinutes(end, start);
    const total = calculateTodayMinutes(listed, StartOrEnd.End, end) + added;

    if (isToday(day) && total >= target) congratulate();
    if (!notGreaterThan(60 * total, maxSeconds, maxWarning)) return;
    const takePointsBack = incrementOvraPoints(added, pillar, client, localISOString(end));
    try {
      await createProcedure(start, end, week, codeDisplay);
    } catch (failure) {
      takePointsBack();
      return presentKWError(creationError(failure));
    }
    void Analytics.track(Events.pillar.itemAdded, trackingPropertiesForProcedureType(procedureType));
  });
}

/** Adds entries, and also deletes one that is still being saved: then the user has just tapped the wrong type. */
export function useMinutesEntries(minutesPillar: MinutesPillar) {
  const client = useApolloClient();
  const add = useAddMinutes(minutesPillar);
  const remove = useDeleteMinutes(minutesPillar);
  const saving = useRef<Promise<unknown>>(undefined);

  return {
    add(...entry: Parameters<typeof add>) {
      saving.current = Promise.all([saving.current, add(...entry)]);
    },
    async remove(procedure: FullProcedureFragment) {
      if (!procedure.id.includes('optimistic')) return remove(procedure);
      await saving.current;
      const { start, end } = procedure.performedPeriod ?? {};
      const week = historyOfWeek(minutesPillar, new Date(end ?? Date.now()));
      const saved = readProcedureCache(week, client)?.find(
        ({ node: { performedPeriod } }) =>
          isSameTime(performedPeriod?.start, start) && isSameTime(performedPeriod?.end, end),
      );
      if (saved) await remove(saved.node);
    },
  };
}

const isSameTime = (one?: string | null, other?: string | null) => Date.parse(one ?? '') === Date.parse(other ?? '');

/** Deletes an entry with its points, and tells the user if that fails. */
export function useDeleteMinutes(minutesPillar: MinutesPillar) {
  const { pillar, procedureType } = minutesPillar;
  const client = useApolloClient();
  const deleteResource = useDeleteResourceInMutationCache(pillar);

  return useStableCallback(async (procedure: FullProcedureFragment) => {
    const { start, end } = procedure.performedPeriod ?? {};
    const lastDay = end ? new Date(end) : new Date();
    const takeBack = incrementOvraPoints(-minutesOf(procedure), pillar, client, localISOString(lastDay));
    const { dates } = historyOfWeek(minutesPillar, lastDay);
    const period = [start ?? localISOString(), end] as const;
    const isDeleted = await deleteProcedureEntry(procedure.id, dates, client, procedureType, deleteResource, period);
    if (!isDeleted) takeBack();
  });
}
