import { CommonImages } from '@/common/images';
import { HorizontalTileList } from './HorizontalTileList';
import { TileGraphic } from './TileGraphic';

const { cardio, sleep } = CommonImages.tiles.pillarGraphics;

export default {
  'with room for more': (
    <HorizontalTileList>
      {['Cardio', 'Flexibility & Balance', 'HIIT', 'Strength Training'].map((title) => (
        <TileGraphic key={title} title={`+ ${title}`} imageUrl={cardio} onPress={() => {}} />
      ))}
    </HorizontalTileList>
  ),
  'disabled, and without a picture': (
    <HorizontalTileList>
      <TileGraphic title="+ Nap" imageUrl={sleep} disabled onPress={() => {}} />
      <TileGraphic title="+ Rest" onPress={() => {}} />
    </HorizontalTileList>
  ),
};
