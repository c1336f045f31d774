/*
 * Draws the round button that plays or pauses a meditation. The state passed in decides
 * everything: a spinner while loading, a pause icon inside a turning ring while playing, and a
 * play icon otherwise. The button holds no playback state and leaves the press to its parent.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { IconType, TypedIcon } from '@/common/icons';
import { Spinner } from '@/common/loading';
import { AppColors } from '@/common/theme';
import type { Playback } from '@/platform/media/playback';
import { onNativeDriver } from '@/platform/views/animation';
import { LinearGradient } from '@/platform/views/gradient';

type Props = { id: string; state: Playback['state']; accessibilityLabel: string; onPress: () => void };

/**
 * The ring comes before the button, so the button is painted over its middle and just the rim
 * shows. A press still reaches onPress while the spinner is shown.
 */
export const AudioPlayButton = ({ id, state, accessibilityLabel, onPress }: Props) => (
  <View style={styles.frame}>
    {state === 'playing' && <TurningRing />}
    <Touchable
      role="button"
      testID={`play-pause-button-${id}`}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={styles.button}
    >
      {state === 'loading' ? (
        <Spinner size="small" color={AppColors.white} testID="loading-indicator" />
      ) : (
        <TypedIcon
          medium
          type={state === 'playing' ? IconType.audioPause : IconType.audioPlay}
          tintColor={AppColors.white}
        />
      )}
    </Touchable>
  </View>
);

/**
 * Mounted only during playback, so mounting starts the animation and unmounting ends it.
 */
function TurningRing() {
  // Created once per mount. A new value on each render would restart the turn.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Linear easing keeps the speed even where one turn of two seconds joins the next.
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 2000, easing: Easing.linear, ...onNativeDriver }),
    );
    turning.start();
    // A loop has no end of its own and would run on after the ring is gone.
    return () => turning.stop();
  }, [turn]);
  // Both ends look the same, so the jump from 1 back to 0 can't be seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={[styles.ring, { transform: [{ rotate }] }]}>
      <LinearGradient colors={['#FFFFFF00', AppColors.pillar.mindful, '#FFFFFF00']} style={styles.gradient} />
    </Animated.View>
  );
}

/**
 * The frame measures 44 + 2 × 3 = 50. The ring fills it with a radius of 22 + 3 = 25, which makes
 * it a circle around the button.
 */
const size = 44;
const ring = 3;

const styles = StyleSheet.create({
  frame: { padding: ring },
  ring: StyleSheet.absoluteFill,
  gradient: { flex: 1, borderRadius: size / 2 + ring },
  button: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.pillar.mindful,
  },
});
