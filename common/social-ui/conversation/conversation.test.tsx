/*
 * Tests when a message is drawn, what users can do on their own messages and which rows of a
 * conversation re-render. The message tests merge small changes into one base message, while the
 * last test logs renders in an array at module level.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Conversation } from './Conversation';
import { Message } from './Message';

const message = { id: '1', createdAt: new Date().toISOString(), message: 'Tea?', author: {} };
const actions = {
  Markdown: ({ markdown }: { markdown: string }) => <Text>{markdown}</Text>,
  authSource: (uri?: string | null) => (uri ? { uri } : undefined),
  openAttachment: () => {},
  openReactionPicker: () => {},
};

// Each case gives the changes to the base message and whether it should then be drawn. The image
// case sets the text to null, since the text alone would keep the message visible.
test.each([
  ['with a text', {}, true],
  ['with only an image', { message: null, attachments: ['https://a.example/1'] }, true],
  ['with neither', { message: null }, false],
  ['without an author', { author: null }, false],
])('a message %s', (_, changes, isDrawn) => {
  render(<Message {...actions} message={{ ...message, ...changes }} />);
  expect(screen.queryByTestId('1-message') !== null).toBe(isDrawn);
});

test('on their own message users see reactions but cannot change them', () => {
  const totals = { reactionTotals: [{ type: '🎉', count: 2 }] };
  render(<Message {...actions} message={{ ...message, ...totals }} isFromMe />);
  expect(screen.getByTestId('🎉 Reaction').getAttribute('aria-disabled')).toBe('true');
  expect(screen.queryByLabelText('Add a reaction')).toBeNull();
});

const rendered: string[] = [];
function Row({ message, isEditing }: { message: { id: string }; isEditing: boolean }) {
  rendered.push(`${message.id}${isEditing ? ' editing' : ''}`);
  return null;
}

test('only the messages that changed re-render', () => {
  const newest = { id: '4' };
  const talk = ['3', '2', '1'].map((id) => ({ id }));
  // Creates new inline callbacks on each call, which would re-render all rows if the conversation
  // passed them on directly.
  const show = (messages: { id: string }[], messageToEdit?: { id: string }) => (
    <Conversation
      {...{ messages, messageToEdit }}
      MessageComponent={Row}
      fetchMore={() => {}}
      onHeaderAction={() => {}}
    />
  );
  const { rerender } = render(show(talk));
  // Drops what the first render logged, so that only the two updates below are checked.
  rendered.length = 0;
  rerender(show([newest, ...talk]));
  rerender(show([newest, ...talk], { id: '2' }));
  // Adding message 4 renders that row alone, and starting to edit message 2 renders only that one.
  expect(rendered).toEqual(['4', '2 editing']);
});
