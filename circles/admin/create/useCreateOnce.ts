import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { isOutcomeUnknown } from '@/core/errors';
import { getAuthUserId } from '@/core/store';
import type { CircleCreationInput } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import { addCircleToMyCircles, cachedMyCircles, reloadMyCircles } from '../../membership/myCircles';
import { CreateCircleMutationDocument } from './createCircleOperations.generated';

/** `known` are the user's circles before the attempt. */
type Attempt = { input: CircleCreationInput; known: ReturnType<typeof cachedMyCircles> };

/**
 * Returns a function that creates a circle. After a failure the form can be sent again, but the server may have created
 * the circle and only the response was lost. So this looks for the circle before it rejects, and again before a retry.
 */
export function useCreateOnce() {
  const client = useApolloClient();
  const unconfirmed = useRef<Attempt>(undefined);

  async function findCreated({ input, known }: Attempt) {
    // An older circle of the same name would pass for the new one.
    if (!known) return undefined;
    const circles = await reloadMyCircles(client, getAuthUserId());
    return circles.find(({ id, name }) => name === input.name && !known.some((circle) => circle.id === id));
  }

  async function send(input: CircleCreationInput) {
    const userId = getAuthUserId();
    const { data } = await client.mutate({
      mutation: CreateCircleMutationDocument,
      variables: { input },
      update: safeCacheUpdate((cache: ApolloCache, { data }) => {
        const circle = data?.createNewCircle?.circle;
        if (circle) addCircleToMyCircles(circle, userId, cache);
      }),
    });
    if (!data?.createNewCircle?.circle) throw new Error('The server created no circle');
    return data.createNewCircle.circle;
  }

  return async (input: CircleCreationInput) => {
    const earlier = unconfirmed.current;
    const isRetry = earlier && JSON.stringify(earlier.input) === JSON.stringify(input);
    const created = isRetry && (await findCreated(earlier));
    if (created) return created;

    const attempt = { input, known: cachedMyCircles(client.cache, getAuthUserId()) };
    try {
      return await send(input);
    } catch (failure) {
      if (!isOutcomeUnknown(failure)) throw failure;
      unconfirmed.current = attempt;
      // If the check fails too, the first failure is the one to show.
      const found = await findCreated(attempt).catch(() => undefined);
      if (!found) throw failure;
      return found;
    }
  };
}
