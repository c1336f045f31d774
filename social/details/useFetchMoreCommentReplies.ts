import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { socialVariables } from '@/circles';
import { presentKWError } from '@/core/errors';
import {
  FetchMoreRepliesDocument,
  type FetchMoreRepliesQueryVariables,
  PostDetailsPostDocument,
} from '../queries/postDetails.generated';
import type { Comment, Thread } from '../queries/threadTypes';

function nextCursor(parent: Thread | Comment | undefined) {
  const pageInfo = parent?.replies?.pageInfo;
  return (pageInfo?.hasNextPage && pageInfo.endCursor) || undefined;
}

/** Loads the earlier comments of a post and the earlier replies of a comment. The cache appends the pages. */
export function useFetchMoreCommentReplies(post: Thread | undefined) {
  const client = useApolloClient();
  const [loadingMoreId, setLoadingMoreId] = useState<string>();

  /**
   * Writes the page into the cache instead of loading it through the cache, which would keep the whole list once more for
   * each page.
   */
  async function load<Data>(query: TypedDocumentNode<Data, FetchMoreRepliesQueryVariables>, id: string, after: string) {
    const page = { query, variables: { id, after, ...socialVariables() } };
    setLoadingMoreId(id);
    try {
      // Apollo joins identical requests, so a double tap sends only one.
      const { data } = await client.query({ ...page, fetchPolicy: 'no-cache' });
      if (data) client.writeQuery({ ...page, data });
    } catch (failure) {
      void presentKWError(failure);
    } finally {
      setLoadingMoreId((current) => (current === id ? undefined : current));
    }
  }

  function loadMoreReplies(id: string) {
    const after = nextCursor(post?.replies?.edges.find(({ node }) => node.id === id)?.node);
    if (after) void load(FetchMoreRepliesDocument, id, after);
  }

  const after = nextCursor(post);
  const loadMoreComments = post && after ? () => void load(PostDetailsPostDocument, post.id, after) : undefined;

  return { loadingMoreId, loadMoreComments, loadMoreReplies };
}
