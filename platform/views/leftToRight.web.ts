import type { ViewStyle } from 'react-native';

/** On web `left` is always left. */
export const leftToRight: ViewStyle = {};
