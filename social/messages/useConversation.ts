import { useEffect, useEffectEvent, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { usePaging } from '@/common/lists';
import { pushNotificationService } from '@/core/push';
import { reloadOnOpen } from '@/graphql/client';
import { conversation } from '../queries/postLists';

/** The messages, newest first. They reload when the other user's push notification arrives while the screen is shown. */
export function useConversation(userIds: [me: string, other: string], isFocused: boolean) {
  const [lastUpdatedAt, setLastUpdatedAt] = useState(() => new Date());
  const query = conversation.useQuery(userIds, reloadOnOpen());
  const { edges = [], pageInfo } = (query.data ?? query.previousData)?.privatePosts ?? {};
  // The server may send a message on two pages. Show it once.
  const posts = new Map(edges.map(({ node }) => [node.id, node]));
  const messages = [...posts.values()].filter((post) => post.__typename === 'ActivePost');
  const refetch = () => query.refetch().then(() => setLastUpdatedAt(new Date()));
  const list = usePaging({ ...query, refetch }, { items: messages, pageInfo });

  // Whether the messages have to be reloaded. If a response is already on its way, it may lack the new message, so the
  // reload starts only after it. An earlier one would join the same request.
  const [isStale, setIsStale] = useState(false);
  const isLoading = query.loading || (list.kind === 'ready' && list.isRefreshing);
  const reload = useEffectEvent(list.refetch);
  useEffect(() => {
    if (!isStale || isLoading) return;
    setIsStale(false);
    reload();
  }, [isStale, isLoading]);

  /** Call it after one of the user's own changes was stored: the connection is back, if the last load has failed. */
  const onStored = useStableCallback(() => {
    if (query.error) setIsStale(true);
  });

  const onPush = useEffectEvent((authorId: unknown) => {
    if (isFocused && authorId === userIds[1]) setIsStale(true);
  });
  useEffect(() => {
    const subscription = pushNotificationService.pushNotification$.subscribe(({ data }) => onPush(data?.authorId));
    return () => subscription.unsubscribe();
  }, []);

  return { list, onStored, lastUpdatedAt, hasReloadFailed: Boolean(query.error) };
}
