/**
 * Holds the shared spacing and size scales, and two sets of named values. `as const` keeps the
 * literal types, from which the union types are derived.
 */
export const Margin = {
  xsmall: 2,
  small: 4,
  mini: 6,
  half: 8,
  regular: 10,
  medium: 12,
  standard: 16,
  large: 24,
} as const;

/**
 * Names shared with `Margin` have the same values, but `mini` and `regular` are missing here.
 */
export const Padding = {
  xsmall: 2,
  small: 4,
  half: 8,
  medium: 12,
  standard: 16,
  large: 24,
} as const;

/**
 * This scale isn't interchangeable with `Margin`: `xs` is 6 here, while `xsmall` is 2 there.
 */
export const ZQSpacing = {
  xxs: 2,
  xs: 6,
  s: 8,
  m: 12,
  l: 20,
  xlAlt: 32,
  xl: 35,
  xxl: 50,
} as const;

/** Each step is 1.25 times the one before. */
export const Size = {
  xs5: 3.67,
  xs4: 4.588,
  xs3: 5.734,
  xs2: 7.168,
  xs: 8.96,
  small: 11.2,
  medium: 14,
  large: 17.5,
  xl: 21.875,
  xl2: 27.344,
  xl3: 34.18,
  xl4: 42.725,
  xl5: 53.406,
  xl6: 66.757,
} as const;

/** The experts that the expert widget can be opened for. */
export const CoachCategory = {
  Activity: 'activity',
  Sleep: 'sleep',
  Mindful: 'mindful',
  Fasting: 'fasting',
  Nutrition: 'nutrition',
  Weightloss: 'weightloss',
  Cancer: 'cancer',
  MentalHealth: 'mentalhealth',
} as const;
export type CoachCategory = (typeof CoachCategory)[keyof typeof CoachCategory];

/**
 * `None` is 0 and therefore falsy, so a truthiness check can't tell it from a missing state.
 */
export const KetosisState = {
  None: 0,
  Low: 1,
  Moderate: 2,
  High: 3,
} as const;
export type KetosisState = (typeof KetosisState)[keyof typeof KetosisState];
