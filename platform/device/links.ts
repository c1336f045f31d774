import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';
import { openableUrl } from './openableUrl';

export type AuthSessionResult = { type: 'success'; url: string } | { type: 'cancel' | 'dismiss' };

/** Opens a web, mail or telephone URL with the system. Rejects any other, and if no app can open it. */
export const openLink = async (url: string): Promise<void> => {
  await Linking.openURL(openableUrl(url).href);
};

/** For a web page that opens some time after the user's tap. Rejects if a browser blocks it as a pop-up. */
export const openPopUp = openLink;

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Shows a web page on top of the app. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  await WebBrowser.openBrowserAsync(url);
};

/** Shows a sign-in page until it redirects to the return URL or the user closes it. */
export const openAuthSession = async (url: string, returnUrl: string): Promise<AuthSessionResult> => {
  const result = await WebBrowser.openAuthSessionAsync(url, returnUrl);
  if (result.type === 'success') return { type: 'success', url: result.url };
  return { type: result.type === 'cancel' ? 'cancel' : 'dismiss' };
};

/** The URL that launched the app, if any. */
export const initialLink = (): Promise<string | null> => Linking.getInitialURL();

/** Subscribes to deep links that arrive while the app is running. */
export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
