/*
 * Checks that a stored demo moves on to a later date without touching what a user has done. The
 * tests open a store with Monday's data, sometimes edit it, continue it on Thursday and compare
 * rows.
 */
import { addDays } from 'date-fns/addDays';
import { openStore } from '../store/store';
import { continueDemo, rememberStart } from './continueDemo';
import { demo } from './demo';
import { mayaId } from './people';

/**
 * Months count from zero, so this is 2 March 2026, at 13:00 local time.
 */
const monday = new Date(2026, 2, 2, 13);
const thursday = addDays(monday, 3);

function openDemo() {
  const store = openStore(() => demo(monday));
  // Has to name the same moment as the data set above, because continueDemo builds the demo for
  // that moment again to find out what has changed since.
  rememberStart(store, monday);
  store.save();
  return store;
}
type Demo = ReturnType<typeof openDemo>;

/** Maya's records of a tracker, by day. */
const amounts = ({ observations }: Demo, tracker: string, day: Date) =>
  observations
    .all()
    .filter(({ patientId, code }) => patientId.startsWith(mayaId) && code?.coding?.at(-1)?.display === tracker)
    .filter(({ effectiveDateTime }) => new Date(effectiveDateTime ?? 0).toDateString() === day.toDateString());

test('the days since the last start are filled in, and the news is recent again', () => {
  const store = openDemo();
  const [firstWater] = amounts(store, 'Water', monday);
  const hoursAgo = (id: string, now: Date) =>
    (now.getTime() - Date.parse(store.posts.get(id)?.createdAt ?? '')) / 3_600_000;
  const age = hoursAgo('post-1', monday);

  continueDemo(store, thursday);
  for (const ago of [0, 1, 2, 3]) expect(amounts(store, 'Water', addDays(thursday, -ago))).toHaveLength(1);
  // The first of February: moving on adds days at the end and removes none at the start.
  expect(amounts(store, 'Water', addDays(monday, -29))).toHaveLength(1);
  expect(amounts(store, 'Water', thursday)[0]?.valueQuantity).toEqual(firstWater?.valueQuantity);
  expect(hoursAgo('post-1', thursday)).toBe(age);
});

test('what a user has entered, changed or deleted stays as it is', () => {
  const store = openDemo();
  const [water] = amounts(store, 'Water', monday);
  const [steps] = amounts(store, 'Steps', monday);
  const [vegetables] = amounts(store, 'Vegetables', monday);
  const post = store.posts.get('post-1');
  if (!water || !steps || !vegetables || !post) throw new Error('The demo lacks a row');

  // Wednesday has no row of the demo yet, so this entry alone must keep the demo from filling in
  // that day.
  const entered = store.observations.put({ ...water, id: 'own', effectiveDateTime: addDays(monday, 2).toISOString() });
  const changed = store.observations.put({ ...steps, valueQuantity: { ...steps.valueQuantity, value: 12_000 } });
  store.observations.remove(vegetables.id);
  // A reply to a reply. The thread is found through its parents, so post-1 at the top must keep
  // its old date too.
  store.posts.put({ ...post, id: 'own', parentId: 'post-1-2', authorId: mayaId, message: 'See you there!' });

  continueDemo(store, thursday);
  expect(amounts(store, 'Water', addDays(monday, 2))).toEqual([entered]);
  expect(amounts(store, 'Steps', monday)).toEqual([changed]);
  expect(amounts(store, 'Vegetables', monday)).toEqual([]);
  expect(store.posts.get('post-1')).toEqual(post);
});

test('a data set for tests does not continue', () => {
  // Without rememberStart there is no stored start, and continueDemo returns before it changes
  // anything.
  const store = openStore(() => demo(monday));
  continueDemo(store, thursday);
  expect(amounts(store, 'Water', thursday)).toEqual([]);
});
