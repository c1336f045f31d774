import { type TurboModule, TurboModuleRegistry } from 'react-native';

/**
 * Removes what embedded web pages were given or have stored for this session, such as an access token. On a phone
 * there is nothing to do: a page's session storage goes with its web view.
 */
export function clearPageData() {}

interface Networking extends TurboModule {
  clearCookies(done: (hadCookies: boolean) => void): void;
}

/** On a phone, web pages and the app's own requests share their cookies, which outlive both. */
export const clearCookies = () => TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => {});
