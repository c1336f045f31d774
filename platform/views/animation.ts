import { Platform } from 'react-native';

/** For opacity and transform animations. The web has no native driver and warns if it is requested. */
export const onNativeDriver = { useNativeDriver: Platform.OS !== 'web' };
