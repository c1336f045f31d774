import type { TrackerRecord } from '../model/types';

/** The trackers whose position has changed, from the bottom up. */
export const movedTrackers = (inOrder: TrackerRecord[]) =>
  inOrder.flatMap((tracker, order) => (tracker.order === order ? [] : { ...tracker, order })).reverse();

export function move<Item>(items: Item[], from: number, to: number) {
  const item = items[from];
  if (item === undefined || to < 0 || to >= items.length) return items;
  return items.toSpliced(from, 1).toSpliced(to, 0, item);
}
