import chroma from 'chroma-js';
import { asRecord } from '@/core/validation/untrustedData';
import { theme } from '../theme';

const merged = (own: unknown, given: unknown) => {
  const [fields, changes] = [asRecord(own), asRecord(given)];
  return fields && changes ? merge(fields, changes) : given;
};

/** Lays `given` over `base`, field by field. */
function merge<Base extends object>(base: Base, given: object = {}): Base {
  const own = new Map(Object.entries(base));
  const changes = Object.entries(given).map(([name, value]) => [name, merged(own.get(name), value)]);
  return { ...base, ...Object.fromEntries(changes) };
}

/** Shades from light to dark around a colour, under the same names as in the widget's palette. */
function shadesOf(main: string) {
  const scale = chroma.scale(['white', main, 'black']).domain([0, 600, 1200]);
  const names = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900];
  const shades: Record<string, string> = Object.fromEntries(names.map((name) => [name, scale(name).hex()]));
  return Object.assign(shades, { main, contrastText: '#ffffff' });
}

const { black, green, grey, red } = theme.palette;
const blue = shadesOf('#2477b3');

const basePalette = {
  black,
  blue,
  charcoal: shadesOf('#36454f'),
  darkGraphite: shadesOf('#3b4248'),
  graphite: shadesOf('#5d676f'),
  green,
  navy: shadesOf('#1f3a5f'),
  orange: shadesOf('#e8833a'),
  purple: shadesOf('#7a5ba6'),
  red,
  yellow: shadesOf('#e5b93c'),
  primary: blue,
  secondary: green,
  error: red,
  type: 'light',
  common: { black: black.main, white: '#ffffff' },
  grey,
  text: { primary: black[900], secondary: black[500], disabled: black[200], hint: black[400] },
  divider: grey[400],
  background: { paper: grey[50], default: '#f5f8fa' },
};

export const createPalette = (palette?: object) => merge(basePalette, palette);

export const fontSizes = {
  h1: '3rem',
  h2: '2.25rem',
  h3: '1.875rem',
  h4: '1.5rem',
  h5: '1.25rem',
  h6: '1.125rem',
  body1: '1rem',
  body2: '0.875rem',
  subtitle1: '0.875rem',
  subtitle2: '0.875rem',
  caption: '0.75rem',
  tooltip: '0.6875rem',
  code: '1rem',
};

export const fontWeights = { lighter: 100, light: 300, regular: 400, bold: 700, bolder: 900 };

export const fontFamilies = {
  sansSerif: '"Lato", Helvetica, Roboto, Arial, "Lucida Grande", sans-serif',
  monospace: '"Ubuntu Mono", Consolas, "Lucida Console", Monaco, Courier, monospace',
};

const baseTypography = {
  fontFamily: fontFamilies.sansSerif,
  fontFamilyMonospace: fontFamilies.monospace,
  fontWeightLight: fontWeights.light,
  fontWeightRegular: fontWeights.regular,
  fontWeightMedium: fontWeights.regular,
  fontWeightBold: fontWeights.bold,
  h1: { fontSize: fontSizes.h1 },
  h2: { fontSize: fontSizes.h2 },
  h3: { fontSize: fontSizes.h3 },
  h4: { fontSize: fontSizes.h4 },
  h5: { fontSize: fontSizes.h5 },
  h6: { fontSize: fontSizes.h6 },
  body1: { fontSize: fontSizes.body1 },
  body2: { fontSize: fontSizes.body2 },
  subtitle1: { fontSize: fontSizes.subtitle1 },
  subtitle2: { fontSize: fontSizes.subtitle2 },
  caption: { fontSize: fontSizes.caption },
  button: { textTransform: 'none', fontSize: '0.75rem', fontWeight: 700, letterSpacing: 0.5, lineHeight: 1.4 },
};

export const createTypography = (typography?: object) => merge(baseTypography, typography);

const { spacing } = theme;
const pxToRem = (pixels: number) => `${pixels / 16}rem`;

const boxShadows = {
  raised: '0 3px 5px -1px rgba(0, 0, 0, 0.2), 0 6px 10px rgba(0, 0, 0, 0.14)',
  tooltip: theme.shape.rnwBoxShadow,
};

