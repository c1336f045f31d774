import { createContext, useContext } from 'react';
import { Text as PlainText, type TextProps, type TextStyle } from 'react-native';
import { fontWeights } from '@/common/theme';

type FontVariant = 'regular' | 'medium' | 'light' | 'semibold' | 'bold';
export type FontOverrides = { [variant in FontVariant]?: TextStyle };

const FontOverridesContext = createContext<FontOverrides>({});
export const FontOverridesProvider = FontOverridesContext.Provider;

/** The text style of a weight, with the host's over it. */
export const useFont = (variant: FontVariant = 'regular') => {
  const host = useContext(FontOverridesContext);
  return [fontWeights[variant], host[variant]];
};

export const Text = ({ variant, style, ...props }: TextProps & { variant?: FontVariant }) => (
  <PlainText {...props} style={[useFont(variant), style]} />
);
