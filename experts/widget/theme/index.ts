export { Button } from './Button';
export { OutlinedButton } from './OutlinedButton';
export { makeStyles, ThemeProvider, useTheme } from './ThemeProvider';
export { type StyleOverrides, theme } from './theme';
