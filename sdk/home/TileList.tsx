/*
 * Lays the tiles out in a wrapping, scrollable grid and opens a tile's page when it is pressed.
 * The whole tile travels as a route parameter, so the page needs no request to find it.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, ScrollView, View } from 'react-native';
import { useKitNavigation } from '../routes';
import { spacing } from '../ui/spacing';
import { createStyles, type StyleOverrides, useStyles } from '../ui/styles';
import { tID } from '../ui/tID';
import { Tile, type TileStyles } from './Tile';
import type { AppTile } from './useAppConfig';

/**
 * Two half tiles with their margins leave about one `spaceBetweenTiles` of the window free. If the
 * padding on both sides adds up to more than that, the second tile wraps to a new row.
 */
const listStyles = createStyles('TilesList', () => ({
  scrollView: {},
  view: { flexDirection: 'row', flexWrap: 'wrap', padding: spacing.extraSmall },
}));

type Props = {
  tiles: AppTile[];
  /** Shown in the grid after the tiles. */
  children?: ReactNode;
  styles?: StyleOverrides<'scrollView' | 'view'>;
  tileStyles?: TileStyles;
  /** Replaces the opening of the tile's page. */
  onAppTilePress?: (event: GestureResponderEvent) => void;
};

/**
 * Tile ids serve as React keys and must be unique within the list. `onAppTilePress` receives the
 * press event only, not the tile.
 */
export function TileList({ tiles, children, styles: overrides, tileStyles, onAppTilePress }: Props) {
  const { styles } = useStyles(listStyles, overrides);
  const { navigate } = useKitNavigation();
  return (
    <ScrollView testID={tID('tiles-list')} style={styles.scrollView}>
      <View style={styles.view}>
        {tiles.map((appTile) => (
          <Tile
            key={appTile.id}
            id={appTile.id}
            title={appTile.title}
            styles={tileStyles}
            onPress={onAppTilePress ?? (() => navigate('tiles/AppTile', { appTile }))}
          />
        ))}
        {children}
      </View>
    </ScrollView>
  );
}
