/*
 * Opens a reply notification through the real app router and a fake navigation object, then checks
 * the one dispatched action. The router must be installed before the hook's callback runs.
 */
import { NavigationContainer } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import { installSocialRouterHook } from '@/circles';
import { createAppRouter } from '@/src/social/createAppRouter';
import { useOpenNotification } from './useOpenNotification';

// The answered post has the id `answered`. An original with that same id, or none at all, gives
// `isComment` false; the id `original` differs, so what was answered is itself a comment.
test.each([
  ['a post', { id: 'answered' }, false],
  ['a post that names no original', null, false],
  ['a comment', { id: 'original' }, true],
])('a reply to %s opens with the reply in focus', (_, original, isComment) => {
  const dispatch = jest.fn();
  installSocialRouterHook(() => createAppRouter({ dispatch, navigate: jest.fn() }));
  const { result } = renderHook(useOpenNotification, { wrapper: NavigationContainer });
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
  });
  expect(dispatch.mock.calls).toMatchObject([
    [
      {
        payload: { name: 'social/PostDetails', params: { postId: 'answered', focusCommentWithId: 'reply', isComment } },
      },
    ],
  ]);
});
