import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { socialVariables, useCircleCurrentUser } from '@/circles';
import { ParentType, Priority } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import type { SubmittedAttachment } from '../attachments/pickedAttachment';
import { useCreateAttachment } from '../attachments/useCreateAttachment';
import {
  AnnouncementsPostV2Document,
  type CircleDetails_PostFragment,
  CircleDetailsCreatePostDocument,
  CircleDetailsDiscussionsPostsV2Document,
} from '../queries/feed.generated';
import { announcementsVariables, discussionsVariables } from '../queries/feedQueries';
import { createOptimisticPost } from './optimisticPost';
import { noReplies, showLocalFile, unlessBanned, useSendOnce } from './sendPost';

type NewCirclePost = { circleId: string; message: string; attachment?: SubmittedAttachment; priority: Priority };

const feedsOf = (circleId: string) => ({
  discussions: { query: CircleDetailsDiscussionsPostsV2Document, variables: discussionsVariables(circleId) },
  announcements: { query: AnnouncementsPostV2Document, variables: announcementsVariables(circleId) },
});

export function useCreateCirclePost() {
  const client = useApolloClient();
  const { loading, requireCurrentUser } = useCircleCurrentUser();
  const createAttachment = useCreateAttachment();
  const sendOnce = useSendOnce();

  async function send({ circleId, message, attachment, priority }: NewCirclePost) {
    const author = await requireCurrentUser();
    const parent = { parentType: ParentType.CIRCLE, parentId: circleId };
    const { attachments, attachmentsV2, optimisticAttachments, optimisticAttachmentsV2 } = await createAttachment({
      ...attachment,
      ...parent,
      attachmentSource: attachment?.url,
    });
    const needsScan = optimisticAttachmentsV2.edges.some(({ node }) => node.type === 'PDF' && node.status !== 'READY');
    const optimisticPost = createOptimisticPost({
      attachments: optimisticAttachments,
      attachmentsV2: optimisticAttachmentsV2,
      author,
      message,
      parentId: circleId,
      priority,
      status: needsScan ? 'PROCESSING' : 'READY',
    });

    await client.mutate({
      mutation: CircleDetailsCreatePostDocument,
      variables: { ...socialVariables(), post: { ...parent, message, priority, attachments, attachmentsV2 } },
      optimisticResponse: { createPost: { __typename: 'CreatePostPayload', post: optimisticPost } },
      update: safeCacheUpdate((cache, { data }) => {
        const post = data?.createPost?.post;
        if (!post) throw new Error('something went wrong creating a post');
        addToFeeds(cache, circleId, post);
        if (post.__typename === 'ActivePost') showLocalFile(cache, post, attachment);
      }),
    });
  }

  /** Resolves with false for a banned user, who has been told so. Any other failure rejects. */
  function createCirclePost(draft: NewCirclePost) {
    const { discussions, announcements } = feedsOf(draft.circleId);
    async function loadNewest() {
      const fetchPolicy = 'network-only';
      if (draft.priority === Priority.ANNOUNCEMENT) await client.query({ ...announcements, fetchPolicy });
      return (await client.query({ ...discussions, fetchPolicy })).data?.postsV2?.edges ?? [];
    }
    const known = client.readQuery(discussions)?.postsV2?.edges;
    return unlessBanned(() => sendOnce({ draft, known, loadNewest, send: () => send(draft) }));
  }

  return { ready: !loading, createCirclePost };
}

/** A feed that isn't cached gets the post when it loads. `pageInfo` stays, so that older posts can still be reached. */
function addToFeeds(cache: ApolloCache, circleId: string, post: CircleDetails_PostFragment) {
  const edge = { __typename: 'PostEdge' as const, node: { ...post, replies: noReplies } };
  // A refresh can deliver the post before the mutation does.
  const prepend = <Edge extends { node: { id: string } }>(edges: Edge[]) => [
    edge,
    ...edges.filter(({ node }) => node.id !== post.id),
  ];

  const { discussions, announcements } = feedsOf(circleId);
  cache.updateQuery(
    discussions,
    (feed) => feed?.postsV2 && { postsV2: { ...feed.postsV2, edges: prepend(feed.postsV2.edges) } },
  );
  if (post.priority === Priority.ANNOUNCEMENT)
    cache.updateQuery(
      announcements,
      (feed) => feed?.postsV2 && { postsV2: { ...feed.postsV2, edges: prepend(feed.postsV2.edges) } },
    );
}
