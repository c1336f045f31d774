/*
 * Checks which texts count as containing a link. Bare domains, mail addresses and other schemes
 * do, even inside code, while times and abbreviations don't.
 */
import { containsLink } from './markdownTree';

test.each([
  'See https://example.org/a',
  'see example.com!',
  'www.example.health',
  'Write to ann@example.org',
  'file:///sdcard/notes.txt',
  '[a prize](example.app)',
  '`http://localhost`',
])('finds the link in %s', (text) => expect(containsLink(text)).toBe(true));

// `km.Then` has the shape of a domain but is only a missing space.
test.each(['Walked 3.5 km.Then rested', 'At 10:30, e.g. tomorrow :/', 'Two [or three](maybe) laps'])(
  'finds none in %s',
  (text) => expect(containsLink(text)).toBe(false),
);
