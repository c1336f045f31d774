/*
 * Holds the widget's colours and derives a whole set of primary shades from a single custom
 * colour. The default green and the custom shades both pass through `withNames`, so they have the
 * same shape and a theme can use either.
 */
import chroma from 'chroma-js';

const black = {
  50: '#eeeeee',
  100: '#d1d5d8',
  200: '#b2b9c0',
  300: '#929da9',
  400: '#7b8996',
  500: '#637585',
  600: '#576674',
  700: '#47535e',
  800: '#384049',
  900: '#262c32',
};
const green = {
  50: '#E7F6E9',
  100: '#CDECC0',
  200: '#B8E3A5',
  300: '#81D25C',
  400: '#5EC065',
  500: '#3fb549',
  600: '#36a640',
  700: '#299435',
  800: '#1D832A',
  900: '#006316',
};
const grey = {
  50: '#ffff',
  100: '#fafafa',
  200: '#f5f5f5',
  300: '#f0f0f0',
  400: '#dedede',
  500: '#c2c2c2',
  600: '#979797',
  700: '#818181',
  800: '#606060',
  900: '#3c3c3c',
};
const red = {
  50: '#f5e6e7',
  100: '#eccdcf',
  200: '#e3b5b7',
  300: '#d99c9f',
  400: '#d08387',
  500: '#c76a6f',
  600: '#be5257',
  700: '#b4393f',
  800: '#ea5647',
  900: '#e95646',
};

type Shades = Record<keyof typeof green, string>;

/**
 * The named colours are picked from the numbered shades, with 700 as `main`. `hover` is passed
 * separately because it is translucent, unlike the shades.
 */
const withNames = (shades: Shades, hover: string) => ({
  ...shades,
  light: shades[300],
  main: shades[700],
  dark: shades[800],
  darker: shades[900],
  contrastText: '#FFF',
  hover,
});

export type PrimaryPalette = ReturnType<typeof withNames>;

/**
 * The hover colour is `green[700]` at 20% opacity: #299435 is 41, 148, 53. The two have to change
 * together.
 */
const primary: PrimaryPalette = withNames(green, 'rgba(41, 148, 53, 0.2)');

/**
 * A theme with a custom colour replaces `primary` only, so `green` keeps the default shades there.
 */
export const palette = {
  primary,
  black: { ...black, contrastText: '#f8f8f8', light: black[700], main: black[900] },
  green: { ...primary, lime: '#70ed78', limeDark: '#63d86a' },
  grey: {
    ...grey,
    black: '#000',
    whiteHover: '#fcfcfc',
    icon: '#b2b9c0',
    main: grey[900],
    contrastText: grey[50],
  },
  red: { ...red, main: red[900], light: red[600], button: '#E04E3F', contrastText: '#FFF' },
  divider: grey[400],
  placeholderText: black[200],
  common: { black: grey[900], white: grey[50] },
  action: { disabled: 'rgba(0, 0, 0, 0.26)', disabledBackground: 'rgba(0, 0, 0, 0.12)' },
};

/** By how much each shade is brighter than the given colour. Adding to the HSL lightness would make most of them white. */
const brightness = {
  50: 2.28,
  100: 2.07,
  200: 1.82,
  300: 1.56,
  400: 1.36,
  500: 1.15,
  600: 1.09,
  800: 0.092,
  900: 0.072,
};

/**
 * The given colour becomes shade 700 unchanged, so `main` is exactly the caller's string, and
 * `brightness` has no entry for it. chroma throws on a string that it can't read as a colour.
 */
export function generateCustomPalette(colour: string): PrimaryPalette {
  const base = chroma(colour);
  const shade = (name: keyof typeof brightness) => base.brighten(brightness[name]).hex();
  const shades = {
    50: shade(50),
    100: shade(100),
    200: shade(200),
    300: shade(300),
    400: shade(400),
    500: shade(500),
    600: shade(600),
    700: colour,
    800: shade(800),
    900: shade(900),
  };
  // For #123456 this gives "rgba(18, 52, 86, 0.2)".
  return withNames(shades, `rgba(${base.rgb().join(', ')}, 0.2)`);
}
