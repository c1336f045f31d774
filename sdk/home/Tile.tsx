/*
 * Draws one tile of the home grid as a touchable box with a title and optional content below it.
 * The sizes are computed once, when the module loads, so tiles do not follow a later change of the
 * window.
 */
import type { ReactNode } from 'react';
import { Dimensions, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Text } from 'react-native-paper';
import { Touchable } from '@/platform/views/touchable';
import { spacing } from '../ui/spacing';
import { createStyles, type StyleOverrides, useStyles } from '../ui/styles';
import { tID } from '../ui/tID';

/**
 * Each tile has half of this as its margin, so neighbours end up the full space apart.
 */
export const spaceBetweenTiles = spacing.medium;

/** Two tiles and the three spaces around them fill the window as it was at the start. */
export const tileWidth = Math.floor(Dimensions.get('window').width - 3 * spaceBetweenTiles) / 2;

/**
 * A full tile is as wide as two half tiles with the space between them. For a window of 411 and a
 * space of 16, a half tile is (411 - 48) / 2 = 181.5 wide, and a full one 363 + 16 = 379.
 */
const widths = {
  halfLength: { width: tileWidth },
  fullLength: { width: 2 * tileWidth + spaceBetweenTiles },
};

const tileStyles = createStyles('Tile', ({ colors }) => ({
  tileColor: {
    shadowColor: colors.outline,
    shadowRadius: 3,
    shadowOpacity: 10,
    shadowOffset: { width: 0, height: 1 },
    backgroundColor: colors.surface,
  },
  tileSpacing: {
    margin: spaceBetweenTiles / 2,
    padding: spacing.extraSmall,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tileSize: { height: 130 },
  label: {},
}));

export type TileStyles = StyleOverrides<'tileColor' | 'tileSpacing' | 'tileSize' | 'label'>;

type Props = {
  id: string;
  title: string;
  onPress?: (event: GestureResponderEvent) => void;
  mode?: keyof typeof widths;
  /** Shown below the title. */
  children?: ReactNode;
  styles?: TileStyles;
};

/**
 * Without `onPress` the tile is shown but disabled. The width of the mode comes first in the style
 * list, so a width in one of the later parts replaces it.
 */
export function Tile({ id, title, onPress, mode = 'halfLength', children, styles: overrides }: Props) {
  const { styles } = useStyles(tileStyles, overrides);
  return (
    <Touchable
      accessibilityRole="button"
      testID={tID(`tile-button-${id}`)}
      disabled={!onPress}
      onPress={onPress}
      style={[widths[mode], styles.tileColor, styles.tileSize, styles.tileSpacing]}
    >
      <View testID={tID(`tile-view-${id}`)} style={layout.title}>
        <Text numberOfLines={2} style={{ textAlign: 'center', ...styles.label }}>
          {title}
        </Text>
      </View>
      {children}
    </Touchable>
  );
}

// In a browser, a long word would otherwise be wider than the tile.
const layout = StyleSheet.create({ title: { maxWidth: '100%' } });
