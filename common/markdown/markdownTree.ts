import MarkdownIt, { type Token } from 'markdown-it';
import type { MarkdownNode } from './markdownTypes';

function makeParser() {
  const parser = new MarkdownIt({ linkify: true, typographer: false });
  parser.linkify.set({ fuzzyLink: true });
  return parser;
}

const whole = makeParser();
const restricted = makeParser().disable([
  'image',
  'heading',
  'blockquote',
  'code',
  'fence',
  'hr',
  'html_block',
  'lheading',
  'reference',
]);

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

export const markdownTree = (text: string, isRestricted = false) =>
  nodesOf((isRestricted ? restricted : whole).parse(text, {}), '');

/** What linkify doesn't find: any other scheme, "www." with an unlisted top-level domain, and a Markdown link. */
const otherLinks = /[a-z]:\/\/\S|\bwww\.\w|\]\(\s*[^\s)]+[.:][^\s)]/i;

/** Whether a text has a URL, a domain name or an e-mail address. */
export const containsLink = (text: string) => restricted.linkify.test(text) || otherLinks.test(text);
