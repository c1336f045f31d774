import type { ScrollViewProps } from 'react-native';
import { enableScreens } from 'react-native-screens';

/** Otherwise the Tab key would move through the screens of other tabs and those lower in the stack. */
export const hideCoveredScreens = () => enableScreens();

/**
 * react-native-web sends a last scroll event after 100 ms. If the screen is covered by then, its offset reads 0, and the
 * browser restores the real one without an event.
 */
export const unlessCovered =
  (onScroll: ScrollViewProps['onScroll']): ScrollViewProps['onScroll'] =>
  (event) => {
    if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
  };
