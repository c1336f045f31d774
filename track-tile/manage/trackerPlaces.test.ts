/*
 * Checks that movedTrackers numbers trackers by their list index and leaves out those already in
 * place.
 */
import { trackerOf } from '../testing/trackers';
import { movedTrackers } from './trackerPlaces';

test('after reordering, only the moved trackers are sent, from the bottom up', () => {
  // Order 3 already equals its index, so that tracker is left out, while undefined equals no
  // index.
  const inOrder = [2, 0, 1, 3, undefined].map((order) => trackerOf({ name: String(order), order }));
  expect(movedTrackers(inOrder).map(({ name, order }) => [name, order])).toEqual([
    ['undefined', 4],
    ['1', 2],
    ['0', 1],
    ['2', 0],
  ]);
});
