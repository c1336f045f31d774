/*
 * Checks the sort keys of sortTrackers in turn: installed or not, then order, then name.
 */
import { trackerOf } from '../testing/trackers';
import { sortTrackers } from './catalogue';

test('installed trackers sort by order, then by name, and all others follow', () => {
  const names = [
    trackerOf({ name: 'sleep' }),
    trackerOf({ name: 'Apples', metricId: undefined }),
    trackerOf({ name: 'Water' }),
    trackerOf({ name: 'New', order: Number.MAX_SAFE_INTEGER }),
    trackerOf({ name: 'First', order: 0 }),
  ];
  // A missing order counts as infinity, so even the largest safe integer precedes it. Capitals
  // compare lower than small letters, hence Water before sleep.
  expect(sortTrackers(names).map(({ name }) => name)).toEqual(['First', 'New', 'Water', 'sleep', 'Apples']);
});
