/*
 * Shows a row of tiles that each run their own `onPress`, and on a closed day disables them all
 * and puts a message above them, so that the user sees why nothing reacts.
 */
import { StyleSheet } from 'react-native';
import { AppColors, P1, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import type { Bitmap } from '@/platform/media/bitmap';
import { passTimeToEditEntryMessage } from '../entries/pillarRules';
import { HorizontalTileList } from './HorizontalTileList';
import { TileGraphic } from './TileGraphic';

export type QuickAddTile = { title: string; image?: Bitmap; onPress: () => void };

type Props = {
  tiles: QuickAddTile[];
  /** For a day that is no longer open for changes. */
  disabled: boolean;
};

/** Tiles that add an entry with one press. */
export const QuickAddTiles = ({ tiles, disabled }: Props) => (
  <>
    {disabled && <P1 style={styles.closed}>{passTimeToEditEntryMessage}</P1>}
    <HorizontalTileList>
      {tiles.map((tile) => {
        // The original title is translated only for display and stays the React key, so it must be
        // unique among the tiles. If the lookup gives "Yoga", the tile reads "+ Yoga", while
        // screen readers get "Quick Add Yoga".
        const title = getInternationalizedTitleByType(tile.title);
        return (
          <TileGraphic
            key={tile.title}
            title={t('+ {{title}}', { title })}
            accessibilityLabel={t('Quick Add {{title}}', { title })}
            imageUrl={tile.image}
            onPress={tile.onPress}
            disabled={disabled}
          />
        );
      })}
    </HorizontalTileList>
  </>
);

const styles = StyleSheet.create({
  closed: { color: AppColors.subtitleGray, textAlign: 'center', paddingHorizontal: ZQSpacing.l },
});
