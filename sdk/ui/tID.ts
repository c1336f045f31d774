import { Platform } from 'react-native';
import { device } from '@/platform/device/device';

const prefix = `${device.bundleId}:id/`;

/** The `testID` in the form that the platform's UI test tools expect. Browsers get none. */
export function tID(name: string | undefined) {
  if (!name) return undefined;
  if (Platform.OS === 'android') return name.startsWith(prefix) ? name : prefix + name;
  if (Platform.OS === 'ios') return name.startsWith(prefix) ? name.slice(prefix.length) : name;
  return undefined;
}

export const getTestID = tID;
