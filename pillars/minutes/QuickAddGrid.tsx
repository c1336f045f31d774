/*
 * Turns the types of a pillar's catalogue into tiles. Until they are ready, a spinner or a retry
 * takes the place of the whole grid, including the first tile.
 */
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { englishTitleOf } from '@/graphql/coding';
import type { CodeDisplay } from '@/health';
import { type QuickAddTile, QuickAddTiles } from '../sections/QuickAddTiles';
import type { MinutesPillar } from './minutesPillar';
import { useTypes } from './useTypes';

type Props = {
  minutesPillar: MinutesPillar;
  firstTile?: QuickAddTile;
  onAdd: (type: CodeDisplay) => void;
  disabled: boolean;
};

/** A tile for each type of entry, which adds one with a press. */
export function QuickAddGrid({ minutesPillar: { catalogue, images }, firstTile, onAdd, disabled }: Props) {
  // Asks the server even if the types are cached, which lets the editor make do with the cache.
  const types = useTypes(catalogue, 'cache-and-network');
  if (types.kind === 'loading') return <Spinner testID="gridLoading" style={{ height: 120 }} />;
  if (types.kind === 'failed') return <LoadFailure isPart onRetry={types.retry} />;

  // Titles are translated, so the image is found by the English one.
  const tiles = types.types.map(({ code, display }) => ({
    title: display,
    image: images[englishTitleOf({ code, display })],
    onPress: () => onAdd({ code, display }),
  }));
  return <QuickAddTiles tiles={firstTile ? [firstTile, ...tiles] : tiles} disabled={disabled} />;
}
