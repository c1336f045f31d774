import { StyleSheet } from 'react-native';

const spaceBelow = 18;

/** What the tiles of the home screen have in common. */
export const homeTileStyles = StyleSheet.create({
  /** Around all tiles: one that is switched off leaves no gap. */
  tilesWrapper: { gap: spaceBelow, marginBottom: spaceBelow },
  container: { borderRadius: 10 },
  gradient: { borderRadius: 10 },
  description: { flex: 1 },
  icon: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 10, start: 60 },
});
