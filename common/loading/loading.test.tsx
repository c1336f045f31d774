import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { CommonImages } from '@/common/images';
import { settings } from '@/core/config';
import { apiBaseURL, restApiClient } from '@/core/rest';
import { shownDialogs } from '@/platform/dialogs.fake';
import { openedAddresses } from '@/platform/links.fake';
import { LoadingImage, LoadingText, Markdown } from '.';
import { markdownTree } from './markdownTree';

const post = (text: string) => render(<LoadingText isPostMessage>{text}</LoadingText>);
const link = (name: string) => waitFor(() => screen.getByRole('link', { name }));

test('a link of a post asks first, whatever it is', async () => {
  post('[up](#top) and [good](example.org/a)');
  await link('up');
  fireEvent.click(await link('good'));
  expect(shownDialogs[0]).toMatchObject({
    title: 'Are you sure you want to follow this link?',
    message: 'Links to https://example.org/a',
  });
  shownDialogs[0]?.press('No');
  expect(openedAddresses).toEqual([]);
  fireEvent.keyDown(await link('good'), { key: 'Enter' });
  shownDialogs.at(-1)?.press('Yes');
  await waitFor(() => expect(openedAddresses).toEqual(['https://example.org/a']));
});

test('a link that is no address opens nothing', async () => {
  post('[up](#top)');
  const opened = [...openedAddresses];
  fireEvent.click(await link('up'));
  await act(async () => shownDialogs.at(-1)?.press('Yes'));
  expect(openedAddresses).toEqual(opened);
});

test('a short link to the app says where it leads', async () => {
  post(`https://${settings.appLinks.host}/x`);
  await link(`Solvane Download - OVRA Apps | ${settings.appLinks.slogan}`);
});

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

test('lists keep their numbers and addresses without "https" become links', async () => {
  const follow = jest.fn();
  render(<Markdown onLinkPress={follow}>{'3. three\n4. see www.example.org'}</Markdown>);
  fireEvent.click(await link('www.example.org'));
  expect(follow).toHaveBeenCalledWith('http://www.example.org');
  expect(screen.getByText('4.')).toBeTruthy();
});

test.each([
  ['the API', { uri: `${apiBaseURL}/picture` }, true],
  ['another host', { uri: 'https://example.org/picture' }, false],
  ['the app itself', CommonImages.buttons.close, false],
])('a picture from %s gets the headers of the user or not', (_, source, expected) => {
  restApiClient._setAuthToken('token');
  render(<LoadingImage source={source} includeAuth testID="picture" />);
  const asked = JSON.parse(screen.getByTestId('picture').dataset.source ?? '');
  expect(Boolean(asked.headers?.Authorization)).toBe(expected);
});
