/*
 * Adds a pull-to-refresh spinner above scrollable content. A drag moves the disc through the
 * animated `offset`, and a release far enough down calls `onRefresh`. From then on the
 * `refreshing` prop decides where the disc rests.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { useDrag } from './useDrag';

/** The spinner's maximum offset. It moves at half the drag's speed, and must get past halfway to refresh. */
const farthest = 88;
/**
 * The disc starts 48 above the track's top edge, so at this offset it sits 16 below it.
 */
const resting = 64;

/** react-native-web doesn't implement pull to refresh. */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const [offset] = useState(() => new Animated.Value(0));
  const frame = useRef<View & HTMLElement>(null);

  useEffect(() => {
    Animated.spring(offset, { toValue: refreshing ? resting : 0, bounciness: 0, useNativeDriver: false }).start();
  }, [offset, refreshing]);

  const pull = useDrag({
    isFirst: true,
    // Only a mostly downward drag counts, and only while the first child is scrolled to its top.
    // Without a child element the comparison fails and nothing is claimed.
    claims: ({ dx, dy }) =>
      !refreshing && dy > 10 && dy > 2 * Math.abs(dx) && frame.current?.firstElementChild?.scrollTop === 0,
    onMove({ dy }) {
      // A mouse drag would otherwise select text.
      getSelection()?.removeAllRanges();
      // A drag of 100 puts the disc at 50; from 176 on it stays at 88.
      offset.setValue(Math.min(Math.max(dy / 2, 0), farthest));
    },
    onEnd({ dy }) {
      if (dy > farthest) onRefresh?.();
      // The disc retreats even after a refresh was requested. Once `refreshing` turns true, the
      // effect above springs it to its resting place.
      Animated.spring(offset, { toValue: 0, useNativeDriver: false }).start();
    },
  });

  return (
    <View ref={frame} style={[style, styles.frame]} {...pull}>
      {children}
      <View aria-hidden style={[styles.track, { top: progressViewOffset }]}>
        <Animated.View style={[styles.disc, { transform: [{ translateY: offset }] }]}>
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color="#969AB2" />
        </Animated.View>
      </View>
    </View>
  );
}

const size = 40;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  track: { position: 'absolute', start: 0, end: 0, height: farthest, overflow: 'hidden', pointerEvents: 'none' },
  disc: {
    position: 'absolute',
    // The extra 8 hides the shadow too.
    top: -size - 8,
    alignSelf: 'center',
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
