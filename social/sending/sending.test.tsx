/*
 * Checks that a draft whose request is lost is not confused with another post that looks like it,
 * be it a private message, a comment or a circle post. The first two tests run for every entry of
 * `kinds`: `open` starts a cloud and the hook, `lose` leaves one draft hanging, and the cloud
 * gains a similar post before the connection ends. The last test covers a reply whose older twin
 * is not in the cache.
 */
import type { ApolloClient } from '@apollo/client';
import { waitFor } from '@testing-library/react';
import { mayaId } from '@/cloud/seeds/people';
import { Priority } from '@/graphql/schemaTypes.generated';
import { openCloud, openHook } from '@/testing';
import { conversation, discussions, thread } from '../queries/postLists';
import { useCreateCirclePost } from './useCreateCirclePost';
import { useCreateCommentOrReply } from './useCreateCommentOrReply';
import { useCreatePrivateMessage } from './useCreatePrivateMessage';

type Draft = { message: string; attachment?: { type: 'IMAGE'; subType: string; url: string } };
/**
 * The message is empty, so `photo('one')` and `photo('two')` differ in nothing but their file
 * name.
 */
const photo = (name: string): Draft => ({
  message: '',
  attachment: { type: 'IMAGE', subType: 's3', url: `file:///${name}.jpg` },
});

/**
 * Sends nothing until the thread's query has delivered the circle, so a test has to load the
 * thread first.
 */
function useSendComment() {
  const { createCommentOrReply } = useCreateCommentOrReply();
  const circle = thread.useQuery('post-shoes').data?.post?.circle;
  return async (comment: Draft & { parentId: string }) => circle && createCommentOrReply({ ...comment, circle });
}

/**
 * `operation` must be the name of the mutation that the hook sends, because `lose` fails and
 * counts requests by it. `load` must fill the list that the hook reads, so both use the same ids.
 */
const kinds = [
  {
    kind: 'message',
    operation: 'CreatePrivatePostSharedUI',
    parentId: `${mayaId} elena`,
    load: (client: ApolloClient) => conversation.reload(client, [mayaId, 'elena']),
    useSend() {
      const { createPrivateMessage } = useCreatePrivateMessage();
      return (draft: Draft) => createPrivateMessage({ ...draft, userIds: [mayaId, 'elena'] });
    },
  },
  {
    kind: 'comment',
    operation: 'PostDetailsCreatePost',
    parentId: 'post-shoes',
    load: (client: ApolloClient) => thread.reload(client, 'post-shoes'),
    useSend() {
      const send = useSendComment();
      return (draft: Draft) => send({ ...draft, parentId: 'post-shoes' });
    },
  },
  {
    kind: 'post',
    operation: 'CircleDetailsCreatePost',
    parentId: 'circle-lakeside',
    load: (client: ApolloClient) => discussions.reload(client, 'circle-lakeside'),
    useSend() {
      const { createCirclePost } = useCreateCirclePost();
      return (draft: Draft) => createCirclePost({ ...draft, circleId: 'circle-lakeside', priority: Priority.STANDARD });
    },
  },
];

describe.each(kinds)('a $kind', ({ operation, parentId, load, useSend }) => {
  async function open() {
    const cloud = await openCloud();
    const { client, result } = await openHook(useSend, { cloud });
    await load(client);
    // The message hook turns a failure into false itself, while the other two reject. The `catch`
    // makes their results comparable.
    const send = (draft: Draft) => result.current(draft).catch(() => false);

    /** Sends a draft that never arrives. `finish` ends the connection. */
    async function lose(draft: Draft) {
      let finish = () => {};
      const delay = new Promise<void>((resolve) => (finish = resolve));
      cloud.mode('offline', { match: operation, times: 1, delay });
      const sending = send(draft);
      // The mode fails one request only. Waiting until the first draft has made it keeps the
      // second draft from being the one that fails.
      await waitFor(() => expect(cloud.requests(operation)).toHaveLength(1));
      return { sending, finish };
    }
    const stored = (message: string) => cloud.data.posts.where({ parentId, message, authorId: mayaId });
    return { cloud, send, lose, stored };
  }

  // The second draft is stored while the first still hangs, so the first must end with false
  // although its twin is there. Sending the first again then makes two stored posts: the second
  // draft and the repeated first. One would mean that the twin was taken for it.
  test.each([
    ['photo', photo('one'), photo('two')],
    ['text', { message: 'Same here' }, { message: 'Same here' }],
  ])('that is lost is not mistaken for the next one, a %s like it', async (_, first, second) => {
    const { send, lose, stored } = await open();
    const { sending, finish } = await lose(first);
    expect(await send(second)).toBe(true);
    finish();
    expect(await sending).toBe(false);
    expect(await send(first)).toBe(true);
    expect(stored(first.message)).toHaveLength(2);
  });

  // Elena's post appears after the draft was sent and has its text, so only the author tells them
  // apart.
  test("that is lost is not mistaken for another user's with the same text", async () => {
    const { cloud, lose } = await open();
    const { sending, finish } = await lose({ message: 'Same here' });
    cloud.data.posts.put({
      id: 'other',
      parentId,
      message: 'Same here',
      authorId: 'elena',
      priority: 'STANDARD',
      createdAt: new Date().toISOString(),
    });
    finish();
    expect(await sending).toBe(false);
  });
});

test('a lost reply is not mistaken for an older one like it that has not been loaded', async () => {
  const cloud = await openCloud();
  // Each reply is a millisecond or more newer than the one before, so "Same here" is the oldest of
  // the three.
  for (const [index, message] of ['Same here', 'Me too', 'Not me'].entries())
    cloud.data.posts.put({
      id: `reply-${index}`,
      parentId: 'post-shoes-4',
      message,
      authorId: mayaId,
      priority: 'STANDARD',
      createdAt: new Date(Date.now() + index).toISOString(),
    });
  const { client, result } = await openHook(useSendComment, { cloud });
  await thread.reload(client, 'post-shoes');
  cloud.mode('offline', { match: 'PostDetailsCreatePost' });
  await expect(result.current({ message: 'Same here', parentId: 'post-shoes-4' })).rejects.toThrow();
});
