/*
 * Runs the debounced saver on Jest's fake timers with a save whose promise the test settles by
 * hand. The test thus decides both when a save starts and when it ends, and reads the results from
 * `running` and `states`.
 */
import { createDelayedSaver, type SaveState } from './delayedSaver';

/** Each save stays pending until the test ends it. */
function setUp() {
  const running: { amount: number; end: (error?: Error) => Promise<void> }[] = [];
  const states: SaveState<number>[] = [];
  const save = (amount: number) =>
    new Promise<void>((resolve, reject) => {
      const end = async (error?: Error) => {
        if (error) reject(error);
        else resolve();
        // Lets the saver's own promise callbacks run, so a test can check the states as soon as
        // `end` resolves.
        await jest.advanceTimersByTimeAsync(0);
      };
      running.push({ amount, end });
    });
  const saver = createDelayedSaver(save, (state) => states.push(state));
  return { ...saver, running, states };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('of a burst of changes only the last is saved, 800 ms after it', async () => {
  const { submit, running, states } = setUp();
  for (const amount of [1, 2, 3]) {
    submit(amount);
    // One millisecond short of the pause. Each `submit` restarts the timer, so 2,397 ms pass here
    // without a save.
    jest.advanceTimersByTime(799);
  }
  expect(running).toHaveLength(0);
  jest.advanceTimersByTime(1);
  expect(running.map(({ amount }) => amount)).toEqual([3]);
  await running[0]?.end();
  expect(states.at(-1)).toEqual({ kind: 'saved' });
});

test('a save that is due during another starts after it, and its failure is reported', async () => {
  const { submit, running, states } = setUp();
  submit(1);
  jest.advanceTimersByTime(800);
  submit(2);
  jest.advanceTimersByTime(800);
  expect(running).toHaveLength(1);
  // Change 2 replaces change 1, so the saver reports no failure for it and goes straight on to
  // saving 2.
  await running[0]?.end(new Error('This one counts no more'));
  expect(states.at(-1)).toEqual({ kind: 'saving', change: 2 });
  const error = new Error('offline');
  await running[1]?.end(error);
  expect(states.at(-1)).toEqual({ kind: 'failed', change: 2, error });
});

test('a change that still waits when another save ends keeps waiting, unless it is flushed', async () => {
  const { submit, flush, running } = setUp();
  submit(1);
  jest.advanceTimersByTime(800);
  submit(2);
  await running[0]?.end();
  // The timer of change 2 is still running, so the end of the first save doesn't start it.
  expect(running).toHaveLength(1);
  flush();
  expect(running.map(({ amount }) => amount)).toEqual([1, 2]);
});
