/*
 * Supplies sample states of the entry list: settled rows, a row being saved, a locked day and
 * loading.
 */
import { CommonImages } from '@/common/images';
import { PillarItemList } from './PillarItemList';
import type { PillarListItem } from './pillarListItems';

const { cardio } = CommonImages.tiles.pillarGraphics;

const fast = (id: string) => ({ id, start: null, end: null });
const common = { code: '', points: 100, unit: 'Minutes' };
/**
 * The objects differ only in their ids, so it is the id 'optimistic' that stands for an entry
 * still being saved.
 */
const items: PillarListItem[] = [
  { ...common, displayName: 'Cardio', quantity: 30, imageId: cardio, object: fast('with-picture') },
  { ...common, displayName: 'Running', quantity: 45, object: fast('without-picture') },
  { ...common, displayName: 'Cardio', quantity: 30, object: fast('optimistic') },
];

const act = () => {};

/**
 * The locked day takes only the first two items, which leaves out the one being saved.
 */
export default {
  'with a picture, without one, and still being saved': <PillarItemList data={items} onEdit={act} onDelete={act} />,
  'a day that can no longer be changed': (
    <PillarItemList data={items.slice(0, 2)} onEdit={act} onDelete={act} disabled />
  ),
  loading: <PillarItemList data={[]} onEdit={act} onDelete={act} loading />,
};
