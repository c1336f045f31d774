/*
 * Gathers colours, text styles, shapes and spacing into the default theme, and makes a background
 * gradient that suits the current one.
 */
import { type PrimaryPalette, palette } from './palette';
import { typography } from './typography';

/**
 * One unit is 8, so `spacing(2.5)` is 20.
 */
const spacing = (units: number) => units * 8;

const defaultTheme = {
  palette,
  typography,
  shape: {
    borderRadius: { small: 3, medium: 4, large: 5 },
    boxShadow: { elevation: 4, boxShadow: '0px 0px 10px rgba(212, 216, 236, 0.9)', backgroundColor: 'white' },
    rnwBoxShadow: 'rgba(212, 216, 236, 0.9) 0px 0px 10px',
    mediaAspectRatio: 16 / 9,
  },
  spacing,
  zIndex: { floatingWidgetRoot: 9990, dialog: 9999 },
  Dialog_padding: spacing(2.5),
  smallScreenMediaQuery: '@media (min-width: 331px)',
};

/** By the name of a style sheet, styles that replace or extend those of `makeStyles`. */
export type StyleOverrides = Record<string, Record<string, object> | undefined>;

export type Theme = Omit<typeof defaultTheme, 'palette'> & {
  palette: Omit<typeof palette, 'primary'> & { primary: PrimaryPalette };
  overrides?: StyleOverrides;
};

export const theme: Theme = defaultTheme;

/**
 * Compares the text of the main colour, not the palette object. A custom "#299435" thus counts as
 * the default, but "rgb(41, 148, 53)" doesn't.
 */
const isDefaultTheme = ({ palette: { primary } }: Theme) => primary.main === palette.primary.main;

/**
 * The default theme has a gradient of its own; a custom one runs from its main colour to its pale
 * shade 100.
 */
export function getBackgroundGradient(current: Theme) {
  const [from, to] = isDefaultTheme(current)
    ? ['#0FA41C', '#C1DE12']
    : [current.palette.primary.main, current.palette.primary[100]];
  return `linear-gradient(44.06deg, ${from} 9.56%, ${to} 97.26%)`;
}
