import type { ApolloClient } from '@apollo/client';
import {
  DeleteNotificationMutationDocument,
  NotificationsListQueryDocument,
  type NotificationsListQueryQueryVariables,
} from './notifications.generated';

/** Removes the row from the cache once the server has confirmed. */
export const mutationDeleteNotification = (
  id: string,
  include: NotificationsListQueryQueryVariables['include'],
  client: ApolloClient,
) =>
  client.mutate({
    mutation: DeleteNotificationMutationDocument,
    variables: { id },
    update(cache) {
      // The cache has a single merged list, so the paging variables aren't needed.
      const list = { query: NotificationsListQueryDocument, variables: { include } };
      const changed = cache.updateQuery(list, (data) => {
        const notifications = data?.notificationsForUser;
        if (!notifications) return undefined;
        const edges = notifications.edges.filter(({ node }) => node.id !== id);
        return { ...data, notificationsForUser: { ...notifications, edges } };
      });
      if (!changed) console.warn('Unable to delete notification from cache. No matching query result');
    },
  });
