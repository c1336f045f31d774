/*
 * Renders the post components and checks the texts they show and the calls they make to the host.
 * One sample post and two partial overrides are shared, and the cases spread them into new
 * objects. The mocks in `actions` are shared as well and aren't reset here, so an exact list of
 * calls holds only while no earlier test triggers the same mock.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { AddReactionButton } from './AddReactionButton';
import { PostFooter } from './PostFooter';
import { PostHeader } from './PostHeader';
import { PostMessage } from './PostMessage';

/**
 * Prints its input unchanged, so the tests can match the exact string that `PostMessage` passes
 * on.
 */
const Markdown = ({ markdown }: { markdown: string }) => <Text>{markdown}</Text>;
const authSource = (uri?: string | null) => (uri ? { uri } : undefined);
const actions = { authSource, openReactionPicker: jest.fn(), toggleReaction: jest.fn(), onPressReply: jest.fn() };
/**
 * The message has outer whitespace to prove trimming. The totals cover a count large enough for
 * digit grouping, a zero count that must vanish, and a reaction with an image.
 */
const post = {
  id: '7',
  createdAt: new Date().toISOString(),
  message: '\n  Good morning ',
  author: { profile: { displayName: 'Maya' } },
  reactionTotals: [
    { type: '🎉', url: null, count: 1200, userHasReacted: true },
    { type: '👍', count: 0 },
    { type: 'kungfu', url: 'https://a.example/k', count: 1 },
  ],
};
const blocked = { author: { ...post.author, isBlocked: true } };
const deleted = { deletedAt: post.createdAt };

// The last case applies both overrides and expects the removal texts, which pins deletion above
// blocking.
test.each([
  [{}, 'Maya', 'Good morning'],
  [blocked, 'Maya', "You can't see this post because it is from someone you've blocked."],
  [
    { ...blocked, ...deleted },
    'Username Removed',
    'This post no longer exists. It may have been removed by the author.',
  ],
])('a post with %j is by %s and says %s', (changes, name, text) => {
  render(<PostHeader post={{ ...post, ...changes }} userFlag="🇸🇪" />);
  render(<PostMessage post={{ ...post, ...changes }} Markdown={Markdown} />);
  // The query matches an element's whole text, so the flag and the name must share one text
  // element.
  expect(screen.getByText(`🇸🇪 ${name}`)).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
});

// Zero replies give the bare word without a number, one gives the singular, and more give the
// plural.
test.each([
  [true, 0, 'COMMENT'],
  [true, 1, '1 COMMENT'],
  [true, 12, '12 COMMENTS'],
  [false, 0, 'REPLY'],
  [false, 12, '12 REPLIES'],
])('original post %s with %d replies: %s', (isOriginalPost, replyCount, text) => {
  render(<PostFooter {...actions} post={{ ...post, replyCount }} isOriginalPost={isOriginalPost} />);
  expect(screen.getByLabelText(isOriginalPost ? 'Add a comment' : 'Add a reply').textContent).toBe(text);
});

test('reactions pass their type and image URL to the host, and a post by a blocked author has none', () => {
  const { rerender } = render(<PostFooter {...actions} post={post} />);
  expect(screen.queryByTestId('👍 Reaction')).toBeNull();
  expect(screen.getByTestId('🎉 Reaction').textContent).toBe('🎉1,200');
  fireEvent.click(screen.getByTestId('🎉 Reaction'));
  fireEvent.click(screen.getByTestId('kungfu Reaction'));
  // Compares the complete call list in order. The null URL of the first reaction has to arrive as
  // undefined.
  expect(actions.toggleReaction.mock.calls).toEqual([
    ['🎉', undefined],
    ['kungfu', 'https://a.example/k'],
  ]);
  fireEvent.click(screen.getByLabelText('Add a reaction'));
  expect(actions.openReactionPicker).toHaveBeenCalledWith('7');
  rerender(<PostFooter {...actions} post={{ ...post, ...blocked }} />);
  // Pills have the button role too, so this fails if any of them is still there for a blocked
  // author.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('a user with read-only access is prompted to join instead', () => {
  // Fresh mocks keep these call counts independent of the shared `actions`.
  const [openReactionPicker, joinCircleAlert] = [jest.fn(), jest.fn()];
  render(<AddReactionButton isReadOnly {...{ openReactionPicker, joinCircleAlert }} />);
  fireEvent.click(screen.getByLabelText('Add a reaction'));
  expect(joinCircleAlert).toHaveBeenCalledTimes(1);
  expect(openReactionPicker).not.toHaveBeenCalled();
});
