import { randomInt, randomUUID } from 'node:crypto';
import { escapeHtml } from '@/core/format/escapeHtml';
import type { Cloud } from './cloud';
import { layout } from './pages/layout';
import { open, Refusal, type Route } from './routes';
import type { Code, Person } from './rows';
import { currentFormattingTag, t, translated } from './texts';
import { hour } from './times';

/**
 * Stores the message for the outbox page instead of sending an e-mail. `link` is the query string that makes the web
 * app behave as if the e-mail's deep link had opened it.
 */
export function send(
  { store }: Cloud,
  recipient: string | Pick<Person, 'id' | 'email'>,
  subject: string,
  text: string,
  link?: string,
) {
  const { id: userId, email: to } = typeof recipient === 'string' ? { email: recipient } : recipient;
  store.messages.put({ id: randomUUID(), userId, to, subject, text, link, sentAt: new Date().toISOString() });
}

/** Creates a verification code, which invalidates the previous one for the same purpose. */
export function makeCode({ store }: Cloud, { id: userId }: Person, purpose: Code['purpose'], lifetime = hour): string {
  const code = String(randomInt(100000, 1000000));
  store.codes.put({ id: `${userId} ${purpose}`, purpose, code, expiresAt: Date.now() + lifetime });
  return code;
}

/** Android opens web links in an app only if that can prove that it belongs to the website. */
function appLinks(link: string, origin: string, isAndroid = false) {
  const inBrowser = escapeHtml(`${origin}/?${link}`);
  if (!isAndroid) return `<a class="button" href="${inBrowser}">${t('Open the app')}</a>`;
  return `<a class="button" href="${escapeHtml(`kw-qd://open?${link}`)}">${t('Open the app')}</a>
<a class="button quiet" href="${inBrowser}">${t('Open in the browser')}</a>`;
}

const withLinks = (html: string) => html.replace(/https?:\/\/\S+/g, (url) => `<a href="${url}">${url}</a>`);

const maxWrongGuesses = 5;

/** A code works once, and not after too many wrong guesses. */
export function useCode({ store }: Cloud, { id: userId }: Person, purpose: Code['purpose'], code: string) {
  const kept = store.codes.get(`${userId} ${purpose}`);
  if (kept && kept.code !== code) {
    const wrongGuesses = (kept.wrongGuesses ?? 0) + 1;
    if (wrongGuesses < maxWrongGuesses) store.codes.put({ ...kept, wrongGuesses });
    else store.codes.remove(kept.id);
  }
  if (kept?.code !== code || kept.expiresAt < Date.now()) {
    throw new Refusal(400, 'CodeMismatchException', 'Invalid verification code provided, please try again.');
  }
  store.codes.remove(kept.id);
}

export const routes: Route[] = [
  open('GET /outbox', ({ cloud, headers }) => {
    const isAndroid = headers['user-agent']?.includes('Android');
    const messages = cloud.store.messages.all().sort((a, b) => (a.sentAt < b.sentAt ? 1 : -1));
    const articles = messages.map(
      ({ to, subject, text, link, sentAt }) =>
        `<article><small><bdi>${escapeHtml(to)}</bdi> · ${new Date(sentAt).toLocaleString(currentFormattingTag())}</small><h2>${escapeHtml(translated(subject))}</h2>
<p>${withLinks(escapeHtml(translated(text)))}</p>${link ? appLinks(link, cloud.origin, isAndroid) : ''}</article>`,
    );
    return layout(t('Outbox'), articles.join('') || `<p>${t('No messages yet.')}</p>`);
  }),
];
