/*
 * Tests three helpers for asynchronous work: a queue that runs tasks in turn, requests shared
 * between callers, and saves that run before a log-out. Promises that the tests settle by hand, or
 * that never settle, fix the order of events.
 */
import { Subject } from 'rxjs';
import { createSharedRequests, createTaskQueue, onLastMoment, saveBeforeLogOut } from '.';

test('a task waits for the one before it, whose failure reaches only its own caller', async () => {
  const inTurn = createTaskQueue();
  const log: string[] = [];
  const first = inTurn(async () => {
    // Gives the second task a chance to overtake, which the queue must prevent.
    await new Promise((resolve) => setTimeout(resolve));
    log.push('first');
    throw new Error('lost');
  });
  const second = inTurn(async () => log.push('second'));
  await expect(first).rejects.toThrow('lost');
  // push returns the new length, so 2 proves that 'first' was already logged.
  await expect(second).resolves.toBe(2);
  expect(log).toEqual(['first', 'second']);
});

test('callers share a request until it settles, but never with another user', async () => {
  const share = createSharedRequests<string>();
  // Each real request adds an entry, so the length counts requests and the index settles a
  // particular one.
  const sent: { resolve: (response: string) => void; reject: (failure: Error) => void }[] = [];
  const send = () => new Promise<string>((resolve, reject) => sent.push({ resolve, reject }));

  const shared = [share('a', send), share('a', send)];
  const ofOther = share('b', send);
  expect(sent).toHaveLength(2);
  sent[0]?.reject(new Error('lost'));
  sent[1]?.resolve('b');
  await expect(Promise.allSettled([...shared, ofOther])).resolves.toMatchObject([
    { reason: new Error('lost') },
    { reason: new Error('lost') },
    { value: 'b' },
  ]);

  const repeated = share('a', send);
  // isFresh sends a new request although one for the same key is still running.
  const fresh = share('a', send, { isFresh: true });
  sent[2]?.resolve('old');
  await repeated;
  // The old request has settled by now, but that must not discard the newer one, so this caller
  // joins it and gets 'new'.
  const late = share('a', send);
  // Another owner gets a separate request despite the same key. The five are a, b, the repeated a,
  // the fresh a and this one.
  const ofNextUser = share('a', send, { owner: new Subject<never>() });
  expect(sent).toHaveLength(5);
  sent[3]?.resolve('new');
  sent[4]?.resolve('theirs');
  expect(await Promise.all([fresh, late, ofNextUser])).toEqual(['new', 'new', 'theirs']);
});

test('a log-out waits for all saves that are due, but only a few seconds for one that does not end', async () => {
  jest.useFakeTimers();
  const saved: string[] = [];
  onLastMoment(async () => saved.push('first'));
  const cancel = onLastMoment(() => saved.push('canceled'));
  cancel();
  await saveBeforeLogOut();
  expect(saved).toEqual(['first']);

  // Neither a failed save nor one that never ends may make the log-out fail or hang.
  onLastMoment(() => Promise.reject(new Error('offline')));
  onLastMoment(() => new Promise(() => {}));
  const end = saveBeforeLogOut();
  // Fake time passes the limit without a real wait; the test would time out at the next line if
  // the limit were longer.
  await jest.advanceTimersByTimeAsync(5000);
  await end;
  jest.useRealTimers();
});
