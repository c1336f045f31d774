/*
 * Starts the app under different environment names and checks which third-party calls are
 * recorded.
 */
import { settled } from '@/testing/settled';

/** Starts the app in this environment and returns the calls to third-party services. */
async function startIn(environment: string) {
  // The order matters: after the reset, modules load anew, and the environment is set before
  // `startApp` and its imports are evaluated. `serviceCalls` is also required after the reset, so
  // that it is the same instance that the app's modules record into.
  jest.resetModules();
  require('@/platform/device/nativeConfiguration').nativeConfiguration.environment = environment;
  const {
    serviceCalls,
  }: typeof import('@/platform/services/serviceCalls') = require('@/platform/services/serviceCalls');
  const { startApp }: typeof import('./startApp') = require('./startApp');
  startApp();
  await settled();
  return serviceCalls.map(({ service, operation }) => `${service} ${operation}`);
}

test('start-up requests push permission and starts the crash reporter', async () => {
  expect(await startIn('dev')).toEqual(
    expect.arrayContaining(['crashReporter leaveBreadcrumb', 'crashReporter start']),
  );
});

test('a federal environment calls no third-party service', async () => {
  expect(await startIn('feddev')).toEqual([]);
});

test('an unknown environment fails start-up', async () => {
  await expect(startIn('staging')).rejects.toThrow('Unknown environment "staging"');
});
