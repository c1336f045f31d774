import type { ApolloClient } from '@apollo/client';
import { ProfilePicFragmentDoc } from './profile.generated';

/** Shows a new picture on every avatar of the user. */
export function updateUserProfilePicCache({ cache }: Pick<ApolloClient, 'cache'>, downloadUrl: string, userId: string) {
  cache.writeFragment({
    id: cache.identify({ __typename: 'User', userId }),
    fragment: ProfilePicFragmentDoc,
    data: {
      __typename: 'User',
      userId,
      // The server can keep a user's picture at one URL, for which image caches would go on showing the old one.
      profile: { __typename: 'UserProfile', picture: `${downloadUrl}?ts=${Date.now()}` },
    },
  });
}
