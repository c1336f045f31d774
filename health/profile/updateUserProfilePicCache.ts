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
      // The new picture can have the same URL as the old one. The time makes it a different URL, so that image caches
      // load the new picture.
      profile: { __typename: 'UserProfile', picture: `${downloadUrl}?ts=${Date.now()}` },
    },
  });
}
