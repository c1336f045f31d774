/*
 * Checks what happens when listeners are added and removed while an event is being delivered.
 */
import { createListeners } from './listeners';

test('a listener can remove others, which miss the event, and add some, which wait for the next', () => {
  const { subscribe, notify } = createListeners<[event: string]>();
  const log: string[] = [];
  const removeFirst = subscribe((event) => {
    log.push(`first ${event}`);
    removeFirst();
    // The `const` below is set by now, because this body first runs in `notify`.
    removeSecond();
    subscribe((later) => log.push(`third ${later}`));
  });
  const removeSecond = subscribe((event) => log.push(`second ${event}`));
  notify('a');
  notify('b');
  expect(log).toEqual(['first a', 'third b']);
});
