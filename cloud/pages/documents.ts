/*
 * Turns stored texts into HTML pages: agreements from Markdown, articles from lists of paragraphs,
 * and website pages from titled sections. Each route finds its text by a part of the path, puts it
 * through `translated`, escapes it and hands it to `layout`. An article needs both an entry in the
 * store, for title and picture, and one in `articles`, for the text.
 */
import { escapeHtml } from '@/core/format/escapeHtml';
import { entryOf, open, Refusal, type Route } from '../routes';
import { agreementTexts } from '../seeds/agreements';
import { t, translated } from '../texts';
import { articles } from './articles';
import { layout } from './layout';
import { otherPage, type WebsitePage, wearablesPage, websitePages } from './website';

/** Converts only the Markdown that our own texts use. */
const fromMarkdown = (text: string) =>
  text
    .split('\n\n')
    .map((block) => {
      // The page's title is already the h1, so a heading in the text becomes an h2.
      if (block.startsWith('### ')) return `<h2>${escapeHtml(block.slice(4))}</h2>`;
      if (block.startsWith('- ')) {
        // Each line loses its first two characters, so every line of a list block must begin with
        // “- ”. For example, “- a\n- b” gives two items, a and b.
        return `<ul>${block
          .split('\n')
          .map((line) => `<li>${escapeHtml(line.slice(2))}</li>`)
          .join('')}</ul>`;
      }
      return `<p>${escapeHtml(block)}</p>`;
    })
    .join('');

const website = ({ title, sections }: WebsitePage) =>
  layout(
    translated(title),
    `<article>${translated(sections)
      .map(({ heading, text }) => `${heading ? `<h2>${escapeHtml(heading)}</h2>` : ''}<p>${escapeHtml(text)}</p>`)
      .join('')}</article>`,
  );

/**
 * A Map finds only the pages' own names. Indexing the object with a name like “constructor” would
 * find what it inherits, and `otherPage` would not step in.
 */
const pagesByName = new Map(Object.entries(websitePages));

export const routes: Route[] = [
  open('GET /cdn/language/:language/:document/index.html', ({ params }) => {
    const { title, text } = translated(entryOf(agreementTexts, params.document));
    return layout(title, `<article>${fromMarkdown(text)}</article>`);
  }),

  open('GET /cdn/learn/:slug', ({ cloud, path, params }) => {
    // Compares the whole path with the stored address, so the slug alone doesn't make an article
    // available.
    const content = cloud.store.educationContent.all().find(({ url }) => url === path);
    if (!content) throw new Refusal(404, 'NotFound');
    const picture = `<img src="${escapeHtml(content.thumbnail)}" width="640" height="400" alt="">`;
    const paragraphs = translated(entryOf(articles, params.slug)).map((text) => `<p>${escapeHtml(text)}</p>`);
    return layout(translated(content.title), `${picture}<article>${paragraphs.join('')}</article>`);
  }),

  open('GET /pages/:name', ({ params: { name = '' } }) => website(pagesByName.get(name) ?? otherPage)),
  open('GET /ia/:name', () => website(wearablesPage)),
  open('GET /pages/errors/:app', () =>
    layout(t('Errors'), `<article><p>${t('Reports stay in this browser’s console.')}</p></article>`),
  ),
];
