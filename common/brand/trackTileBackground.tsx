import { Image, StyleSheet } from 'react-native';
import type { Brand } from './brandTypes';

/** A bundled SVG component, or an image whose URL the server sent. Without either, the tile renders its default. */
export function trackTileBackgroundOf({ trackTileBackground: Background }: Brand) {
  if (!Background) return undefined;
  if (typeof Background === 'string') return <Image source={{ uri: Background }} style={StyleSheet.absoluteFill} />;
  return <Background />;
}
