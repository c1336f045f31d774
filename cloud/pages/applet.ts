import { currentFormattingTag, t } from '../texts';
import { layout } from './layout';

const sharedTexts = () => ({
  signInFirst: t('Please sign in to the app first.'),
  unreachable: t('The server could not be reached. Please try again.'),
  tryAgain: t('Try again'),
});

/**
 * A page that shows what its script loads. The script finds its texts in `texts`, and these helpers. The app writes the
 * token to session storage once the page has loaded, and listens for the page's messages.
 */
export const applet = (title: string, texts: Record<string, string>, script: string, style = '') =>
  layout(
    title,
    `<p class="waiting">${t('One moment…')}</p><script>const texts = ${JSON.stringify({ ...sharedTexts(), ...texts })}, formattingTag = '${currentFormattingTag()}';${helpers}${script}</script>`,
    `${waiting}${style}`,
  );

/** Without the delay, the page's general title would flash before the loaded one. */
const waiting = `
main:has(.waiting) { animation: appear .5s step-end }
@keyframes appear { from { opacity: 0 } }`;

const helpers = `
const withValues = (text, values) => text.replace(/\\{\\{(\\w+)\\}\\}/g, (mark, name) => values[name]?.toLocaleString(formattingTag));
const query = new URLSearchParams(location.search);
const main = document.querySelector('main');
const postToApp = (text) => window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
const make = (name, fields, ...children) => {
  const element = Object.assign(document.createElement(name), fields);
  element.append(...children);
  return element;
};
const show = (...elements) => main.replaceChildren(...elements);

async function token() {
  for (let tries = 0; tries < 100; tries += 1) {
    const kept = sessionStorage.getItem('norvale-ovra-accessToken');
    if (kept) return kept;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error(texts.signInFirst);
}

async function ask(path, method, body) {
  const response = await fetch(path, {
    method,
    body: body && JSON.stringify(body),
    headers: { Authorization: 'Bearer ' + await token(), 'Norvale-Account': query.get('accountId') ?? '', 'Content-Type': 'application/json' },
  }).catch(() => {
    throw new Error(texts.unreachable);
  });
  if (response.status === 403) throw new Error((await response.json()).message);
  if (!response.ok) throw Object.assign(new Error(texts.unreachable), { status: response.status });
  return response.json();
}
`;
