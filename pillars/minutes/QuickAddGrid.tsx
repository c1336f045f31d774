import { StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { AppColors, P1, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import type { CodeDisplay } from '@/health';
import { passTimeToEditEntryMessage } from '../entries/pillarRules';
import { HorizontalTileList } from '../sections/HorizontalTileList';
import { TileGraphic } from '../sections/TileGraphic';
import type { MinutesPillar } from './minutesPillar';
import { useTypes } from './useTypes';

/** `title` is English, as the server has it. */
export type QuickAddTile = { title: string; onPress: () => void };

type Props = {
  minutesPillar: MinutesPillar;
  firstTile?: QuickAddTile;
  onAdd: (type: CodeDisplay) => void;
  disabled: boolean;
};

/** A tile for each type of entry, which adds one with a press. */
export function QuickAddGrid({ minutesPillar: { catalogue, images }, firstTile, onAdd, disabled }: Props) {
  // Looks for new types whenever the screen opens.
  const types = useTypes(catalogue, 'cache-and-network');
  if (types.kind === 'loading') return <Spinner testID="gridLoading" style={styles.loading} />;
  if (types.kind === 'failed') return <LoadFailure isPart onRetry={types.retry} />;

  const typeTiles = types.types.map(({ code, display }) => ({
    title: display,
    onPress: () => onAdd({ code, display }),
  }));
  return (
    <>
      {disabled && <P1 style={styles.closed}>{passTimeToEditEntryMessage}</P1>}
      <HorizontalTileList>
        {[...(firstTile ? [firstTile] : []), ...typeTiles].map((tile) => {
          const title = getInternationalizedTitleByType(tile.title);
          return (
            <TileGraphic
              key={tile.title}
              title={t('d23f2d0b977bad20ab96d2aba6d44432', { defaultValue: '+ {{title}}', title })}
              accessibilityLabel={t('4e6b1171173523974359b5961c13ccaa', { defaultValue: 'Quick Add {{title}}', title })}
              imageUrl={images[tile.title]}
              onPress={tile.onPress}
              disabled={disabled}
            />
          );
        })}
      </HorizontalTileList>
    </>
  );
}

const styles = StyleSheet.create({
  loading: { height: 120 },
  closed: { color: AppColors.subtitleGray, textAlign: 'center', paddingHorizontal: ZQSpacing.l },
});
