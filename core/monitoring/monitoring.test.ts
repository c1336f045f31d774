/*
 * Checks what reaches the monitoring services, by reading the calls that their fakes recorded: the
 * user of the session, one report for each error object, and nothing at all in a federal
 * environment.
 */
import { authSignIn, authSignOut, store } from '@/core/store';
import { callsTo } from '@/platform/services/serviceCalls';
import { errorClient } from '.';
import { initializeBugSnag } from './initializeBugSnag';

test("the crash reporter's user follows the session", () => {
  initializeBugSnag();
  expect(callsTo('crashReporter', 'start')).toEqual([[{ device: { uniqueId: 'test-device' } }]]);
  // The same user signs in twice, because the second sign-in must set the user again after the
  // sign-out has cleared it.
  for (const action of [authSignIn({ userId: 'ada' }), authSignOut(), authSignIn({ userId: 'ada' }), authSignOut()])
    store.dispatch(action);
  expect(callsTo('crashReporter', 'setUser')).toEqual([['ada'], [''], ['ada'], ['']]);
});

test('an error that is notified twice is reported once', () => {
  const failure = new Error('No');
  errorClient.notify(failure);
  errorClient.notify(failure);
  // Deduplication goes by object identity and not by message, so this counts as a second error.
  errorClient.notify(new Error('No'));
  expect(callsTo('crashReporter', 'notify')).toHaveLength(2);
});

test('a federal environment sends no monitoring data, but operations still reach the server', async () => {
  // The clients are chosen while their modules load, so the environment must be set after this
  // reset and before the import.
  jest.resetModules();
  const { nativeConfiguration } = await import('@/platform/device/nativeConfiguration.fake');
  nativeConfiguration.environment = 'feddev';
  const { errorClient, PerformanceMonitoring } = await import('.');
  errorClient.notify(new Error('No'));
  errorClient.leaveBreadcrumb('Here');
  await errorClient.track('Event');
  const forward = jest.fn();
  PerformanceMonitoring.apolloLinkRequestHandler({ operationName: 'Query' } as never, forward);
  expect(forward).toHaveBeenCalled();
  // The reloaded modules write to a new `serviceCalls`, so the one imported at the top would prove
  // nothing.
  const { serviceCalls } = await import('@/platform/services/serviceCalls');
  expect(serviceCalls).toEqual([]);
});
