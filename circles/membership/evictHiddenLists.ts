import type { ApolloCache, Reference, StoreObject } from '@apollo/client';

/**
 * Removes what the server may show only to a circle's members: its posts and its lists of members. Call it when the user
 * has joined or left. The circle's tabs then load again.
 */
export function evictHiddenLists(circleId: string, cache: ApolloCache) {
  const filter = `"parentId":${JSON.stringify(circleId)}`;
  const posts: (Reference | undefined)[] = [];
  cache.modify({
    fields: {
      postsV2(list, { storeFieldName, readField, DELETE }) {
        if (!storeFieldName.includes(filter)) return list;
        for (const edge of readField<StoreObject[]>('edges', list) ?? []) posts.push(readField('node', edge));
        return DELETE;
      },
    },
  });
  // A notification or a link could still open them by their id.
  for (const post of posts) if (post) cache.evict({ id: post.__ref });
  cache.modify({ id: `Circle:${circleId}`, fields: { membersConnection: (_, { DELETE }) => DELETE } });
}
