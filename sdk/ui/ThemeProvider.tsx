import type { ReactNode } from 'react';
import { MD3LightTheme, type MD3Theme, PaperProvider } from 'react-native-paper';

export { useTheme } from 'react-native-paper';

const defaultTheme: MD3Theme = {
  ...MD3LightTheme,
  colors: {
    ...MD3LightTheme.colors,
    primary: '#1B5E6B',
    onPrimary: '#FFFFFF',
    primaryContainer: '#D3EDF2',
    onPrimaryContainer: '#04262D',
    // Tiles and bars stand out against the slightly darker background.
    background: '#F3F6F7',
    surface: '#FFFFFF',
    onSurface: '#1A2326',
    outline: '#C2CDD0',
    outlineVariant: '#DFE6E8',
  },
};

type Props = { theme?: MD3Theme; children: ReactNode };

/** The colours and type scale of the kit's components, and of any further component of their library. */
export const ThemeProvider = ({ theme = defaultTheme, children }: Props) => (
  <PaperProvider theme={theme}>{children}</PaperProvider>
);
