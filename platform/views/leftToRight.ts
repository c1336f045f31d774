import type { ViewStyle } from 'react-native';

/**
 * For a view that is the same in every language, such as a chart: native layouts would swap `left` and `right` in its
 * children's styles.
 */
export const leftToRight: ViewStyle = { direction: 'ltr' };
