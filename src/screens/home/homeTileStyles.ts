/*
 * Static layout for home tiles: a clipped container, and a row whose description fills the width
 * beside the icon.
 */
import { StyleSheet } from 'react-native';

export const homeTileStyles = StyleSheet.create({
  tilesWrapper: { marginBottom: 18 },
  container: { overflow: 'hidden' },
  gradient: { flexDirection: 'row', alignItems: 'center' },
  description: { flex: 1 },
  icon: { width: 30, height: 30 },
  badge: { position: 'absolute', top: 10, left: 60 },
});
