import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getAuthUserId } from '@/core/store';
import { safeCacheUpdate } from '@/graphql/writes';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import { useCreateAttachment } from '../attachments/useCreateAttachment';
import { conversationVariables, type PrivatePost } from '../queries/conversation';
import {
  PrivatePostsSharedUiDocument,
  UserSharedUiDocument,
  useCreatePrivatePostSharedUiMutation,
  useUserSharedUiQuery,
} from '../queries/privateMessages.generated';
import { optimisticPostPrefix } from './optimisticPost';
import { showLocalFile, unlessBanned, useSendOnce } from './sendPost';
import { showMessageFailure } from './showMessageFailure';

type Draft = { message: string; attachment?: PickedAttachment; userIds: string[] };

const conversationQuery = (userIds: string[]) => ({
  query: PrivatePostsSharedUiDocument,
  variables: conversationVariables(userIds),
});

function addToConversation(cache: ApolloCache, userIds: string[], node: PrivatePost) {
  cache.updateQuery(conversationQuery(userIds), (data) => {
    const list = data?.privatePosts;
    // A reload may have brought the message before the mutation's response did.
    if (!list || list.edges.some((edge) => edge.node.id === node.id)) return;
    return { privatePosts: { ...list, edges: [{ __typename: 'PostEdge', node } as const, ...list.edges] } };
  });
}

const optimisticMessage = (
  fields: Pick<PrivatePost, 'author' | 'message' | 'attachments' | 'attachmentsV2'>,
): PrivatePost => ({
  ...fields,
  __typename: 'ActivePost',
  id: `${optimisticPostPrefix}${Math.random()}`,
  createdAt: new Date().toISOString(),
  lastModifiedAt: null,
  parentId: 'user1#user2',
  priority: 'STANDARD',
  reactionTotals: [],
  replyCount: 0,
  systemGenerated: false,
});

export function useCreatePrivateMessage() {
  const client = useApolloClient();
  const variables = { userId: getAuthUserId() };
  const { loading } = useUserSharedUiQuery({ variables });
  const createAttachment = useCreateAttachment();
  const [createPrivatePost] = useCreatePrivatePostSharedUiMutation();
  const sendOnce = useSendOnce();

  // Apollo serves this from the cache, or joins it to the hook's query while that is still running.
  async function loadAuthor() {
    const { data } = await client.query({ query: UserSharedUiDocument, variables });
    if (!data?.user) throw new Error('The signed-in user was not found');
    return data.user;
  }

  async function send({ message, attachment, userIds }: Draft) {
    const author = await (loading ? loadAuthor().catch(loadAuthor) : loadAuthor());
    const { attachments, attachmentsV2, optimisticAttachments, optimisticAttachmentsV2 } = await createAttachment({
      ...attachment,
      attachmentSource: attachment?.url,
      parentType: 'PM_GROUP',
      userIds,
    });
    const optimistic = optimisticMessage({
      author,
      message,
      attachments: optimisticAttachments,
      attachmentsV2: optimisticAttachmentsV2,
    });
    const { data } = await createPrivatePost({
      variables: { input: { post: { attachments, attachmentsV2, message }, userIds } },
      optimisticResponse: { createPrivatePost: { __typename: 'CreatePostPayload', post: optimistic } },
      update: safeCacheUpdate((cache, result) => {
        const post = result.data?.createPrivatePost?.post;
        if (!post) return;
        addToConversation(cache, userIds, post);
        showLocalFile(cache, post, attachment);
      }),
    });
    if (!data?.createPrivatePost?.post) throw new Error('Something went wrong while creating a private message.');
  }

  async function loadNewest(userIds: string[]) {
    const { data } = await client.query({ ...conversationQuery(userIds), fetchPolicy: 'network-only' });
    return data?.privatePosts?.edges ?? [];
  }

  /** Resolves with whether the message was stored. Failures have been shown by then. */
  const createPrivateMessage = (draft: Draft) =>
    unlessBanned(() =>
      sendOnce({
        draft,
        known: client.readQuery(conversationQuery(draft.userIds))?.privatePosts?.edges,
        loadNewest: () => loadNewest(draft.userIds),
        send: () => send(draft),
      }),
    ).catch(showMessageFailure('send'));

  return { createPrivateMessage };
}
