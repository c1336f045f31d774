import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { socialVariables, useCircleCurrentUser } from '@/circles';
import { safeCacheUpdate } from '@/graphql/writes';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import { useCreateAttachment } from '../attachments/useCreateAttachment';
import {
  CreateCommentOrReplyParent_PostFragmentDoc,
  NewCommentOrReply_PostFragmentDoc,
  PostDetailsPostDocument,
  usePostDetailsCreatePostMutation,
} from '../queries/postDetails.generated';
import type { ThreadCircle } from '../queries/threadTypes';
import { createOptimisticPost } from './optimisticPost';
import { noReplies, showLocalFile, unlessBanned, useSendOnce } from './sendPost';

type Draft = { parentId: string; message: string; attachment?: PickedAttachment };

const parentFragment = (cache: ApolloCache, id: string) => ({
  id: cache.identify({ __typename: 'ActivePost', id }),
  fragment: CreateCommentOrReplyParent_PostFragmentDoc,
});

function addToParent(cache: ApolloCache, parentId: string, id: string) {
  const node = { __typename: 'ActivePost', id } as const;
  cache.writeFragment({ fragment: NewCommentOrReply_PostFragmentDoc, data: { ...node, replies: noReplies } });
  cache.updateFragment(parentFragment(cache, parentId), (parent) => {
    // A reload may have brought the post before the mutation's response did.
    if (!parent?.replies || parent.replies.edges.some((edge) => edge.node.id === id)) return;
    const edges = [{ __typename: 'PostEdge', node } as const, ...parent.replies.edges];
    return { ...parent, replyCount: (parent.replyCount ?? 0) + 1, replies: { ...parent.replies, edges } };
  });
}

export function useCreateCommentOrReply() {
  const client = useApolloClient();
  const { loading, requireCurrentUser } = useCircleCurrentUser();
  const createAttachment = useCreateAttachment();
  const [createPost] = usePostDetailsCreatePostMutation();
  const sendOnce = useSendOnce();

  async function send({ parentId, message, attachment }: Draft, circle: ThreadCircle) {
    const author = await requireCurrentUser();
    const place = { parentId, parentType: 'POST' } as const;
    const { attachments, attachmentsV2, optimisticAttachments, optimisticAttachmentsV2 } = await createAttachment({
      ...attachment,
      ...place,
      attachmentSource: attachment?.url,
    });
    const optimistic = createOptimisticPost({
      attachments: optimisticAttachments,
      attachmentsV2: optimisticAttachmentsV2,
      author,
      message,
      parentId,
      status: 'READY',
    });
    const { data } = await createPost({
      variables: { post: { ...place, message, attachments, attachmentsV2 }, ...socialVariables() },
      optimisticResponse: { createPost: { __typename: 'CreatePostPayload', post: { ...optimistic, circle } } },
      update: safeCacheUpdate((cache, result) => {
        const post = result.data?.createPost?.post;
        if (!post) return;
        showLocalFile(cache, post, attachment);
        addToParent(cache, parentId, post.id);
      }),
    });
    if (!data?.createPost?.post) throw new Error('Something went wrong creating a post');
  }

  async function loadNewest(id: string) {
    const variables = { id, ...socialVariables() };
    const { data } = await client.query({ query: PostDetailsPostDocument, variables, fetchPolicy: 'network-only' });
    return data?.post?.replies?.edges ?? [];
  }

  /** Resolves with whether the post was stored. */
  const createCommentOrReply = ({ circle, ...draft }: Draft & { circle: ThreadCircle }) =>
    unlessBanned(() =>
      sendOnce({
        draft,
        known: client.readFragment(parentFragment(client.cache, draft.parentId))?.replies?.edges,
        loadNewest: () => loadNewest(draft.parentId),
        send: () => send(draft, circle),
      }),
    );

  return { createCommentOrReply, ready: !loading };
}
