/*
 * Compares two answers about the same text: the URLs in the restricted tree, and whether
 * `containsLink` reports a link. The first and last tables require both to agree, while the middle
 * one checks `containsLink` alone.
 */
import { containsLink, markdownTree } from './markdownTree';
import type { MarkdownNode } from './markdownTypes';

/**
 * Walks the tree depth-first and puts a node's own `href` before those of its children, so the
 * URLs come in reading order.
 */
const urlsIn = (nodes: readonly MarkdownNode[]): string[] =>
  nodes.flatMap(({ attributes, children }) => [...(attributes.href ? [attributes.href] : []), ...urlsIn(children)]);

test.each([
  ['See https://example.org/a', 'https://example.org/a'],
  ['Https://example.org/St.Gallen', 'Https://example.org/St.Gallen'],
  ['see example.com!', 'http://example.com'],
  ['Example.Org.uk or EXAMPLE.COM', 'http://Example.Org.uk', 'http://EXAMPLE.COM'],
  ['www.Example.Com', 'http://www.Example.Com'],
  ['It was on example.com.It was good', 'http://example.com'],
  ['Write to ann@example.org', 'mailto:ann@example.org'],
  ['[Call](tel:+4930123456) or [read](example.org:80/a)', 'tel:+4930123456', 'https://example.org:80/a'],
  ['//example.org/a', 'https://example.org/a'],
])('the links of "%s"', (text, ...urls) => {
  expect(urlsIn(markdownTree(text, true))).toEqual(urls);
  expect(containsLink(text)).toBe(true);
});

test.each(['www.example.health', 'file:///sdcard/notes.txt', '[a prize](example.app)', '`http://localhost`'])(
  'a circle without links also refuses %s',
  (text) => expect(containsLink(text)).toBe(true),
);

// `No`, `So`, `My`, `Es` and `Am` are also country domains, so a known ending after a full stop
// must not be enough to make a link.
test.each([
  'Slept well.No alarm today!',
  'Done.It was hard (really.So hard).My legs!',
  '**Schlaf gut.**Es war spät.Am Morgen',
  'Walked 3.5 km.Then rested',
  'At 10:30, e.g. tomorrow :/',
  'Two [or three](maybe) laps',
])('"%s" has no link', (text) => {
  expect(urlsIn(markdownTree(text, true))).toEqual([]);
  expect(containsLink(text)).toBe(false);
});
