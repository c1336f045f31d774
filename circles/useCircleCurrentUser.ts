import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { getAuthUserId } from '@/core/store';
import { CurrentUserDocument, type CurrentUserQuery, useCurrentUserQuery } from './currentUser.generated';
import { socialVariables } from './socialVariables';

export type CircleCurrentUser = NonNullable<CurrentUserQuery['user']>;

const currentUserVariables = () => ({ userId: getAuthUserId(), ...socialVariables() });

/** The signed-in user's record, which is the author of optimistic posts. */
export function useCircleCurrentUser() {
  const client = useApolloClient();
  const { data, loading } = useCurrentUserQuery({ variables: currentUserVariables() });

  /** For submit handlers: waits for a running query, tries once more after a failure, and then rejects. */
  const requireCurrentUser = useCallback((): Promise<CircleCurrentUser> => {
    // Apollo serves this from the cache, or joins it to an identical query that is still running.
    const load = async () => {
      const result = await client.query({ query: CurrentUserDocument, variables: currentUserVariables() });
      if (!result.data?.user) throw new Error('The signed-in user was not found');
      return result.data.user;
    };
    return loading ? load().catch(load) : load();
  }, [client, loading]);

  return { currentUser: data?.user ?? undefined, loading, requireCurrentUser };
}
