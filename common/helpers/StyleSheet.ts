import { type ImageStyle, StyleSheet as NativeStyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { isCompactScreen } from './screen';

type Style = ViewStyle & TextStyle & ImageStyle;
type ScreenStyle = Style & {
  /** Merged in on a narrow window. */
  compact?: Style;
  /** Merged in on any wider window. */
  regular?: Style;
};

/** Picks the compact or regular styles once, so they don't follow later changes of the window size. */
function create<Name extends string>(styles: Record<Name, ScreenStyle>) {
  const isCompact = isCompactScreen();
  const chosen: Partial<Record<Name, Style>> = {};
  for (const name in styles) {
    const { compact, regular, ...style } = styles[name];
    chosen[name] = { ...style, ...(isCompact ? compact : regular) };
  }
  return NativeStyleSheet.create(chosen as Record<Name, Style>);
}

export const StyleSheet = {
  ...NativeStyleSheet,
  create,
  hidden: { flex: 0, width: 0, height: 0, overflow: 'hidden' },
} as const;
