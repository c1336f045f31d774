import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

let bundleId = Application.applicationId ?? '';

export const device = {
  os: Platform.OS === 'ios' ? ('ios' as const) : ('android' as const),
  get bundleId() {
    return bundleId;
  },
  /** Lets the build choose which of our apps this is, regardless of the id it was installed under. */
  setBundleId(id: string) {
    bundleId = id;
  },
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  /** Empty on iOS, where the id is only available asynchronously. */
  uniqueId: Platform.OS === 'android' ? Application.getAndroidId() : '',
  model: Device.modelName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  deviceName: async () => Device.deviceName ?? '',
};
