/** Loads the config as a build with this bundle id would. */
function configOf(bundleId: string): typeof import('.') {
  // The config modules work out the app while they load, so they must load afresh for each bundle
  // id.
  jest.resetModules();
  // Belongs between the reset and the load: the reset also discards the previous `device`, and
  // `bundleId` is read from it just once.
  require('@/platform/device/device').device.setBundleId(bundleId);
  return require('.');
}

// Columns: bundle id, app, id among the consumer apps, id including the research app.
test.each([
  ['com.norvale.Solvane.gov', 'Solvane', 'zq', 'zq'],
  ['com.norvale.quorid', 'Quorid', 'ovra', 'qd'],
  ['com.norvale.Quorid.gov', 'Quorid', 'ovra', 'qd'],
  ['com.norvale.tarvel', 'Tarvel', 'ovra', 'ovra'],
  ['org.example', 'Tarvel', 'ovra', 'ovra'],
])('%s is %s', (bundleId, app, consumerId, id) => {
  const { currentApp, isCurrentAppZQ, AppConfig, AppConfigWithQD } = configOf(bundleId);
  expect([currentApp(), AppConfig.appId, AppConfigWithQD.appId]).toEqual([app, consumerId, id]);
  expect(isCurrentAppZQ()).toBe(app === 'Solvane');
});

test('federal environments differ only in name, and configure no third-party service', () => {
  const { getConfig } = configOf('com.norvale.quorid');
  // Takes the name off, so that the remaining fields can be compared with those of `feddev`.
  const { environment, ...federal } = getConfig('fedprod') ?? {};
  expect(environment).toBe('fedprod');
  expect(getConfig('feddev')).toEqual({ environment: 'feddev', ...federal });
  expect(federal).toMatchObject({ isFederal: true, videoBaseURL: '' });
  expect(federal).not.toHaveProperty('mixpanelConfig');
  expect(getConfig('staging')).toBeUndefined();
});
