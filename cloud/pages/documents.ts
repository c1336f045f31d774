import { escapeHtml } from '@/core/format/escapeHtml';
import { type Call, entryOf, open, Refusal, type Route } from '../routes';
import { agreementTexts } from '../seeds/agreements';
import { layout } from './layout';

/** Converts only the Markdown that our own texts use. */
const fromMarkdown = (text: string) =>
  text
    .split('\n\n')
    .map((block) => {
      if (block.startsWith('### ')) return `<h2>${escapeHtml(block.slice(4))}</h2>`;
      if (block.startsWith('- ')) {
        return `<ul>${block
          .split('\n')
          .map((line) => `<li>${escapeHtml(line.slice(2))}</li>`)
          .join('')}</ul>`;
      }
      return `<p>${escapeHtml(block)}</p>`;
    })
    .join('');

const title = (name: string) => {
  const words = name.replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** A placeholder for the pages of the organisation's website. */
const websitePage = ({ params }: Call) =>
  layout(title(params.name ?? ''), '<article><p>This page is part of the Norvale website.</p></article>');

export const routes: Route[] = [
  open('GET /cdn/language/:language/:document/index.html', ({ params }) => {
    const document = entryOf(agreementTexts, params.document);
    return layout(document.title, `<article>${fromMarkdown(document.text)}</article>`);
  }),

  open('GET /cdn/learn/:slug', ({ cloud, path }) => {
    const content = cloud.store.educationContent.all().find(({ url }) => url === path);
    if (!content) throw new Refusal(404, 'NotFound');
    const picture = `<img src="${escapeHtml(content.thumbnail)}" width="640" height="400" alt="">`;
    return layout(content.title, `${picture}<article><p>${escapeHtml(content.description)}</p></article>`);
  }),

  open('GET /pages/:name', websitePage),
  open('GET /ia/:name', websitePage),
  open('GET /pages/errors/:app', () =>
    layout('Errors', '<article><p>Reports stay in this browser’s console.</p></article>'),
  ),
];
