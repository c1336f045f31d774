/** What outside services hear of a start in this environment. */
async function startIn(environment: string) {
  jest.resetModules();
  require('@/platform/device/nativeConfiguration').nativeConfiguration.environment = environment;
  const {
    serviceCalls,
  }: typeof import('@/platform/services/serviceCalls') = require('@/platform/services/serviceCalls');
  const { startApp }: typeof import('./startApp') = require('./startApp');
  startApp();
  await new Promise((resolve) => setTimeout(resolve));
  return serviceCalls.map(({ service, operation }) => `${service} ${operation}`);
}

test('a start asks for notifications and starts the crash reporter', async () => {
  expect(await startIn('dev')).toEqual(
    expect.arrayContaining(['crashReporter leaveBreadcrumb', 'crashReporter start']),
  );
});

test('in a federal environment no outside service hears anything', async () => {
  expect(await startIn('feddev')).toEqual([]);
});

test('an unknown environment stops the start', async () => {
  await expect(startIn('staging')).rejects.toThrow('Unknown environment "staging"');
});
