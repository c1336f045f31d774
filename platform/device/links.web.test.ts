/** Loads the module as if the app had started at this URL. */
function startAt(url: string): typeof import('./links.web') {
  // The URL must be set before the module loads, because the module takes its launch link while it
  // is evaluated.
  window.history.replaceState(null, '', url);
  // Without this, `require` would return the cached module, which still holds the link of an
  // earlier test.
  jest.resetModules();
  return require('./links.web');
}

test('the launch link is read once and removed from the address bar', async () => {
  const { initialLink } = startAt('/?confirm-signup&username=ann&code=123456');
  expect(await initialLink()).toBe('http://localhost/?confirm-signup&username=ann&code=123456');
  expect(window.location.href).toBe('http://localhost/');
});

test('any other URL is left unchanged', async () => {
  const { initialLink } = startAt('/kit?theme=dark');
  expect(await initialLink()).toBeNull();
  expect(window.location.search).toBe('?theme=dark');
});

// The first, third and last don't parse as absolute URLs. The other two parse, but their protocols
// aren't on the list.
test.each(['example.org', 'javascript:alert(1)', 'https://%', 'kw-qd://signin', ''])(
  '"%s" is not opened',
  async (url) => {
    const { openLink, canOpenLink } = startAt('/');
    expect(await canOpenLink(url)).toBe(false);
    await expect(openLink(url)).rejects.toThrow();
  },
);

test.each([
  ['Https://Example.org/a', 'https://example.org/a', '_blank'],
  [' http:example.org', 'http://example.org/', '_blank'],
  ['mailto:a@example.org?body=a%20b', 'mailto:a@example.org?body=a%20b', ''],
])('"%s" never navigates away from the app', async (url, href, target) => {
  // The anchor is never added to the document, so the mocked call's `this` is the way to get hold
  // of it.
  const click = jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation();
  await startAt('/').openLink(url);
  expect(click.mock.contexts.at(-1)).toMatchObject({ href, target });
});

test("a pop-up can't reach the app's window, and a blocked one is a failure", async () => {
  // `opener` is a writable property of this object itself, so clearing it leaves the real window
  // alone.
  const tab: Window = Object.create(window, { opener: { value: window, writable: true } });
  // The second call returns null, as a browser does for a blocked pop-up.
  jest.spyOn(window, 'open').mockReturnValueOnce(tab).mockReturnValueOnce(null);
  const { openPopUp } = startAt('/');
  await openPopUp('https://example.org');
  expect(tab.opener).toBeNull();
  await expect(openPopUp('https://example.org')).rejects.toThrow('blocked');
});
