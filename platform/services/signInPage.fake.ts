/**
 * Jest would pick the web variant, so this exports the native one. Tests set its result with `setAuthSession` of
 * `links.fake`.
 */
export { openSignInPage } from './signInPage.ts';
