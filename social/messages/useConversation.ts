import { useEffect, useEffectEvent, useState } from 'react';
import { usePaging } from '@/common/lists';
import { pushNotificationService } from '@/core/push';
import { conversationVariables } from './conversation';
import { usePrivatePostsSharedUiQuery } from './privateMessages.generated';

/** The messages, newest first. They reload when the other user's push notification arrives while the screen is shown. */
export function useConversation(userIds: [me: string, other: string], isFocused: boolean) {
  const [lastUpdatedAt, setLastUpdatedAt] = useState(() => new Date());
  const query = usePrivatePostsSharedUiQuery({
    variables: conversationVariables(userIds),
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const { edges = [], pageInfo } = (query.data ?? query.previousData)?.privatePosts ?? {};
  // A server that repeats a page must not repeat its messages.
  const messages = [...new Map(edges.map(({ node }) => [node.id, node])).values()];
  const refetch = () => query.refetch().then(() => setLastUpdatedAt(new Date()));
  const list = usePaging({ ...query, refetch }, { items: messages, pageInfo });

  const onPush = useEffectEvent((authorId: unknown) => {
    if (isFocused && authorId === userIds[1]) list.refetch();
  });
  useEffect(() => {
    const subscription = pushNotificationService.pushNotification$.subscribe(({ data }) => onPush(data?.authorId));
    return () => subscription.unsubscribe();
  }, []);

  return { list, lastUpdatedAt, hasReloadFailed: Boolean(query.error) };
}
