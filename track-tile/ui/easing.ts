import { Easing } from 'react-native';

/** Exponential at both ends. The toolkit's own never quite arrives: a bar of 0 keeps a thin line. */
export const exponentialEasing = Easing.bezier(0.87, 0, 0.13, 1);
