import { NativeModules, Platform } from 'react-native';
import { readTestFlags } from './readTestFlags';

const isAndroid = Platform.OS === 'android';

/** Only builds for automated runs contain the native module. */
export const testFlags = readTestFlags(
  NativeModules[isAndroid ? 'AppFlagsAndroidModule' : 'AppFlagsModule'],
  isAndroid,
);
