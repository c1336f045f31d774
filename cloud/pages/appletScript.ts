/**
 * The helpers at the top of each applet's script. The app writes the token to session storage once the page has loaded,
 * and listens for the page's messages.
 */
export const appletScript = `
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
  throw new Error('Please sign in to the app first.');
}

async function ask(path, method, body) {
  const response = await fetch(path, {
    method,
    body: body && JSON.stringify(body),
    headers: { Authorization: 'Bearer ' + await token(), 'Norvale-Account': query.get('accountId') ?? '', 'Content-Type': 'application/json' },
  });
  if (response.status === 403) throw new Error((await response.json()).message);
  if (!response.ok) throw new Error('The server could not be reached. Please try again.');
  return response.json();
}`;
