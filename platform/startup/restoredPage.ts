// Web only. A browser can keep a page that the user has left, and show it again as it was, with the session that it still
// has in memory. By then somebody else may be signed in. So the page is hidden when it is left, and loads again.
addEventListener('pagehide', () => {
  // Firefox then takes the focus from a field, which would save a half-typed amount.
  addEventListener('focusout', (event) => event.stopImmediatePropagation(), { capture: true });
  document.documentElement.hidden = true;
});
addEventListener('pageshow', ({ persisted }) => {
  if (!persisted) return;
  // Its scripts run until the new page arrives, and must not replace what other pages have stored since.
  Storage.prototype.setItem = () => {};
  Storage.prototype.removeItem = () => {};
  location.reload();
});
