/*
 * Lays out app tiles in wrapping rows that scroll, and opens a tile's page through the kit's
 * navigation unless the caller handles the press.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, ScrollView, View } from 'react-native';
import { createStyles, type StyleOverrides } from '../components/createStyles';
import { spacing } from '../components/spacing';
import { Tile, type TileStyles } from '../components/Tile';
import { tID } from '../components/tID';
import type { AppTile } from '../hooks/useAppConfig';
import { useStyles } from '../hooks/useStyles';
import { useKitNavigation } from '../routes';

const listStyles = createStyles('TilesList', () => ({
  scrollView: {},
  view: { flexDirection: 'row', flexWrap: 'wrap', padding: spacing.extraSmall },
}));

type Props = {
  /**
   * The ids serve as React keys, so they must differ within one list.
   */
  tiles: AppTile[];
  /** Shown in the grid after the tiles. */
  children?: ReactNode;
  styles?: StyleOverrides<'scrollView' | 'view'>;
  tileStyles?: TileStyles;
  /** Replaces the opening of the tile's page. */
  onAppTilePress?: (event: GestureResponderEvent) => void;
};

/**
 * A caller's onAppTilePress gets the press event alone, without the tile. By default the whole
 * tile travels as the route's parameter, so its page has the data without a lookup by id.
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
