import type { ApolloCache, Reference, StoreObject } from '@apollo/client';

/**
 * Removes what the server may show only to a circle's members: its posts with their comments, and its lists of members.
 * Call it when the user has joined or left. The circle's tabs then load again.
 */
export function evictHiddenLists(circleId: string, cache: ApolloCache) {
  const filter = `"parentId":${JSON.stringify(circleId)}`;
  const posts: Reference[] = [];
  cache.modify({
    fields: {
      postsV2(list, { storeFieldName, readField, DELETE }) {
        if (!storeFieldName.includes(filter)) return list;
        const collect = (connection: StoreObject | Reference) => {
          for (const edge of readField<StoreObject[]>('edges', connection) ?? []) {
            const post = readField<Reference>('node', edge);
            const replies = post && readField<StoreObject>('replies', post);
            if (post) posts.push(post);
            if (replies) collect(replies);
          }
        };
        collect(list);
        return DELETE;
      },
    },
  });
  // A notification or a link could still open them by their id.
  for (const post of posts) cache.evict({ id: post.__ref });
  cache.modify({ id: `Circle:${circleId}`, fields: { membersConnection: (_, { DELETE }) => DELETE } });
}
