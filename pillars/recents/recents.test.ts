/** @jest-environment node */

import { authSignIn, store } from '@/core/store';
import { storage } from '@/platform/device/storage.fake';
import { addToNutritionRecents, getNutritionRecents } from '../nutrition/nutritionRecents';
import { addToRecentProcedures, getRecentProcedures, RecentProcedureKeys } from './recentProcedures';

const { activity, mindful } = RecentProcedureKeys;
const kind = (code: string) => ({ code, display: `Kind ${code}` });

test('a recent activity has the duration of its latest entry', async () => {
  // Both entries have the same code, so the second replaces the first: 600 is gone and only 1800
  // remains.
  for (const duration of [600, 1800]) await addToRecentProcedures(kind('a'), duration, activity);
  expect(await getRecentProcedures(activity)).toEqual([{ procedure: kind('a'), duration: 1800 }]);
  // The other key has a stored list of its own, so it stays empty.
  expect(await getRecentProcedures(mindful)).toEqual([]);
});

describe.each([
  {
    name: 'activities',
    key: activity,
    add: (code: string) => addToRecentProcedures(kind(code), 600, activity),
    // Joining the one-letter codes lets a single string check both the content and the order.
    codes: async () => (await getRecentProcedures(activity)).map(({ procedure }) => procedure.code).join(''),
  },
  {
    name: 'foods',
    key: 'nutritionRecents',
    add: (code: string) => addToNutritionRecents({ ...kind(code), system: null }),
    codes: async () => (await getNutritionRecents()).map(({ code }) => code).join(''),
  },
])('recent $name', ({ key, add, codes }) => {
  test('the ten latest are kept, each once, also if they are added at the same moment', async () => {
    // When `k` arrives as the eleventh code, the limit of ten drops `a`. The second `c` then moves
    // to the front instead of taking another place.
    await Promise.all(Array.from('abcdefghijkc', (code) => add(code)));
    expect(await codes()).toBe('ckjihgfedb');
  });

  test('the next user of the device sees only their own', async () => {
    store.dispatch(authSignIn({ userId: 'maya' }));
    await add('a');
    store.dispatch(authSignIn({ userId: 'jonas' }));
    expect(await codes()).toBe('');
    // These ten entries would push out `a` if the limit counted all users together. It applies per
    // user, so the first user's entry survives.
    for (const code of 'bcdefghijk') await add(code);
    store.dispatch(authSignIn({ userId: 'maya' }));
    expect(await codes()).toBe('a');
  });

  // The stored text is, in turn, not JSON, not an array, and an array of items with missing or
  // wrongly typed fields. Each must read as an empty list and still let the next add through.
  test.each(['no JSON', '{}', '[null, {"code": 5}, {"procedure": {"code": 5}, "duration": "long"}]'])(
    'unreadable ones never fail a save: %s',
    async (stored) => {
      await storage.setItem(key, stored);
      expect(await codes()).toBe('');
      await add('a');
      expect(await codes()).toBe('a');
    },
  );
});
