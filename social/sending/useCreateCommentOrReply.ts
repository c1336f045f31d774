/*
 * Sends a comment on a post, or a reply to a comment, and shows it under its parent before the
 * server answers. `useSendPost` calls the functions given to it here: `loadAuthor` and `create` to
 * send, and `reload` to look for a post whose response was lost. Both `known` and `addToParent`
 * work on the parent's cached record, so they see the same list of replies.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { socialVariables, useCircleCurrentUser } from '@/circles';
import { ParentType } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import {
  CreateCommentOrReplyParent_PostFragmentDoc,
  NewCommentOrReply_PostFragmentDoc,
  PostDetailsCreatePostDocument,
} from '../queries/postDetails.generated';
import { thread } from '../queries/postLists';
import type { ThreadCircle } from '../queries/threadTypes';
import { createOptimisticPost, noReplies, showLocalFile } from './optimisticPost';
import { type PostDraft, useSendPost, withPost } from './useSendPost';

/**
 * `circle` is used for the optimistic response only. The server gets just the parent's id.
 */
type NewComment = PostDraft & { parentId: string; circle: ThreadCircle };

/** The parent can be a comment, for which no `thread` is cached, so find its replies through its own cached record. */
const parentFragment = (cache: ApolloCache, id: string) => ({
  id: cache.identify({ __typename: 'ActivePost', id }),
  fragment: CreateCommentOrReplyParent_PostFragmentDoc,
});

function addToParent(
  cache: ApolloCache,
  parentId: string,
  { id, createdAt }: { id: string; createdAt: string | null },
) {
  const node = { __typename: 'ActivePost', id, createdAt } as const;
  // Stores the new post's own record with empty `replies` first, because the parent's list below
  // refers to that record by its id.
  cache.writeFragment({ fragment: NewCommentOrReply_PostFragmentDoc, data: { ...node, replies: noReplies } });
  // Returning undefined leaves the parent as it is. That happens if its replies aren't cached or
  // already contain the post, which also keeps `replyCount` from counting it twice.
  cache.updateFragment(parentFragment(cache, parentId), (parent) => {
    const replies = parent?.replies;
    // A reload may have brought the post before the mutation's response did.
    if (!replies || replies.edges.some((edge) => edge.node.id === id)) return;
    const edges = withPost(replies.edges, { __typename: 'PostEdge', node });
    // The optimistic count lives in a layer of its own. A parent with 3 replies shows 4 at once,
    // and the server's response again counts from 3 to 4, not to 5.
    return { ...parent, replyCount: (parent.replyCount ?? 0) + 1, replies: { ...replies, edges } };
  });
}

export function useCreateCommentOrReply() {
  const client = useApolloClient();
  const { loading, requireCurrentUser } = useCircleCurrentUser();
  const sendPost = useSendPost();

  function createCommentOrReply({ parentId, message, attachment, isRetry, circle }: NewComment) {
    const parent = { parentType: ParentType.POST, parentId };
    return sendPost(
      { message, attachment, isRetry },
      {
        parent,
        known: client.readFragment(parentFragment(client.cache, parentId))?.replies?.edges,
        reload: async () => (await thread.reload(client, parentId))?.post?.replies?.edges,
        loadAuthor: requireCurrentUser,
        async create({ attachments: { input, optimistic }, ...content }) {
          const post = createOptimisticPost({ ...content, ...optimistic, message, parentId, status: 'READY' });
          // The optimistic post needs `circle` added, because `createOptimisticPost` doesn't set
          // it.
          const { data } = await client.mutate({
            mutation: PostDetailsCreatePostDocument,
            variables: { ...socialVariables(), post: { ...parent, ...input, message } },
            optimisticResponse: { createPost: { __typename: 'CreatePostPayload', post: { ...post, circle } } },
            update: safeCacheUpdate((cache, result) => {
              const created = result.data?.createPost?.post;
              if (!created) return;
              if (created.__typename === 'ActivePost') showLocalFile(cache, created, optimistic.attachmentsV2);
              addToParent(cache, parentId, created);
            }),
          });
          // Without a post in the response this is empty, and `useSendPost` then rejects.
          return data?.createPost?.post;
        },
      },
    );
  }

  return { createCommentOrReply, ready: !loading };
}
