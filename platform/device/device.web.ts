/*
 * Describes the browser in the shape of a device: name and version come from the user agent, the
 * app's version and initial bundle id from the app config, and the unique id from local storage.
 */
import { expo } from '@/app.json';
import { safeLocalStorage } from './browserStorage';
import { uuidV4 } from './crypto';

/**
 * The order matters: Edge's user agent also names Chrome and Safari, and Chrome's also names
 * Safari. The first pattern that matches wins.
 */
const browsers = [/(Edg)\/([\d.]+)/, /(Firefox)\/([\d.]+)/, /(Chrome)\/([\d.]+)/, /(Safari)\/([\d.]+)/];
const [, browserName = 'Browser', browserVersion = ''] =
  browsers.map((pattern) => pattern.exec(navigator.userAgent)).find(Boolean) ?? [];

let bundleId: string = expo.android.package;

/**
 * Makes the id on the first visit and reuses it afterwards. If the browser refuses to store it, it
 * lasts until the page is reloaded.
 */
function readUniqueId() {
  const stored = safeLocalStorage.getItem('deviceId');
  if (stored) return stored;
  const made = uuidV4();
  safeLocalStorage.setItem('deviceId', made);
  return made;
}

/** The web build reports itself as Android, so that it renders the Android UI. */
export const device = {
  os: 'android' as const,
  get bundleId() {
    return bundleId;
  },
  setBundleId(id: string) {
    bundleId = id;
  },
  version: expo.version,
  buildNumber: '1',
  uniqueId: readUniqueId(),
  model: 'Browser',
  systemName: browserName,
  systemVersion: browserVersion,
  deviceName: async () => browserName,
};
