import type { ApolloClient } from '@apollo/client';
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import { accepted, entryCreator } from '@/graphql/writes';
import type { createFastUpdate } from './createFastUpdate';
import type { CreateFastMutation, CreateFastMutationVariables } from './fasts.generated';
import { hasTimesOf, reloadFasts } from './userFastsCache';

const create = entryCreator<BasicFastFragment>();

/**
 * Creates a fast through `mutate`. If the response gets lost, this looks for the fast on the server and shows it
 * through `update`.
 */
export async function createFastOnce(
  client: ApolloClient,
  { fast }: CreateFastMutationVariables,
  mutate: () => Promise<{ data?: CreateFastMutation | null }>,
  update: ReturnType<typeof createFastUpdate>,
) {
  const createFast = await create({
    draft: fast,
    // No older fast can be taken for this one, because nobody has two fasts with the same times.
    known: [],
    reload: () => reloadFasts(client, fast.end),
    isSame: hasTimesOf(fast),
    send: async () => (await accepted(mutate())).data.createFast,
    onFound: (found) => update(client.cache, { data: { createFast: found } }),
  });
  return { data: { createFast } };
}
