import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

export type AuthSessionResult = { type: 'success'; url: string } | { type: 'cancel' | 'dismiss' };

/** Hands the address to the system. Rejects when no app opens it. */
export const openAddress = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};

export const canOpenAddress = (address: string): Promise<boolean> => Linking.canOpenURL(address);

/** Shows a web page on top of the app. */
export const openInAppBrowser = async (address: string): Promise<void> => {
  await WebBrowser.openBrowserAsync(address);
};

/** Shows a sign-in page until it leads to the return address, or until the user closes it. */
export const openAuthSession = async (address: string, returnAddress: string): Promise<AuthSessionResult> => {
  const result = await WebBrowser.openAuthSessionAsync(address, returnAddress);
  if (result.type === 'success') return { type: 'success', url: result.url };
  return { type: result.type === 'cancel' ? 'cancel' : 'dismiss' };
};

/** The address with which the app was started, if any. */
export const initialAddress = (): Promise<string | null> => Linking.getInitialURL();

/** Addresses that come while the app runs. */
export function onAddress(listener: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
