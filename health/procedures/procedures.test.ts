/*
 * Runs the hooks that create activities next to the hook that lists a week, against a simulated
 * cloud whose answers can be delayed, held back, failed or lost. Two helpers do the setup: one
 * opens the hooks on a chosen week, the other fills a week until its list needs a second page. The
 * tests then compare what the cloud has stored with what the list shows and what is still pending.
 * The order of steps matters throughout, because a hold or a failure mode has to be in place
 * before the request it is meant for.
 */
import { act, waitFor } from '@testing-library/react';
import { addMinutes } from 'date-fns/addMinutes';
import { subWeeks } from 'date-fns/subWeeks';
import { useState } from 'react';
import { localISOString } from '@/core/format';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import { PillarTypes, ProcedureType } from '@/graphql/coding';
import { openCloud, openHook, stopClock } from '@/testing';
import { usePendingLocalResourcesFromMutationCache } from '../pending/mutationCacheHooks';
import { getMutationCreateProcedureVariables, useCreateProcedure, useCreateTodayProcedure } from './createProcedure';
import { useProcedureHistory } from './procedureHistory';
import { getProcedureHistoryVariables } from './procedureWeek';

/** A Wednesday noon, so that entries which end now start on the same day and in the same week. */
const now = new Date(2026, 2, 11, 12);
// `void` drops the result of `stopClock`, so the test runner gets no return value from this hook.
beforeEach(() => void stopClock(now));

const weekOf = (date: Date) => ({ startDate: getPillarWeekStartDate(date), endDate: getPillarWeekEndDate(date) });
const cardio = { code: 'act-1', display: 'Cardio' };

/**
 * Mounts the creating, pending and listing hooks in one component and returns once the first
 * week's list has loaded. `created` reads the cloud and `shown` reads the rendered list, so a test
 * can compare the two sides by id.
 */
async function open(firstWeek: Date) {
  const opened = await openHook(() => {
    // The day is state, so a test can move to another week without remounting the hooks.
    const [day, showWeekOf] = useState(firstWeek);
    return {
      showWeekOf,
      create: useCreateProcedure(PillarTypes.Activity),
      createToday: useCreateTodayProcedure(PillarTypes.Activity, 'm'),
      pending: usePendingLocalResourcesFromMutationCache(PillarTypes.Activity),
      history: useProcedureHistory({ pillarType: PillarTypes.Activity, ...weekOf(day), primary: true }),
    };
  });
  const { cloud, result } = opened;
  await waitFor(() => expect(result.current.history.loading).toBe(false));
  // The ids that exist before the test acts. Subtracting them leaves just the entries that the
  // test itself has added.
  const known = new Set(cloud.data.procedures.all().map(({ id }) => id));
  return {
    cloud,
    result,
    created: () => cloud.data.procedures.all().filter(({ id }) => !known.has(id)),
    shown: () => result.current.history.data.filter(({ id }) => !known.has(id)).map(({ id }) => id),
  };
}

test('a new activity shows at once, and is taken back when it cannot be saved', async () => {
  const { cloud, result, created, shown } = await open(now);
  const { startDate, endDate } = weekOf(now);
  // The same variables that the mounted list uses. With others, the new entry would go into a
  // different cached list and `shown` would stay empty.
  const week = getProcedureHistoryVariables(ProcedureType.Activity, startDate, endDate);
  cloud.clear();
  cloud.mode('slow', { match: 'CreateProcedureMutation', delay: 100 });
  // Not awaited yet, because the temporary entry has to be seen during the 100 ms before the
  // response.
  const saved = result.current.create(addMinutes(now, -45), now, week, cardio);
  await waitFor(() => expect(shown()).toEqual([expect.stringMatching(/^optimistic_procedure_id\d+$/)]));
  await saved;
  const [stored] = created();
  // A single id means that the stored entry has replaced the temporary one instead of joining it.
  await waitFor(() => expect(shown()).toEqual([stored?.id]));
  expect(stored).toMatchObject({
    code: { coding: [cardio], text: 'Cardio' },
    performedPeriod: { start: localISOString(addMinutes(now, -45)), end: localISOString(now) },
  });
  expect(stored).not.toHaveProperty('status');

  // The list got the entry through the cache update alone, without being loaded again.
  expect(cloud.requests(/GetProceduresQuery/)).toEqual([]);

  cloud.mode('500', { match: 'CreateProcedureMutation' });
  await expect(result.current.createToday(10)).rejects.toThrow();
  // The failed entry is gone, while the one saved earlier stays.
  await waitFor(() => expect(shown()).toEqual([stored?.id]));
  expect(result.current.pending).toEqual([]);
});

test('an activity whose response was lost is not reported as failed, so nobody saves it twice', async () => {
  const { cloud, result, created, shown } = await open(now);
  cloud.mode('lost', { match: 'CreateProcedureMutation' });
  // This must resolve although the mutation's response never arrives: `saveProcedure` catches the
  // failure, looks for a stored entry with the same code and times, and puts that into the list.
  await result.current.createToday(10);
  const [stored] = created();
  await waitFor(() => expect(shown()).toEqual([stored?.id]));
});

