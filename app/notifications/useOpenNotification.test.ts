/*
 * Checks that opening a reply notification leads to the details of the answered post, with the
 * reply in focus.
 */
import { act } from '@testing-library/react';
import { navigation, openHook } from '@/testing';
import { useOpenNotification } from './useOpenNotification';

const Nothing = () => null;

// The answered post has the id 'answered'. An original with the same id, or none, makes isComment
// false, while the id 'original' shows that the answered post is itself a comment.
test.each([
  ['a post', { id: 'answered' }, false],
  ['a post that names no original', null, false],
  ['a comment', { id: 'original' }, true],
])('a reply to %s opens with the reply in focus', async (_, original, isComment) => {
  const { result } = await openHook(useOpenNotification, {
    routeMaps: [{ 'social/PostDetails': { screen: Nothing } }],
  });
  act(() =>
    result.current({
      __typename: 'PostReplyNotification',
      id: '1',
      fullText: null,
      time: null,
      post: {
        __typename: 'ActivePost',
        id: 'answered',
        originalPost: original && { __typename: 'ActivePost', ...original },
      },
      replyPostId: 'reply',
      replyPostUserId: null,
      replyPost: null,
    }),
  );
  // slice(1) leaves out the route that was there before.
  expect(navigation.getRootState()?.routes.slice(1)).toMatchObject([
    { name: 'social/PostDetails', params: { postId: 'answered', focusCommentWithId: 'reply', isComment } },
  ]);
});
