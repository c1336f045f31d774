import type { ApolloClient } from '@apollo/client';
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import { accepted, entryCreator } from '@/graphql/writes';
import type { createFastUpdate } from './createFastUpdate';
import type { CreateFastMutation, CreateFastMutationVariables } from './fasts.generated';
import { hasTimesOf, reloadFasts } from './userFastsCache';

const create = entryCreator<BasicFastFragment>();

/** Creates a fast through `mutate`. If the response was lost, the fast is found and shown by `update`. */
export async function createFastOnce(
  client: ApolloClient,
  { fast }: CreateFastMutationVariables,
  mutate: () => Promise<{ data?: CreateFastMutation | null }>,
  update: ReturnType<typeof createFastUpdate>,
) {
  const createFast = await create({
    draft: fast,
    // Nobody fasts twice at the same time, so no older fast can be taken for this one.
    known: [],
    reload: () => reloadFasts(client, fast.end),
    isSame: hasTimesOf(fast),
    send: async () => (await accepted(mutate())).data.createFast,
    onFound: (found) => update(client.cache, { data: { createFast: found } }),
  });
  return { data: { createFast } };
}
