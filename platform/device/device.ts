import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

let bundleId = Application.applicationId ?? '';

export const device = {
  os: Platform.OS === 'ios' ? ('ios' as const) : ('android' as const),
  get bundleId() {
    return bundleId;
  },
  /** The build decides which app of the family this is, whatever id it was installed under. */
  setBundleId(id: string) {
    bundleId = id;
  },
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  /** Empty on iOS, which gives its id only later. */
  uniqueId: Platform.OS === 'android' ? Application.getAndroidId() : '',
  model: Device.modelName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  deviceName: async () => Device.deviceName ?? '',
};
