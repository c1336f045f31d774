/*
 * Describes a fixed Android phone whose fields a test can change. The reset copies the initial
 * values back into the same object, so modules that imported `device` see them too.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/** Writable, except for the bundle id, which `setBundleId` sets. */
export const device: {
  os: 'android' | 'ios';
  readonly bundleId: string;
  setBundleId(id: string): void;
  version: string;
  buildNumber: string;
  uniqueId: string;
  model: string;
  systemName: string;
  systemVersion: string;
  deviceName(): Promise<string>;
} = {
  os: 'android',
  bundleId: 'com.norvale.quorid',
  setBundleId(id) {
    // `readonly` binds only the type checker, so `Object.assign` can still replace the field.
    Object.assign(device, { bundleId: id });
  },
  version: '1.0.0',
  buildNumber: '1',
  uniqueId: 'test-device',
  model: 'Model',
  systemName: 'Android',
  systemVersion: '15',
  deviceName: async () => 'Test phone',
};

/**
 * Copied at load, before a test can change anything. It includes the functions, so a replaced
 * `deviceName` is restored as well.
 */
const initial = { ...device };
resetBeforeTest(() => {
  Object.assign(device, initial);
});
