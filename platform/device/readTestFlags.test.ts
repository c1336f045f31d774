/*
 * Checks that the differing exports of the native modules give flags of one form.
 */
import { readTestFlags } from './readTestFlags';

// Broken JSON loses just the overrides. "false" is a non-empty string, so converting it to a
// boolean would wrongly report a test run.
test.each([
  ['no module', undefined, true, undefined],
  [
    'Android',
    { IS_APPIUM_RUN: true, FEATURE_FLAGS: '{"a":false}' },
    true,
    { isTestRun: true, overrides: { a: false } },
  ],
  ['Android, broken JSON', { FEATURE_FLAGS: '{' }, true, { isTestRun: false, overrides: {} }],
  [
    'elsewhere',
    { IS_APPIUM_RUN: 'true', FEATURE_FLAGS: { a: true } },
    false,
    { isTestRun: true, overrides: { a: true } },
  ],
  ['elsewhere, no test run', { IS_APPIUM_RUN: 'false' }, false, { isTestRun: false, overrides: {} }],
])('the native test flags: %s', (_, constants, isAndroid, flags) => {
  expect(readTestFlags(constants, isAndroid)).toEqual(flags);
});
