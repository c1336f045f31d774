import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { socialVariables } from '@/circles';
import { presentKWError } from '@/core/errors';
import { FetchMoreRepliesDocument } from '../queries/postDetails.generated';
import { thread } from '../queries/postLists';
import type { Comment, Thread } from '../queries/threadTypes';

function nextCursor(parent: Thread | Comment | undefined) {
  const pageInfo = parent?.replies?.pageInfo;
  return (pageInfo?.hasNextPage && pageInfo.endCursor) || undefined;
}

/** Loads the earlier comments of a post and the earlier replies of a comment. The cache appends the pages. */
export function useFetchMoreCommentReplies(post: Thread | undefined) {
  const client = useApolloClient();
  const [loadingMoreId, setLoadingMoreId] = useState<string>();

  async function load(id: string, request: Promise<unknown>) {
    setLoadingMoreId(id);
    try {
      await request;
    } catch (failure) {
      void presentKWError(failure);
    } finally {
      setLoadingMoreId((current) => (current === id ? undefined : current));
    }
  }

  // Apollo joins identical requests, so a double tap sends only one.
  const page = (id: string, after: string) =>
    ({ variables: { id, after, ...socialVariables() }, fetchPolicy: 'network-only' }) as const;

  function loadMoreReplies(id: string) {
    const after = nextCursor(post?.replies?.edges.find(({ node }) => node.id === id)?.node);
    if (after) void load(id, client.query({ query: FetchMoreRepliesDocument, ...page(id, after) }));
  }

  const after = nextCursor(post);
  const loadMoreComments =
    post && after
      ? () => void load(post.id, client.query({ ...thread.optionsFor(post.id), ...page(post.id, after) }))
      : undefined;

  return { loadingMoreId, loadMoreComments, loadMoreReplies };
}
