/*
 * Draws the column of a pillar and animates it whenever its share or goal state changes. One
 * effect drives three animated values that live in refs and so survive renders: the fill level,
 * the star's opacity and the star's rotation. The star starts only after the fill has finished.
 * While loading, a hatched pattern takes the place of the fill, and the star is left out.
 */
import { useEffect, useId, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Defs, Pattern, Rect } from 'react-native-svg';
import { tID } from '@/common/brand';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { TrackerIcon, type TrackerIcons } from '../ui/TrackerIcon';

type Props = {
  metricKey: string;
  color: string;
  /** From 0 to 1. */
  share: number;
  goalMet: boolean;
  loading: boolean;
  icons?: TrackerIcons;
};

/** Fills up towards the goal; once it is met, a star appears at the top. */
export function PillarColumn({ metricKey, color, share, goalMet, loading, icons }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  const filled = useRef(new Animated.Value(0)).current;
  const star = useRef(new Animated.Value(0)).current;
  const wobble = useRef(new Animated.Value(0)).current;

  // Since `share` is capped at 1, adding more after the goal is met changes no dependency, and the
  // celebration doesn't play again.
  useEffect(() => {
    // The fill animates `top`, a layout property that the native driver doesn't support.
    const useNativeDriver = false;
    const fill = Animated.timing(filled, {
      toValue: share,
      duration: 250,
      easing: Easing.out(Easing.ease),
      useNativeDriver,
    });
    // Falling below the goal resets the star, so that it fades in again the next time the goal is
    // met.
    if (!goalMet) star.setValue(0);
    const celebration = Animated.parallel([
      Animated.timing(star, { toValue: 1, duration: 350, useNativeDriver }),
      Animated.spring(wobble, { toValue: 1, velocity: 1, stiffness: 120, mass: 1.5, damping: 22, useNativeDriver }),
    ]);
    // Puts the star back to -72 degrees, from where the spring turns it upright.
    if (goalMet) wobble.setValue(0);
    const animation = goalMet ? Animated.sequence([fill, celebration]) : fill;
    animation.start();
    // Stops the old run before the next one starts. The fill keeps its current level, so a quick
    // second tap continues from there instead of jumping.
    return () => animation.stop();
  }, [filled, star, wobble, share, goalMet]);

  return (
    <View style={[styles.pillarBase, styles.pillarBackground]}>
      {loading ? (
        <View style={styles.pillarLoading} testID={tID(`pillar-loading-${metricKey}`)}>
          <Hatch color={color} />
        </View>
      ) : (
        <Animated.View
          style={[
            styles.pillarFill,
            { backgroundColor: color, top: filled.interpolate({ inputRange: [0, 1], outputRange: ['100%', '0%'] }) },
          ]}
        />
      )}
      {!loading && goalMet && (
        <Animated.View
          style={[
            styles.pillarStarBackground,
            {
              opacity: star,
              transform: [{ rotate: wobble.interpolate({ inputRange: [0, 1], outputRange: ['-72deg', '0deg'] }) }],
            },
          ]}
        >
          <TrackerIcon icon="star" custom={icons?.['pillars-goal-met-icon']} color={color} fill={color} scale={1.1} />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Diagonal stripes, 11 wide and repeated every 30, that mark a column whose values are still
 * loading.
 */
function Hatch({ color }: { color: string }) {
  // Several columns can load at once, and each needs its own pattern id for the url reference to
  // find the right colour.
  const id = useId();
  return (
    <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
      <Defs>
        <Pattern id={id} width={30} height={30} patternUnits="userSpaceOnUse" patternTransform="rotate(45)">
          <Rect width={11} height={30} fill={color} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const defaultStyles = {
  pillarBase: { flex: 1, borderRadius: 100, overflow: 'hidden', alignItems: 'center' },
  pillarBackground: { width: 35, backgroundColor: colors.emptyPillar },
  pillarLoading: { width: 35, height: '100%', opacity: 0.45 },
  pillarFill: { position: 'absolute', width: 35, height: '100%', borderRadius: 100 },
  pillarStarBackground: {
    width: 31,
    height: 31,
    marginTop: 2,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.badge,
  },
} as const;
