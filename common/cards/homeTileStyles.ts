import { StyleSheet } from 'react-native';

const spaceBelow = 18;

/** Styles shared by the home screen's tiles. */
export const homeTileStyles = StyleSheet.create({
  /** Wraps all tiles. It uses `gap`, so that a disabled tile leaves no empty space. */
  tilesWrapper: { gap: spaceBelow, marginBottom: spaceBelow },
  container: { borderRadius: 10 },
  gradient: { borderRadius: 10 },
  description: { flex: 1 },
  icon: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  // On Android, a brand's raised tile would otherwise cover it.
  badge: { position: 'absolute', top: 10, start: 60, elevation: 10 },
});
