import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import type { ProcedureIn } from '@/graphql/schemaTypes.generated';
import { GetProceduresQuery } from '@/graphql/sharedQueries';
import { accepted } from '@/graphql/writes';
import { findStored } from '../findStored';
import { type AddProcedure, procedureMutationCacheUpdater } from './procedureCacheUpdate';
import { readProcedureCache } from './readProcedureCache';

type Answer = { createProcedure?: FullProcedureFragment | null; updateProcedure?: FullProcedureFragment | null };

type Options = {
  /** Creates or updates the entry. */
  mutation: TypedDocumentNode<Answer, { procedure: ProcedureIn }>;
  procedure: ProcedureIn;
  /** Of the list to which the entry belongs. */
  listVariables: GetProceduresQueryQueryVariables;
  addToLocalCache: AddProcedure;
  optimisticResponse?: Answer;
};

/** Saves an entry, and shows it in its week's list. Resolves with the saved entry, or rejects if that has failed. */
export async function saveProcedure(
  client: ApolloClient,
  { mutation, procedure, listVariables, addToLocalCache, optimisticResponse }: Options,
) {
  // Only a stored entry may be counted, but the cache update also runs for the optimistic response.
  let addStored = () => {};
  const update = procedureMutationCacheUpdater({
    variables: listVariables,
    procedureIn: procedure,
    addToLocalCache(...entry) {
      addStored = () => addToLocalCache(...entry);
    },
  });
  async function save() {
    try {
      const request = client.mutate({ mutation, variables: { procedure }, update, optimisticResponse });
      const { data } = await accepted(request);
      return data?.createProcedure ?? data?.updateProcedure ?? undefined;
    } catch (failure) {
      const stored = await findStored(failure, {
        cached: readProcedureCache(listVariables, client)?.map(({ node }) => node),
        async reload() {
          const { data } = await client.query({
            query: GetProceduresQuery,
            variables: listVariables,
            fetchPolicy: 'network-only',
          });
          return data?.patient?.proceduresConnection?.edges.map(({ node }) => node);
        },
        matches: (entry, isNew) => (isNew || entry.id === procedure.id) && isSameProcedure(entry, procedure),
      });
      update(client.cache, { data: { createProcedure: stored } });
      return stored;
    }
  }
  const saved = await save();
  addStored();
  return saved;
}

type Content = Pick<ProcedureIn, 'code' | 'performedPeriod'>;

/** The kind of an entry, and when it began and ended. */
const contentOf = ({ code, performedPeriod }: Content) =>
  [code?.coding?.at(-1)?.code, Date.parse(performedPeriod?.start ?? ''), Date.parse(performedPeriod?.end ?? '')].join();

export const isSameProcedure = (one: Content, other: Content) => contentOf(one) === contentOf(other);
