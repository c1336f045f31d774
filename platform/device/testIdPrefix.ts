import { Platform } from 'react-native';
import { device } from './device';

/** Android's test tools find a view by its resource id. */
export const testIdPrefix = () => (Platform.OS === 'android' ? `${device.bundleId}:id/` : '');
