import { fireEvent, render, screen } from '@testing-library/react';
import { Markdown } from '.';
import { markdownTree } from './markdownTree';

const kinds = (text: string, isRestricted: boolean) => markdownTree(text, isRestricted).map(({ kind }) => kind);

test.each([
  ['a heading', '# Hello', 'heading'],
  ['indented code', '    code', 'code_block'],
  ['a rule', '---', 'hr'],
  ['a quote', '> Hello', 'blockquote'],
  ['a fence', '```\ncode\n```', 'fence'],
])('posts have no %s', (_, text, kind) => {
  expect(kinds(text, false)).toEqual([kind]);
  expect(kinds(text, true)).toEqual(['paragraph']);
});

test('lists keep their numbers, and URLs without "https" become links', async () => {
  const follow = jest.fn();
  render(<Markdown onLinkPress={follow}>{'3. three\n4. see www.example.org'}</Markdown>);
  fireEvent.click(await screen.findByRole('link', { name: 'www.example.org' }));
  expect(follow).toHaveBeenCalledWith('http://www.example.org');
  expect(screen.getByText('4.')).toBeTruthy();
});
