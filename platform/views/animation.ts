import { Platform } from 'react-native';

/** For animations of opacity and position. A browser has no native driver and complains when asked for it. */
export const onNativeDriver = { useNativeDriver: Platform.OS !== 'web' };
