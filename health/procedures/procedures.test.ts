import { act, waitFor } from '@testing-library/react';
import { addMinutes } from 'date-fns/addMinutes';
import { subWeeks } from 'date-fns/subWeeks';
import { useState } from 'react';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/fasting';
import { localISOString } from '@/core/format';
import { PillarTypes, ProcedureType } from '@/graphql/coding';
import { openHook } from '@/testing';
import { usePendingLocalResourcesFromMutationCache } from '../pending/mutationCacheHooks';
import { getMutationCreateProcedureVariables, useCreateProcedure, useCreateTodayProcedure } from './createProcedure';
import { useProcedureHistory } from './procedureHistory';
import { getProcedureHistoryVariables } from './procedureTypes';

const now = new Date();
const weekOf = (date: Date) => ({ startDate: getPillarWeekStartDate(date), endDate: getPillarWeekEndDate(date) });
const cardio = { code: 'act-1', display: 'Cardio' };

async function open(firstWeek: Date) {
  const opened = await openHook(() => {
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
  const week = getProcedureHistoryVariables(ProcedureType.Activity, startDate, endDate);
  cloud.clear();
  cloud.mode('slow', { match: 'CreateProcedureMutation', delay: 100 });
  const saved = result.current.create(addMinutes(now, -45), now, week, cardio);
  await waitFor(() => expect(shown()).toEqual([expect.stringMatching(/^optimistic_procedure_id\d+$/)]));
  await saved;
  const [stored] = created();
  await waitFor(() => expect(shown()).toEqual([stored?.id]));
  expect(stored).toMatchObject({
    code: { coding: [cardio], text: 'Cardio' },
    performedPeriod: { start: localISOString(addMinutes(now, -45)), end: localISOString(now) },
  });
  expect(stored).not.toHaveProperty('status');

  cloud.mode('500', { match: 'CreateProcedureMutation' });
  await expect(result.current.createToday(10)).rejects.toThrow();
  await waitFor(() => expect(shown()).toEqual([stored?.id]));
  expect(result.current.pending).toEqual([]);
  expect(cloud.requests(/GetProceduresQuery/)).toEqual([]);
});

test("an entry saved before its week's list is loaded is put into that list, even if the server's list lacks it", async () => {
  const { cloud, result, created, shown } = await open(subWeeks(now, 1));
  await act(() => result.current.createToday(10));
  const [stored] = created();
  expect(result.current.pending).toHaveLength(1);
  expect(shown()).toEqual([]);
  cloud.data.procedures.remove(stored?.id ?? '');

  act(() => result.current.showWeekOf(now));
  await waitFor(() => expect(result.current.pending).toEqual([]));
  expect(shown()).toEqual([stored?.id]);
});

test('sleep keeps its own coding, whatever was chosen', () => {
  const entry = { start: addMinutes(now, -60), end: now, procedureType: ProcedureType.Sleep };
  const { code } = getMutationCreateProcedureVariables({
    ...entry,
    codeDisplay: { code: '1', display: 'Nap' },
  }).procedure;
  expect(code).toMatchObject({ coding: [{ code: '258158006', display: 'Sleep' }], text: 'Nap' });
});
