/*
 * Creates a circle on the server and adds it to the user's cached circles. `createOnce` gets the
 * circles known beforehand, a way to reload them, and the name as the sign that a circle is the
 * wanted one.
 */
import type { ApolloCache, ApolloClient } from '@apollo/client';
import { getAuthUserId } from '@/core/store';
import type { CircleCreationInput } from '@/graphql/schemaTypes.generated';
import { entryCreator, safeCacheUpdate } from '@/graphql/writes';
import { addCircleToMyCircles, cachedMyCircles, reloadMyCircles } from '../../membership/myCircles';
import { CreateCircleMutationDocument } from './createCircleOperations.generated';

/**
 * Lives at module level, so calls from different screens share one creator.
 */
const createOnce = entryCreator<{ id: string; name: string | null }>();

export function createCircle(client: ApolloClient, input: CircleCreationInput) {
  const userId = getAuthUserId();
  return createOnce({
    draft: input,
    // Nobody wants two equal circles.
    isRetry: true,
    known: cachedMyCircles(client.cache, userId),
    reload: () => reloadMyCircles(client, userId),
    // Names have to match exactly: "Chess" and "chess" are two different circles.
    isSame: ({ name }) => name === input.name,
    async send() {
      const { data } = await client.mutate({
        mutation: CreateCircleMutationDocument,
        variables: { input },
        update: safeCacheUpdate((cache: ApolloCache, { data }) => {
          const circle = data?.createNewCircle?.circle;
          if (circle) addCircleToMyCircles(circle, userId, cache);
        }),
      });
      // A response without a circle becomes a rejection, so callers can rely on getting an id.
      if (!data?.createNewCircle?.circle) throw new Error('The server created no circle');
      return data.createNewCircle.circle;
    },
  });
}
