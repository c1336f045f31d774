import type { ApolloCache, ApolloClient } from '@apollo/client';
import { cachedQuery, changeOnce, safeCacheUpdate } from '@/graphql/writes';
import { ChangedPostDocument } from '../queries/posts.generated';
import { changeInTurn } from './changeInTurn';

const changedPost = cachedQuery(ChangedPostDocument, (id: string) => ({ id }));

/** Loads what the user can change in a post or message, to find out whether a change without a response is stored. */
export const loadChangedPost = async (client: ApolloClient, id: string) => (await changedPost.reload(client, id))?.post;

/** Changes the text of a post or message. Loads it again if the response is lost. */
export function editPost(client: ApolloClient, id: string, message: string, send: () => Promise<unknown>) {
  const showText = safeCacheUpdate((cache: ApolloCache) => {
    cache.modify({
      id: cache.identify({ __typename: 'ActivePost', id }),
      fields: { message: () => message, lastModifiedAt: () => new Date().toISOString() },
    });
  });
  async function isStored() {
    const post = await loadChangedPost(client, id);
    return post?.__typename === 'ActivePost' && post.message === message;
  }
  return changeInTurn(client, id, showText, () => changeOnce(send, isStored));
}

/** Deletes a post or message. Loads it again if the response is lost. */
export const deletePost = (client: ApolloClient, id: string, send: () => Promise<unknown>) =>
  changeOnce(send, async () => (await loadChangedPost(client, id))?.__typename === 'DeletedPost');
