/** A new post's `replies`. Without them a list's query would be incomplete, and Apollo would reload its first page. */
export const noReplies = {
  __typename: 'PostConnection' as const,
  edges: [],
  pageInfo: { __typename: 'PageInfo' as const, endCursor: null, hasNextPage: false },
};
