/*
 * Creates activity, mindfulness and sleep entries on the server and shows them in the cached week.
 * An entry is turned into mutation variables and, if wanted, an optimistic response; both go to a
 * shared creator together with ways to read, reload and compare the week's list. The same cache
 * update serves the mutation's result and an entry that is found in the list. The caller names the
 * week, which must be the one whose list is to show the entry. A second hook works out the times
 * and the week for an entry that ends now.
 */
import { useApolloClient } from '@apollo/client/react';
import { isToday } from 'date-fns/isToday';
import { subHours } from 'date-fns/subHours';
import { subMinutes } from 'date-fns/subMinutes';
import { type ComponentType, useCallback } from 'react';
import { getStartOfDate, localISOString } from '@/core/format';
import { injectProps } from '@/core/hocs';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import {
  codingForActivityType,
  codingForProcedureType,
  displayForProcedureType,
  idForProcedureType,
  optimisticCodingForProcedureType,
  ProcedureType,
} from '@/graphql/coding';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { ProcedureResourceType } from '@/graphql/schemaTypes.generated';
import { accepted, entryCreator, optimisticId } from '@/graphql/writes';
import { datasetTag } from '../measurements/measurementInput';
import { useAddResourceToMutationCache } from '../pending/mutationCacheHooks';
import { procedureMutationCacheUpdater } from './procedureCacheUpdate';
import { CreateProcedureMutationDocument } from './procedures.generated';
import {
  getProcedureHistoryVariables,
  isSameProcedure,
  type ProcedurePillar,
  proceduresIn,
  procedureTypes,
  procedureWeek,
  type WeekVariables,
} from './procedureWeek';

/**
 * Made once for the module, so every component that uses the hooks below shares it.
 */
const create = entryCreator<FullProcedureFragment>();

/** The kind of activity or mindfulness that the user chose. */
export type CodeDisplay = { code: string; display: string };

type ProcedureEntry = { start: Date; end: Date; procedureType: ProcedureType; codeDisplay?: CodeDisplay };

/**
 * Used for both the variables and the optimistic procedure, so the two carry equal times.
 */
const periodOf = ({ start, end }: ProcedureEntry) => ({ start: localISOString(start), end: localISOString(end) });

export function getMutationCreateProcedureVariables(entry: ProcedureEntry) {
  const { procedureType, codeDisplay } = entry;
  // A sleep entry is always coded as sleep, even if a kind is passed. The kind's display still
  // becomes the text.
  const isChosen = codeDisplay && procedureType !== ProcedureType.Sleep;
  return {
    procedure: {
      // The server replaces this id.
      id: idForProcedureType(procedureType),
      resourceType: ProcedureResourceType.Procedure,
      code: {
        coding: [isChosen ? codingForActivityType(codeDisplay) : codingForProcedureType(procedureType)],
        text: codeDisplay?.display ?? displayForProcedureType(procedureType),
      },
      performedPeriod: periodOf(entry),
      meta: { tag: [datasetTag] },
    },
  };
}

/** The procedure in the optimistic response. */
export const optimisticProcedure = (id: string, entry: ProcedureEntry): FullProcedureFragment => ({
  __typename: 'Procedure',
  id,
  resourceType: ProcedureResourceType.Procedure,
  status: null,
  code: {
    __typename: 'CodeableConcept',
    coding: [{ __typename: 'Coding', ...optimisticCodingForProcedureType(entry.procedureType, entry.codeDisplay) }],
  },
  performedPeriod: { __typename: 'Period', ...periodOf(entry) },
});

/** Resolves with the saved entry, or rejects if it could not be saved. */
export type CreateProcedure = (
  start: Date,
  end: Date,
  week: WeekVariables,
  codeDisplay?: CodeDisplay,
) => Promise<FullProcedureFragment>;

/**
 * With `optimistic` false, the cache gets the entry only once the server has answered. Otherwise
 * Apollo runs `update` twice, first with the optimistic procedure and then with the saved one.
 */
export function useCreateProcedure(pillar: ProcedurePillar, optimistic = true): CreateProcedure {
  const client = useApolloClient();
  const addToLocalCache = useAddResourceToMutationCache(pillar);
  return useCallback(
    (start, end, week, codeDisplay) => {
      // The pillar alone decides the procedure type, so a caller can't pass one that doesn't
      // belong to it.
      const entry = { start, end, procedureType: procedureTypes[pillar], codeDisplay };
      const variables = getMutationCreateProcedureVariables(entry);
      const { procedure } = variables;
      const update = procedureMutationCacheUpdater({ variables: week, procedureIn: procedure, addToLocalCache });
      const optimisticResponse = optimistic
        ? { createProcedure: optimisticProcedure(optimisticId('optimistic_procedure_id'), entry) }
        : undefined;
      // The draft holds the length and the day instead of the exact times. An entry that ends now
      // has new times at each attempt, but 30 minutes entered at 10:00 and again at 10:01 give
      // equal values here.
      return create({
        draft: [pillar, codeDisplay, end.getTime() - start.getTime(), getStartOfDate(end)],
        // An entry of today doesn't need the list: it ends now, so no older one can be taken for it. All entries of an
        // earlier day end at the same time.
        known: proceduresIn(procedureWeek.read(client.cache, week)) ?? (isToday(end) ? [] : undefined),
        reload: async () => proceduresIn(await procedureWeek.reload(client, week)),
        // Compares with the procedure that was sent, by codes and times. The id can't serve for
        // this, since the server replaces it.
        isSame: (other) => isSameProcedure(other, procedure),
        async send() {
          const mutation = CreateProcedureMutationDocument;
          const { data } = await accepted(client.mutate({ mutation, variables, update, optimisticResponse }));
          return data.createProcedure;
        },
        // Wraps the found entry like a mutation result, so it reaches the week's list and the
        // local entries in the same way as a newly created one.
        onFound: (createProcedure) => update(client.cache, { data: { createProcedure } }),
      });
    },
    [pillar, optimistic, addToLocalCache, client],
  );
}

/** The returned function creates an entry that lasted the given time and ends now. */
export function useCreateTodayProcedure(pillar: ProcedurePillar, unit: 'm' | 'h', optimistic = true) {
  const createProcedure = useCreateProcedure(pillar, optimistic);
  return useCallback(
    (amount: number) => {
      // The time is taken at the call and not at rendering. A screen left open past midnight
      // therefore still gets the right day and week.
      const end = new Date();
      const start = unit === 'm' ? subMinutes(end, amount) : subHours(end, amount);
      const type = procedureTypes[pillar];
      const week = getProcedureHistoryVariables(type, getPillarWeekStartDate(end), getPillarWeekEndDate(end));
      // Passes the type's general coding as the chosen kind, because the user picks none here.
      return createProcedure(start, end, week, codingForProcedureType(type));
    },
    [pillar, unit, createProcedure],
  );
}

/**
 * For components that take the function as a prop. It creates optimistically, as the hook does by
 * default.
 */
export const withCreateProcedure = <Props extends { createProcedure?: CreateProcedure }>(
  pillar: ProcedurePillar,
  Component: ComponentType<Props>,
) => injectProps('WithCreateProcedure', () => ({ createProcedure: useCreateProcedure(pillar) }))(Component);
