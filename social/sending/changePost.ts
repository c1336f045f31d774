import type { ApolloClient } from '@apollo/client';
import { cachedQuery, changeOnce } from '@/graphql/writes';
import { ChangedPostDocument } from '../queries/posts.generated';

const changedPost = cachedQuery(ChangedPostDocument, (id: string) => ({ id }));

/** Changes the text of a post or message. Loads it again if the response is lost. */
export const editPost = (client: ApolloClient, id: string, message: string, send: () => Promise<unknown>) =>
  changeOnce(send, async () => {
    const post = (await changedPost.reload(client, id))?.post;
    return post?.__typename === 'ActivePost' && post.message === message;
  });

/** Deletes a post or message. Loads it again if the response is lost. */
export const deletePost = (client: ApolloClient, id: string, send: () => Promise<unknown>) =>
  changeOnce(send, async () => (await changedPost.reload(client, id))?.post?.__typename === 'DeletedPost');
