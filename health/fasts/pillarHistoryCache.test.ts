/*
 * Checks which week window a past fast gets in the cached four-month history, and when the history
 * stays untouched. The clock stands at 15 May 2026, and months count from 0.
 */
import { createCache } from '@/graphql/cache';
import { addFastToUserPillarHistoryCache, pillarFasts, pillarHistory } from './pillarHistoryCache';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 4, 15, 12) }));
afterEach(() => void jest.useRealTimers());

/** Adds a fast on a day of 2026, and returns the history. */
const add = (cache: ReturnType<typeof createCache>, month: number, day: number) => {
  addFastToUserPillarHistoryCache(new Date(2026, month, day), new Date(2026, month, day, 10), 'fast', cache);
  return pillarFasts.read(cache, pillarHistory())?.fastHistory;
};

// 17 May is a Sunday, so its week began on Monday, 11 May. A week starting on Sunday would fail
// here.
test('the first fast of a week gets a window from Monday to the end of Sunday', () => {
  const cache = createCache();
  cache.writeQuery({ ...pillarFasts.optionsFor(pillarHistory()), data: { fastHistory: [] } });
  expect(add(cache, 4, 17)).toMatchObject([
    {
      start: new Date(2026, 4, 11).toISOString(),
      end: new Date(2026, 4, 17, 23, 59, 59, 999).toISOString(),
      fasts: [{ id: 'fast' }],
    },
  ]);
});

// The history reaches back to January, but not to 2 January. An uncached history must stay
// undefined, not become a list with one fast.
test.each([
  ['a fast from before the four months that it covers', [], 0, 2, []],
  ['a history that is not cached', undefined, 4, 14, undefined],
])('%s adds nothing', (_, cached, month, day, expected) => {
  const cache = createCache();
  if (cached) cache.writeQuery({ ...pillarFasts.optionsFor(pillarHistory()), data: { fastHistory: cached } });
  expect(add(cache, month, day)).toEqual(expected);
});
