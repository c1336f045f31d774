/** The phone's, because Jest would prefer the browser's. `setAuthSession` of `links.fake` plays the user. */
export { openSignInPage } from './signInPage.ts';
