import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

export type AuthSessionResult = { type: 'success'; url: string } | { type: 'cancel' | 'dismiss' };

/** Opens the URL with the system. Rejects if no app can open it. */
export const openAddress = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};

/** For a web page that opens some time after the user's tap. Rejects if a browser blocks it as a pop-up. */
export const openPopUp = openAddress;

export const canOpenAddress = (address: string): Promise<boolean> => Linking.canOpenURL(address);

/** Shows a web page on top of the app. */
export const openInAppBrowser = async (address: string): Promise<void> => {
  await WebBrowser.openBrowserAsync(address);
};

/** Shows a sign-in page until it redirects to the return URL or the user closes it. */
export const openAuthSession = async (address: string, returnAddress: string): Promise<AuthSessionResult> => {
  const result = await WebBrowser.openAuthSessionAsync(address, returnAddress);
  if (result.type === 'success') return { type: 'success', url: result.url };
  return { type: result.type === 'cancel' ? 'cancel' : 'dismiss' };
};

/** The URL that launched the app, if any. */
export const initialAddress = (): Promise<string | null> => Linking.getInitialURL();

/** Subscribes to deep links that arrive while the app is running. */
export function onAddress(listener: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
