/*
 * Sends a private message to a group of users and shows it in their cached conversation before the
 * server answers. The hook's query loads the signed-in user early, and `loadAuthor` takes the
 * record from there when `useSendPost` asks for it. `create` then runs the mutation, and
 * `addToConversation` adds first the optimistic message and then the stored one. Failures end in
 * `showMessageFailure`, so callers get false and not a rejection.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getAuthUserId } from '@/core/store';
import { optimisticId, safeCacheUpdate } from '@/graphql/writes';
import type { PrivatePost } from '../queries/conversation';
import { conversation } from '../queries/postLists';
import {
  CreatePrivatePostSharedUiDocument,
  type Message_PostFragment,
  UserSharedUiDocument,
  useUserSharedUiQuery,
} from '../queries/privateMessages.generated';
import { optimisticPostPrefix, showLocalFile } from './optimisticPost';
import { showMessageFailure } from './showMessageFailure';
import { type PostDraft, useSendPost, withPost } from './useSendPost';

/**
 * If the conversation isn't cached, there is no list to extend. `withPost` keeps the order from
 * new to old and skips a message that is already there.
 */
const addToConversation = (cache: ApolloCache, userIds: string[], node: Message_PostFragment) =>
  conversation.update(
    cache,
    userIds,
    ({ privatePosts: list }) =>
      list && { privatePosts: { ...list, edges: withPost(list.edges, { __typename: 'PostEdge', node }) } },
  );

export function useCreatePrivateMessage() {
  const client = useApolloClient();
  // The hook's query and `loadAuthor` must use the same variables, or Apollo could not share one
  // result between them.
  const variables = { userId: getAuthUserId() };
  const { loading } = useUserSharedUiQuery({ variables });
  const sendPost = useSendPost();

  // Apollo serves this from the cache, or joins it to the hook's query while that is still running.
  async function loadAuthor() {
    const { data } = await client.query({ query: UserSharedUiDocument, variables });
    if (!data?.user) throw new Error('The signed-in user was not found');
    return data.user;
  }

  /** Resolves with whether the message was stored. It alerts the user to a failure. */
  const createPrivateMessage = ({ message, attachment, isRetry, userIds }: PostDraft & { userIds: string[] }) =>
    sendPost(
      { message, attachment, isRetry },
      {
        parent: { parentType: 'PM_GROUP', userIds },
        known: conversation.read(client.cache, userIds)?.privatePosts?.edges,
        reload: async () => (await conversation.reload(client, userIds))?.privatePosts?.edges,
        // While the hook's query is running, `loadAuthor` may join it and fail along with it, so a
        // second try makes a request of its own. Once loading is over, there is one try only.
        loadAuthor: () => (loading ? loadAuthor().catch(loadAuthor) : loadAuthor()),
        async create({ attachments: { input, optimistic }, ...content }) {
          const post: PrivatePost = {
            ...content,
            ...optimistic,
            __typename: 'ActivePost',
            id: optimisticId(optimisticPostPrefix),
            message,
            lastModifiedAt: null,
            parentId: 'user1#user2',
            priority: 'STANDARD',
            reactionTotals: [],
            replyCount: 0,
            systemGenerated: false,
          };
          // A message has no parent id in its input: `userIds` alone tells the server which
          // conversation it is for.
          const { data } = await client.mutate({
            mutation: CreatePrivatePostSharedUiDocument,
            variables: { input: { post: { ...input, message }, userIds } },
            optimisticResponse: { createPrivatePost: { __typename: 'CreatePostPayload', post } },
            update: safeCacheUpdate((cache, result) => {
              const created = result.data?.createPrivatePost?.post;
              if (!created) return;
              addToConversation(cache, userIds, created);
              // Runs last, so that writing the server's message into the conversation can't undo
              // the local address.
              if (created.__typename === 'ActivePost') showLocalFile(cache, created, optimistic.attachmentsV2);
            }),
          });
          return data?.createPrivatePost?.post;
        },
      },
    ).catch(showMessageFailure('send'));

  // A banned user also gets false, but from `useSendPost`, which has already told them, so no
  // second alert follows.
  return { createPrivateMessage };
}