type ThemeOptions = {
  palette?: object;
  typography?: object;
  /** Styles of single components, laid over the theme's own. */
  overrides?: (theme: BaseTheme) => object;
  boxShadows?: object;
  [option: string]: unknown;
};

const createBase = ({ palette, typography, overrides: _, boxShadows: shadows, ...options }: ThemeOptions) => ({
  ...options,
  palette: createPalette(palette),
  typography: createTypography(typography),
  boxShadows: merge(boxShadows, shadows),
  spacing,
  pxToRem,
});
type BaseTheme = ReturnType<typeof createBase>;

const padding = (vertical: number, horizontal: number) => `${spacing(vertical)}px ${spacing(horizontal)}px`;
const whenPointedAt = '&:hover, &:focus';

/** The styles of each component's parts, as CSS in JavaScript. */
function componentStyles({ palette, typography, boxShadows }: BaseTheme) {
  const { primary } = palette;
  const faded = { opacity: 0.44 };
  return {
    button: {
      root: {
        ...typography.button,
        boxSizing: 'border-box',
        minWidth: spacing(11),
        minHeight: pxToRem(30),
        padding: padding(1.375, 1.75),
        transition: ['background-color', 'color', 'box-shadow', 'border'].map((name) => `${name} 250ms`).join(', '),
        '&:focus': { outline: 'none' },
      },
      textPrimary: {
        padding: padding(1.375, 1.75),
        color: primary.main,
        [whenPointedAt]: { backgroundColor: 'inherit', color: primary[800] },
        '&:disabled': { color: primary.main, ...faded },
      },
      outlinedPrimary: {
        border: `1px solid ${primary.main}`,
        [whenPointedAt]: { backgroundColor: 'transparent', color: primary[800], borderColor: primary[800] },
        '&:disabled': { color: primary.main, borderColor: primary.main, ...faded },
      },
      containedPrimary: {
        color: '#ffffff',
        backgroundColor: primary.main,
        boxShadow: 'none',
        '&:focus-visible': { boxShadow: boxShadows.raised },
        '&:active': { boxShadow: 'none' },
        '&:disabled': { color: '#ffffff', backgroundColor: primary.main, ...faded },
        [whenPointedAt]: {
          backgroundColor: primary[800],
          '@media (hover: none)': { backgroundColor: palette.grey[300] },
        },
      },
      small: {
        ...typography.button,
        padding: padding(1, 1.375),
        minWidth: spacing(8),
        minHeight: pxToRem(32),
      },
    },
    tab: {
      root: {
        minHeight: pxToRem(48),
        fontWeight: fontWeights.regular,
        fontSize: fontSizes.subtitle1,
        textTransform: 'none',
        transition: 'color 0.5s ease',
        letterSpacing: pxToRem(0.1),
        '&:hover': { color: palette.black[500] },
        '&:disabled': { color: palette.black[400] },
        '&:focus': { outline: 'none' },
        '&[aria-selected=true]': { color: palette.black[900] },
      },
      textColorInherit: { color: palette.black[900], opacity: 'initial' },
      labelWrapper: { paddingLeft: spacing(2), paddingRight: spacing(2) },
    },
    tabBar: {
      root: { minHeight: 'initial', height: 'initial', borderBottom: `1px solid ${palette.divider}`, width: '100%' },
      indicator: { height: pxToRem(3), backgroundColor: primary.main },
    },
    tooltip: {
      body: {
        backgroundColor: '#ffffff',
        color: palette.text.hint,
        fontSize: fontSizes.tooltip,
        paddingLeft: spacing(1),
        paddingRight: spacing(1),
        maxWidth: 500,
        letterSpacing: '0.021875em',
        boxShadow: boxShadows.tooltip,
      },
      popper: { opacity: 1 },
    },
  };
}

/** The theme of the pieces that are plain markup in a web page. */
export function createTheme(options: ThemeOptions = {}) {
  const base = createBase(options);
  return { ...base, overrides: merge(componentStyles(base), options.overrides?.(base)) };
}
