import MarkdownIt, { type Token } from 'markdown-it';
import { withScheme } from '@/core/links/withScheme';
import type { MarkdownNode } from './markdownTypes';

/**
 * The dot in "Slept well.No alarm today", which would make "well.No" a domain. Real domains are rarely capitalized, and
 * those after a scheme or "www." are never taken for the end of a sentence.
 */
const sentenceEnd = /\.(?=[A-Z][a-z]+\b(?!\.[a-z]))(?<=(?!\W*www\.)(?:^|\s)[^\s/?#@:]*)/g;

function makeParser() {
  const parser = new MarkdownIt({ linkify: true, typographer: false });
  const { linkify, normalizeLink } = parser;
  linkify.set({ fuzzyLink: true });
  const { test, match } = linkify;
  // The replacement has the same length, because markdown-it uses the positions of the links.
  linkify.test = (text) => test.call(linkify, text.replace(sentenceEnd, ' '));
  linkify.match = (text) => match.call(linkify, text.replace(sentenceEnd, ' '));
  parser.normalizeLink = (url) => normalizeLink.call(parser, withScheme(url));
  return parser;
}

const whole = makeParser();
const notForUsers = ['image', 'heading', 'blockquote', 'code', 'fence', 'hr', 'html_block', 'lheading', 'reference'];
const restricted = makeParser().disable(notForUsers);
const { validateLink } = restricted;
const hasNoDomain = /^https?:\/\/[^/?#.:]*([/?#]|$)/i;
/** Keeps "Two [or three](maybe) laps" as it was typed. */
restricted.validateLink = (url) => !hasNoDomain.test(url) && validateLink.call(restricted, url);

/** Far more than the composers allow. A phone takes seconds to parse some texts of 10,000 characters. */
const maxParsedLength = 4000;

/**
 * A short text can describe a table of 40,000 cells, or lists and emphasis nested so deeply that rendering them exhausts
 * the stack. Returns undefined for such a text, which would freeze or crash the app of everybody who sees it.
 */
function parseUserText(text: string): Token[] | undefined {
  if (text.length > maxParsedLength) return undefined;
  const tokens = restricted.parse(text, {});
  const all = tokens.flatMap((token) => [token, ...(token.children ?? [])]);
  return all.length > 2000 || all.some(({ level }) => level > 16) ? undefined : tokens;
}

function plainText(content: string): MarkdownNode[] {
  const node = (kind: string, children: MarkdownNode[] = []) => ({
    key: kind,
    kind,
    tag: '',
    content,
    attributes: {},
    children,
  });
  return [node('paragraph', [node('textgroup', [node('text')])])];
}

function kindOf({ type, hidden }: Token) {
  if (type === 'inline') return 'textgroup';
  // markdown-it marks the paragraphs of a tight list as hidden.
  return hidden ? 'line' : type.replace(/_open$/, '');
}

function nodesOf(tokens: readonly Token[], prefix: string): MarkdownNode[] {
  const levels: MarkdownNode[][] = [[]];
  tokens.forEach((token, index) => {
    if (token.nesting === -1) {
      levels.pop();
      return;
    }
    const key = `${prefix}${index}`;
    const children = nodesOf(token.children ?? [], `${key}.`);
    levels.at(-1)?.push({
      key,
      kind: kindOf(token),
      tag: token.tag,
      content: token.content,
      attributes: Object.fromEntries((token.attrs ?? []).map(([name, value]) => [name, String(value)])),
      children,
    });
    if (token.nesting === 1) levels.push(children);
  });
  return levels[0] ?? [];
}

export function markdownTree(text: string, isRestricted = false): MarkdownNode[] {
  const tokens = isRestricted ? parseUserText(text) : whole.parse(text, {});
  return tokens ? nodesOf(tokens, '') : plainText(text);
}

/** What linkify doesn't find: any other scheme, "www." with an unlisted top-level domain, and a Markdown link. */
const otherLinks = /[a-z]:\/\/\S|\bwww\.\w|\]\(\s*[^\s)]+[.:][^\s)]/i;

/** Whether a text has a URL, a domain name or an e-mail address. */
export const containsLink = (text: string) => restricted.linkify.test(text) || otherLinks.test(text);
