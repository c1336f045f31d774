/*
 * Checks what restricted parsing turns back into plain paragraphs, and that rendering keeps the
 * text intact. The first tests look at the tree alone, the later ones at the rendered output.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Markdown } from '.';
import { MarkdownView } from './MarkdownView';
import { markdownTree } from './markdownTree';

/**
 * Lists only the top-level blocks, so `['paragraph']` means that the whole text became one
 * paragraph.
 */
const kinds = (text: string, isRestricted: boolean) => markdownTree(text, isRestricted).map(({ kind }) => kind);

test.each([
  ['a heading', '# Hello', 'heading'],
  ['indented code', '    code', 'code_block'],
  ['a rule', '---', 'hr'],
  ['a quote', '> Hello', 'blockquote'],
  ['a fence', '```\ncode\n```', 'fence'],
])('posts have no %s', (_, text, kind) => {
  // The unrestricted result shows that the sample really is such a block, so the paragraph below
  // comes from the restriction.
  expect(kinds(text, false)).toEqual([kind]);
  expect(kinds(text, true)).toEqual(['paragraph']);
});

// Small structures keep their kind. The last table needs only about 1,200 characters, because
// short rows are filled up to the width of the header: 300 rows of 150 columns make 45,000 cells.
test.each([
  ['a list in a list', '- a\n  - b', 'bullet_list'],
  ['lists nested 50 deep', `${'- '.repeat(50)}a`, 'paragraph'],
  ['a small table', 'a|b\n-|-\n1|2', 'table'],
  ['a table of 45,000 cells', `${'a|'.repeat(150)}\n${'-|'.repeat(150)}${'\na'.repeat(300)}`, 'paragraph'],
])('in a post, %s stays cheap to render', (_, text, kind) => expect(kinds(text, true)).toEqual([kind]));

test.each([
  ['emphasis nested 1500 deep', `${'*'.repeat(3000)}x${'*'.repeat(3000)}`],
  ['3000 pieces of code', '`a`b'.repeat(1500)],
  ['a text of 10,000 characters', `*a*${'b'.repeat(10_000)}`],
])('%s is shown as it was written', (_, text) => {
  // Renders `MarkdownView` directly, so there is no lazy load to wait for. The markers must
  // survive too: `*a*` keeps its asterisks in the long text.
  const { container } = render(<MarkdownView restricted>{text}</MarkdownView>);
  expect(container.textContent).toBe(text);
});

test('the text of a nested list is rendered once', async () => {
  // Counts how often the innermost text is rendered. If each of the four lists rendered its items
  // twice, there would be 16 calls.
  const text = jest.fn(() => 'deep');
  render(<Markdown rules={{ text }}>{'- - - - deep'}</Markdown>);
  await screen.findByText('deep');
  expect(text).toHaveBeenCalledTimes(1);
});

test('lists keep their numbers, and URLs without "https" become links', async () => {
  const follow = jest.fn();
  // The second item is numbered from the list's start, 3 + 1, and its link has no scheme in the
  // text, so the handler must get the completed URL.
  render(<Markdown onLinkPress={follow}>{'3. three\n4. see www.example.org'}</Markdown>);
  fireEvent.click(await screen.findByRole('link', { name: 'www.example.org' }));
  expect(follow).toHaveBeenCalledWith('http://www.example.org');
  expect(screen.getByText('4.')).toBeTruthy();
});
