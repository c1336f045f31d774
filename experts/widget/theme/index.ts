export { Button, type ButtonProps, GenericButton } from './Button';
export { OutlinedButton } from './OutlinedButton';
export { generateCustomPalette } from './palette';
export { getTheme, makeStyles, ThemeContext, ThemeProvider, useTheme } from './ThemeProvider';
export { getBackgroundGradient, isDefaultTheme, type StyleOverrides, type Theme, theme } from './theme';
