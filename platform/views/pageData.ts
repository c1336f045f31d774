/**
 * Removes what embedded web pages were given or have stored for this session, such as an access token. On a phone
 * there is nothing to do: a page's session storage goes with its web view.
 */
export function clearPageData() {}
