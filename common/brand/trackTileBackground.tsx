import { Image, StyleSheet } from 'react-native';
import type { Brand } from './brandTypes';

/** A drawing of the build, or a picture whose address the server sent. Without either, a tile draws its own. */
export function trackTileBackgroundOf({ trackTileBackground: Background }: Brand) {
  if (!Background) return undefined;
  if (typeof Background === 'string') return <Image source={{ uri: Background }} style={StyleSheet.absoluteFill} />;
  return <Background />;
}
