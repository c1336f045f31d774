/*
 * Shows the tile list in two named examples: three tiles with pictures, and two tiles of which one
 * is disabled and the other has no picture.
 */
import { CommonImages } from '@/common/images';
import { HorizontalTileList } from './HorizontalTileList';
import { TileGraphic } from './TileGraphic';

const { cardio, flexibility, hiit, sleep } = CommonImages.tiles.pillarGraphics;

/**
 * The tiles get a press handler, but pressing them in these examples does nothing.
 */
const press = () => {};

export default {
  'with room for more': (
    <HorizontalTileList>
      <TileGraphic title="+ Cardio" imageUrl={cardio} onPress={press} />
      <TileGraphic title="+ Flexibility & Balance" imageUrl={flexibility} onPress={press} />
      <TileGraphic title="+ HIIT" imageUrl={hiit} onPress={press} />
    </HorizontalTileList>
  ),
  'disabled, and without a picture': (
    <HorizontalTileList>
      <TileGraphic title="+ Nap" imageUrl={sleep} disabled onPress={press} />
      <TileGraphic title="+ Rest" onPress={press} />
    </HorizontalTileList>
  ),
};
