import { Animated } from 'react-native';

// Web only. react-native-web ignores the user's preference for reduced motion, and so does the stack navigator. With
// it, every animation of the app ends as soon as it starts, and those that repeat don't run.
const { timing, spring, loop } = Animated;
const preference = matchMedia('(prefers-reduced-motion: reduce)');

Object.assign(Animated, {
  timing: (value, config) => timing(value, preference.matches ? { ...config, duration: 0 } : config),
  spring: (value, config) =>
    preference.matches && typeof config.toValue === 'number'
      ? timing(value, { toValue: config.toValue, duration: 0, useNativeDriver: false })
      : spring(value, config),
  loop: (animation, config) => loop(animation, preference.matches ? { ...config, iterations: 0 } : config),
} satisfies Partial<typeof Animated>);
