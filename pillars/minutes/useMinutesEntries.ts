import { useApolloClient } from '@apollo/client/react';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { endOfDay } from 'date-fns/endOfDay';
import { isToday } from 'date-fns/isToday';
import { subSeconds } from 'date-fns/subSeconds';
import { Analytics, Events } from '@/core/analytics';
import { presentKWError } from '@/core/errors';
import { localISOString } from '@/core/format';
import { trackingPropertiesForProcedureType } from '@/graphql/coding';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import {
  type CodeDisplay,
  incrementOvraPoints,
  isSameProcedure,
  readProcedureCache,
  useCreateProcedure,
  useDeleteResourceInMutationCache,
} from '@/health';
import { calculateTodayMinutes, StartOrEnd } from '../entries/pillarRules';
import { useEntries } from '../entries/useEntries';
import { useValidationMethods } from '../limits/validation';
import { deleteProcedureEntry } from '../procedures/deleteProcedure';
import { celebrateDailyTarget } from '../sections/toastContainer';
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

  return async (seconds: number, codeDisplay: CodeDisplay, day: Date = new Date()) => {
    const end = isToday(day) ? new Date() : endOfDay(day);
    const start = subSeconds(end, seconds);
    const week = historyOfWeek(minutesPillar, end);
    const listed = readProcedureCache(week, client)?.map(({ node }) => node);
    const added = differenceInMinutes(end, start);
    const total = calculateTodayMinutes(listed, StartOrEnd.End, end) + added;

    if (isToday(day) && total >= target) void celebrateDailyTarget(toastKey);
    if (!notGreaterThan(60 * total, maxSeconds, maxWarning)) return undefined;
    const takePointsBack = incrementOvraPoints(added, pillar, client, localISOString(end));
    try {
      const created = await createProcedure(start, end, week, codeDisplay);
      void Analytics.track(Events.pillar.itemAdded, trackingPropertiesForProcedureType(procedureType));
      return created;
    } catch (failure) {
      takePointsBack();
      void presentKWError(creationError(failure));
      return undefined;
    }
  };
}

export const useMinutesEntries = (minutesPillar: MinutesPillar) =>
  useEntries(useAddMinutes(minutesPillar), useDeleteMinutes(minutesPillar), isSameProcedure);

/** Deletes an entry with its points, and tells the user if that fails. */
export function useDeleteMinutes(minutesPillar: MinutesPillar) {
  const { pillar, procedureType } = minutesPillar;
  const client = useApolloClient();
  const deleteResource = useDeleteResourceInMutationCache(pillar);

  return async (procedure: FullProcedureFragment) => {
    const { start, end } = procedure.performedPeriod ?? {};
    const lastDay = end ? new Date(end) : new Date();
    const takeBack = incrementOvraPoints(-minutesOf(procedure), pillar, client, localISOString(lastDay));
    const { dates } = historyOfWeek(minutesPillar, lastDay);
    const period = [start ?? localISOString(), end] as const;
    const isDeleted = await deleteProcedureEntry(procedure.id, dates, client, procedureType, deleteResource, period);
    if (!isDeleted) takeBack();
  };
}
