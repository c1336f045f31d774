/*
 * Checks the composed page by parsing it and running its inline script, so that escaping is judged
 * by what arrives at the other end and not by how the HTML is spelled. The widget's URL is tested
 * separately, for markup and for its protocol.
 */
import { composeHtml } from './chatbotPage';

const loader = 'https://chat.example/widget.js?a=1&b=2';

/** Runs the page's scripts as a browser would, and returns the options that the widget was started with. */
function startedWith(html: string) {
  // Scripts in a document from `DOMParser` don't run, so the first one is run by hand with a fake
  // `window` that calls the load listener at once.
  const page = new DOMParser().parseFromString(html, 'text/html');
  const scripts = [...page.querySelectorAll('script')];
  const loadTollis = jest.fn();
  const run = new Function('window', 'console', scripts[0]?.textContent ?? '');
  run({ addEventListener: (_: string, start: () => void) => start(), loadTollis }, console);
  return { options: loadTollis.mock.calls[0]?.[0], scripts };
}

test('values reach the widget unchanged, whatever they contain', () => {
  const options = { conversationMetadata: { username: '</script><script>alert(1)</script>', note: '<!-- \u2028 "' } };
  const { options: received, scripts } = startedWith(composeHtml(loader, options));
  expect(received).toEqual(options);
  // A third script here would mean that the user name had closed the inline one.
  expect(scripts.map(({ src }) => src)).toEqual(['', loader]);
});

test('the widget URL cannot inject markup into the page', () => {
  const { scripts } = startedWith(composeHtml(`${loader}"></script><script src="https://evil.example/x.js`, {}));
  expect(scripts).toHaveLength(2);
});

test.each(['http://chat.example/widget.js', 'javascript:alert(1)', 'data:text/javascript,1'])(
  'a widget at %s is refused',
  (url) => expect(() => composeHtml(url, {})).toThrow(),
);

test('a local server may use plain HTTP', () => {
  expect(composeHtml('http://127.0.0.1:4000/widget.js', {})).toContain('http://127.0.0.1:4000/widget.js');
});
