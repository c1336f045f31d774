import { Easing } from 'react-native';

/**
 * An exponential ease-in-out. React Native's `Easing.exp` never reaches 0, which leaves a thin line for an empty bar.
 */
export const exponentialEasing = Easing.bezier(0.87, 0, 0.13, 1);
