/*
 * Sends a post to a circle and shows it in the cached feeds before the server answers.
 * `useSendPost` drives the process: it loads the author, uploads the attachment, calls `create`,
 * and uses `known` and `reload` to find out whether a post without a response was stored. `create`
 * runs the mutation, whose `update` puts the post into the feeds through `addToFeeds`.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { socialVariables, useCircleCurrentUser } from '@/circles';
import { ParentType, Priority } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import { type CircleDetails_PostFragment, CircleDetailsCreatePostDocument } from '../queries/feed.generated';
import { announcements, discussions } from '../queries/postLists';
import { createOptimisticPost, noReplies, showLocalFile } from './optimisticPost';
import { type PostDraft, useSendPost, withPost } from './useSendPost';

type NewCirclePost = PostDraft & { circleId: string; priority: Priority };

export function useCreateCirclePost() {
  const client = useApolloClient();
  const { loading, requireCurrentUser } = useCircleCurrentUser();
  const sendPost = useSendPost();

  function createCirclePost({ circleId, message, attachment, isRetry, priority }: NewCirclePost) {
    const parent = { parentType: ParentType.CIRCLE, parentId: circleId };
    return sendPost(
      { message, attachment, isRetry },
      {
        parent,
        known: discussions.read(client.cache, circleId)?.postsV2?.edges,
        // An announcement belongs to both feeds, so both are refreshed. The result is the
        // discussions in either case, because `known` was read from that list and the two are
        // compared.
        async reload() {
          if (priority === Priority.ANNOUNCEMENT) await announcements.reload(client, circleId);
          return (await discussions.reload(client, circleId))?.postsV2?.edges;
        },
        loadAuthor: requireCurrentUser,
        async create({ attachments: { input, optimistic }, ...content }) {
          // A PDF that is not ready yet makes the whole post "PROCESSING". A post with an image or
          // without an attachment is "READY" at once.
          const needsScan = optimistic.attachmentsV2.edges.some(
            ({ node }) => node.type === 'PDF' && node.status !== 'READY',
          );
          const status = needsScan ? 'PROCESSING' : 'READY';
          const post = createOptimisticPost({
            ...content,
            ...optimistic,
            message,
            parentId: circleId,
            priority,
            status,
          });
          // Apollo runs `update` twice, first with the optimistic post and then with the server's.
          // If the mutation fails, it drops the optimistic layer, and the post leaves the feeds
          // again.
          const { data } = await client.mutate({
            mutation: CircleDetailsCreatePostDocument,
            variables: { ...socialVariables(), post: { ...parent, ...input, message, priority } },
            optimisticResponse: { createPost: { __typename: 'CreatePostPayload', post } },
            update: safeCacheUpdate((cache, result) => {
              const created = result.data?.createPost?.post;
              if (!created) return;
              addToFeeds(cache, circleId, created);
              // This comes after `addToFeeds`, which writes the server's version of the post and
              // could otherwise replace the local file's address.
              if (created.__typename === 'ActivePost') showLocalFile(cache, created, optimistic.attachmentsV2);
            }),
          });
          return data?.createPost?.post;
        },
      },
    );
  }

  return { ready: !loading, createCirclePost };
}

/** A feed that isn't cached gets the post when it loads. `pageInfo` stays, so that older posts can still be reached. */
function addToFeeds(cache: ApolloCache, circleId: string, post: CircleDetails_PostFragment) {
  const edge = { __typename: 'PostEdge' as const, node: { ...post, replies: noReplies } };
  discussions.update(
    cache,
    circleId,
    ({ postsV2 }) => postsV2 && { postsV2: { ...postsV2, edges: withPost(postsV2.edges, edge) } },
  );
  // A post with standard priority goes into the discussions only.
  if (post.priority !== Priority.ANNOUNCEMENT) return;
  announcements.update(
    cache,
    circleId,
    ({ postsV2 }) => postsV2 && { postsV2: { ...postsV2, edges: withPost(postsV2.edges, edge) } },
  );
}
