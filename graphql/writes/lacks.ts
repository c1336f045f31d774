type List = { edges: readonly { node: { id: string } }[]; pageInfo: { hasNextPage: boolean } };

/** Whether an entry is gone from its list, which must have been loaded as a whole to tell. */
export const lacks = (list: List | null | undefined, id: string) =>
  Boolean(list && !list.pageInfo.hasNextPage && list.edges.every(({ node }) => node.id !== id));
