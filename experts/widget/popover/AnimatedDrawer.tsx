/*
 * Animates a panel's height between nothing and a share of its container, over a dimmed
 * background. `showPopover` starts the animation, and `isClosed` keeps the children mounted until
 * the closing one has ended.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, View } from 'react-native';
import { Overlay } from '@/platform/views/overlay';
import { makeStyles } from '../theme';

const testIds = { overlayRoot: 'filters-popover-overlay-root', opacityOverlay: 'filters-popover-close-overlay' };

type Props = {
  showPopover: boolean;
  /** The panel's share of the available height, in percent. */
  contentHeight?: number;
  /**
   * Affects the opening only, which then overshoots its height a little before it settles.
   */
  elastic?: boolean;
  children: ReactNode;
};

/** A panel that slides up over its container. The caller offers a way to close it. */
export const AnimatedDrawer = Object.assign(
  ({ showPopover, contentHeight = 100, elastic, children }: Props) => {
    const styles = useStyles();
    const [opening] = useState(() => new Animated.Value(0));
    const [isClosed, setIsClosed] = useState(true);
    useEffect(() => {
      if (showPopover) setIsClosed(false);
      // Starts from the current value, so a drawer reversed halfway doesn't jump. The native
      // driver can't animate a height.
      const animation = Animated.timing(opening, {
        toValue: showPopover ? 1 : 0,
        duration: showPopover ? 400 : 150,
        ...(showPopover && elastic && { easing: Easing.elastic(1) }),
        useNativeDriver: false,
      });
      // A stopped animation reports `finished` as false, so reopening during the closing doesn't
      // unmount the panel.
      animation.start(({ finished }) => finished && !showPopover && setIsClosed(true));
      return animation.stop;
    }, [opening, showPopover, elastic]);
    // Both are checked because `isClosed` is still true in the first render after `showPopover` is
    // set.
    if (!showPopover && isClosed) return null;
    // Halfway, with a `contentHeight` of 80, the panel has 40%.
    const height = opening.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${contentHeight}%`] });
    return (
      <Overlay testID={testIds.overlayRoot} style={styles.overlay}>
        <View testID={testIds.opacityOverlay} style={styles.dimmed} />
        <Animated.View style={[styles.panel, { height }]}>{children}</Animated.View>
      </Overlay>
    );
  },
  { testIds },
);

const useStyles = makeStyles({
  overlay: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    zIndex: 2,
    // Android renders it below whatever has more elevation.
    ...(Platform.OS === 'android' && { elevation: 10 }),
  },
  dimmed: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  panel: { backgroundColor: 'white', overflow: 'hidden' },
});
