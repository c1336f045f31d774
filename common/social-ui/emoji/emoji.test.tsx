/*
 * These tests drive the emoji data, the search and the keyboard through their public functions,
 * with storage and the device language replaced by fakes. The first groups check pure lookups:
 * search ranking, local keywords, characters built from code points, and image URLs. The keyboard
 * group renders the component, waits for its asynchronous start, then clicks and types as a user
 * would. State kept in modules and in storage outlives a single test, so the tests that depend on
 * it reset it first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { storage } from '@/platform/device/storage.fake';
import { animatedEmojiLib } from './animatedEmojis';
import { EmojiCell } from './EmojiCell';
import { EmojiKeyboard } from './EmojiKeyboard';
import { allEmojis, charOf, isAnimated, nameOf } from './emojiRows';
import { emojiSearchIndex } from './emojiSearchIndex';

const { partyparrot, kungfu } = animatedEmojiLib;
/**
 * Returns a source for a non-empty address and undefined otherwise. Its call count also serves as
 * a probe for cells rendering again in the last test.
 */
const authSource = jest.fn((uri?: string | null) => (uri ? { uri } : undefined));

test.each([
  ['parrot', ['parrot', 'partyparrot']],
  ['fire', ['fire']],
  ['Germany', ['de']],
  ['fat-burning', []],
  ['fatburning', ['fatburning']],
  ['parot', []],
])('searching for "%s" puts %j first', (text, names) => {
  // With no expected names the slice still takes one result, so "parot" passes only when the
  // search finds nothing at all.
  expect(
    emojiSearchIndex
      .search(text)
      .map(nameOf)
      .slice(0, names.length || 1),
  ).toEqual(names);
});

test.each([
  ['de-CH', 'Käse', 'cheese_wedge'],
  ['fr', 'coeur', 'heart'],
  ['pt-BR', 'Alemanha', 'de'],
  ['es', 'parrot', 'partyparrot'],
  ['tr', 'cheese', 'cheese_wedge'],
])('on a device set to %s, "%s" finds %s', async (tag, text, name) => {
  // The keyword lines and the search entries live in module variables. Fresh modules are needed
  // for each language, and the locale must be set and the keywords loaded before the first search
  // builds its entries.
  jest.resetModules();
  const { setDeviceLocale } = await import('@/platform/device/locale.fake');
  setDeviceLocale({ tags: [tag] });
  const { loadLocalKeywords } = await import('./localKeywords');
  await loadLocalKeywords();
  const { emojiSearchIndex } = await import('./emojiSearchIndex');
  expect(emojiSearchIndex.search(text).map(nameOf)).toContain(name);
});

test('characters are built from their code points and cached', () => {
  const named = (name: string) => allEmojis.find((row) => nameOf(row) === name);
  for (const [name, char] of [
    ['grinning', '😀'],
    ['us', '🇺🇸'],
    ['heart', '❤️'],
    ['+1', '\u{1F44D}'],
  ] as const) {
    const row = named(name);
    if (!row || isAnimated(row)) throw new Error(name);
    expect(charOf(row)).toBe(char);
    // The first call must have stored the character on the row itself.
    expect(row.char).toBe(char);
  }
});

test.each([
  ['dev', partyparrot.lib.urlDev],
  ['prod', partyparrot.lib.urlProd],
  ['feddev', partyparrot.lib.urlProd],
])('in %s an animated emoji uses the image URL of that environment', (environment, url) => {
  const { container } = render(<EmojiCell data={partyparrot} size={30} {...{ authSource, environment }} />);
  expect(container.querySelector('img')?.src).toBe(url);
});

describe('keyboard', () => {
  const props = { environment: 'dev', authSource, defaultFrequentlyUsedEmoji: ['heart'] };
  const open = async (changes = {}) => {
    const onEmojiSelected = jest.fn();
    const { unmount } = render(<EmojiKeyboard {...props} onEmojiSelected={onEmojiSelected} {...changes} />);
    // Lets the stored counts arrive before a test touches the keyboard.
    await act(async () => {});
    return { onEmojiSelected, unmount };
  };
  const search = (text: string) =>
    fireEvent.change(screen.getByLabelText('Search Emoji...'), { target: { value: text } });

  test('returns a character or an image URL, and remembers what was used', async () => {
    storage.clear();
    const { onEmojiSelected, unmount } = await open();
    fireEvent.click(screen.getByLabelText('❤️'));
    search('kungfu');
    fireEvent.click(screen.getByLabelText('kungfu'));
    expect(onEmojiSelected.mock.calls).toEqual([
      [expect.objectContaining({ char: '❤️' })],
      [expect.objectContaining({ type: 'kungfu', url: kungfu.lib.urlDev })],
    ]);
    // Pending writes must settle before the second keyboard mounts and reads the counts.
    await act(async () => {});
    unmount();
    await open();
    const cells = screen.getAllByLabelText(/^(❤️|kungfu)$/);
    // Both emoji were used once. The sort keeps ties in stored order, so the heart, clicked first,
    // stays first.
    expect(cells.slice(0, 2).map((cell) => cell.getAttribute('aria-label'))).toEqual(['❤️', 'kungfu']);
  });

  test('offers only what the filters accept', async () => {
    await open({ filterFunctions: [(row: { category: string }) => row.category !== 'animated'] });
    search('partyparrot');
    expect(screen.getByText('No emoji found')).toBeTruthy();
    expect(screen.queryByLabelText('Animated')).toBeNull();
  });

  test('typing does not re-render the cells that stay in the results', async () => {
    await open();
    search('part');
    // Forgets the calls made for the "part" results, so that only renders caused by further typing
    // are counted.
    authSource.mockClear();
    search('party');
    search('partyp');
    expect(screen.getByLabelText('party parrot')).toBeTruthy();
    expect(authSource).not.toHaveBeenCalled();
  });
});