test('a new activity stays when an older response replaces the list', async () => {
  const { cloud, result, created, shown } = await open(now);
  // Leaving the week first lets the return to it send a new request, which can then be held.
  act(() => result.current.showWeekOf(subWeeks(now, 1)));
  await waitFor(() => expect(result.current.history.loading).toBe(false));
  cloud.clear();
  const respond = cloud.hold('GetProceduresQuery');
  act(() => result.current.showWeekOf(now));
  // The request has to be on its way before the activity is created. Otherwise the response would
  // not be older than the activity.
  await waitFor(() => expect(cloud.requests('GetProceduresQuery')).toHaveLength(1));
  await act(() => result.current.createToday(10));
  expect(result.current.pending).toHaveLength(1);
  respond();
  await waitFor(() => expect(result.current.pending).toEqual([]));
  // Comparing whole arrays also rules out that the entry is shown twice.
  expect(shown()).toEqual(created().map(({ id }) => id));
});

test("an entry saved before its week's list is loaded is put into that list, even if the server's list lacks it", async () => {
  // Starting a week earlier leaves the list of the current week out of the cache, so the new entry
  // has no list to go into and stays pending.
  const { cloud, result, created, shown } = await open(subWeeks(now, 1));
  await act(() => result.current.createToday(10));
  const [stored] = created();
  expect(result.current.pending).toHaveLength(1);
  expect(shown()).toEqual([]);
  // With the entry gone from the cloud, the coming response can't contain it, and the pending copy
  // is the one source left.
  cloud.data.procedures.remove(stored?.id ?? '');

  act(() => result.current.showWeekOf(now));
  await waitFor(() => expect(result.current.pending).toEqual([]));
  expect(shown()).toEqual([stored?.id]);
});

/** A week with so many entries that they arrive in two pages. `respond` sends the first one. */
async function openLongWeek() {
  const cloud = await openCloud();
  const { startDate, endDate } = weekOf(now);
  const common = cloud.data.procedures.get('demo-norvaleovra-activity-1');
  for (let index = 0; index < 120 && common; index += 1)
    cloud.data.procedures.put({
      ...common,
      id: `activity-${index}`,
      performedPeriod: { start: startDate.toISOString(), end: addMinutes(startDate, index).toISOString() },
    });
  // Set before the hooks open, so that the request for the first page is caught.
  const respond = cloud.hold('GetProceduresQuery');
  const { result } = await openHook(
    () => ({
      history: useProcedureHistory({ pillarType: PillarTypes.Activity, startDate, endDate, primary: true }),
      createToday: useCreateTodayProcedure(PillarTypes.Activity, 'm'),
    }),
    { cloud },
  );
  await waitFor(() => expect(cloud.requests('GetProceduresQuery')).toHaveLength(1));
  return { cloud, respond, history: () => result.current.history, createToday: result.current.createToday };
}

test('when a later page of a long week fails, the rest can be loaded again', async () => {
  const { cloud, respond, history } = await openLongWeek();
  // Set while the first page is still held, so that the failure hits the request for the second
  // page.
  cloud.mode('500', { match: 'GetProceduresQuery' });
  respond();
  await waitFor(() => expect(history().retry).toBeDefined());
  expect(history().data).toHaveLength(100);
  cloud.mode('normal');
  history().retry?.();
  // The 120 entries made above plus at least one that the demo data already had in this week.
  await waitFor(() => expect(history().data.length).toBeGreaterThan(120));
  expect(history().retry).toBeUndefined();
});

test('an activity that is added between two pages of a long week comes on top of them', async () => {
  const { cloud, respond, history, createToday } = await openLongWeek();
  // This second hold must exist before the first page is released, since that release triggers the
  // request for the next page.
  const respondWithRest = cloud.hold('GetProceduresQuery');
  respond();
  await waitFor(() => expect(cloud.requests('GetProceduresQuery')).toHaveLength(2));
  expect(history().data).toHaveLength(100);
  await act(() => createToday(10));
  respondWithRest();
  await waitFor(() => expect(history().loading).toBe(false));
  const ids = new Set(history().data.map(({ id }) => id));
  // At least 122: the 120 generated entries, one or more demo entries and the new activity.
  expect(ids.size).toBeGreaterThan(121);
  // An entry that came with both pages would make the list longer than its set of ids.
  expect(history().data).toHaveLength(ids.size);
});

test('sleep keeps its own coding, whatever was chosen', () => {
  const entry = { start: addMinutes(now, -60), end: now, procedureType: ProcedureType.Sleep };
  const { code } = getMutationCreateProcedureVariables({
    ...entry,
    codeDisplay: { code: '1', display: 'Nap' },
  }).procedure;
  // The chosen display ends up in `text`, while `coding` holds the fixed sleep code and not the
  // chosen '1'.
  expect(code).toMatchObject({ coding: [{ code: '258158006', display: 'Sleep' }], text: 'Nap' });
});
