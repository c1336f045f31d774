/**
 * Distances in density-independent pixels, which the kit's styles use for padding, gaps and corner
 * radii.
 */
export const spacing = {
  micro: 2,
  tiny: 4,
  extraSmall: 8,
  small: 12,
  medium: 16,
  large: 24,
  extraLarge: 32,
  huge: 48,
  massive: 64,
};
