/*
 * Checks which cards a phone gets and in what order, which source owns a type, and how a card
 * behaves while its requests run. The first two tests call the functions directly with small
 * lists; the others render a `WearableRow` with mocked requests and click on it as a user would.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { allowHealthStore, ZQWearablesSync } from '@/platform/device/healthStore.fake';
import type { WearableIntegration } from '../WearablesSyncConfig';
import type { EHRType } from '../wearableTypes';
import { sanitizeWearables } from './sanitizeWearables';
import { getSyncTypesFromWearables } from './syncTypeSelections';
import { WearableRow } from './WearableRow';

const wearable = (ehrType: EHRType, fields: Partial<WearableIntegration> = {}): WearableIntegration => ({
  ehrId: ehrType,
  ehrType,
  name: ehrType,
  enabled: false,
  ...fields,
});

const syncing = { enabled: true, status: 'SYNCING' } as const;
/**
 * The mix covers an empty name, a failure, a missing authorization and two integrations that sync.
 */
const list = [
  wearable('oura', { name: '' }),
  wearable('healthKit', syncing),
  wearable('garmin', { name: 'Garmin', enabled: true, status: 'FAILURE' }),
  wearable('fitbit', syncing),
  wearable('shealth'),
  wearable('ketoMojo', { status: 'NEEDS_AUTHORIZATION' }),
];

// Apple Health is dropped first in each case. That is why none syncs in the last one, although
// `healthKit` has that status. With `legacySort` the keys are `01ketoMojo`, `10Garmin`,
// `10fitbit`, `11` and `11shealth`, and the capital G sorts before the small f.
test.each([
  ['by name', list, true, false, ['fitbit', 'garmin', 'ketoMojo', 'shealth', 'oura']],
  ['by need of attention', list, true, true, ['ketoMojo', 'garmin', 'fitbit', 'oura', 'shealth']],
  ['for a single integration', list, false, false, ['fitbit', 'ketoMojo']],
  ['for a single integration, while none syncs', list.slice(0, 3), false, false, ['garmin', 'oura']],
])('the cards of an Android phone, %s', async (_, wearables, isMulti, legacySort, expected) => {
  allowHealthStore('shealth');
  const shown = await sanitizeWearables(wearables, ZQWearablesSync, isMulti, legacySort);
  expect(shown.map(({ ehrId }) => ehrId)).toEqual(expected);
});

test('the last source that chose a type has it, and only if it supports it', () => {
  // `garmin` comes last and takes `bodyMass` from `fitbit`. It also chose `workout`, which it
  // doesn't support, so that type has no entry at all. `oura` isn't connected, so its choice of
  // `stepCount` doesn't count, and the type stays at `none` because `fitbit` supports it.
  expect(
    getSyncTypesFromWearables([
      wearable('fitbit', {
        enabled: true,
        supportedSyncTypes: ['bodyMass', 'workout', 'stepCount'],
        syncTypes: ['bodyMass', 'workout'],
      }),
      wearable('garmin', {
        status: 'NEEDS_AUTHORIZATION',
        supportedSyncTypes: ['bodyMass'],
        syncTypes: ['bodyMass', 'workout'],
      }),
      wearable('oura', { supportedSyncTypes: ['stepCount', 'sleepAnalysis'], syncTypes: ['stepCount'] }),
      wearable('dexcom', { enabled: true }),
    ]),
  ).toEqual({ bodyMass: 'garmin', stepCount: 'none' });
});

const host = {
  onToggleWearable: jest.fn(),
  onShowWearableAuth: jest.fn(),
  onShowLearnMore: jest.fn(),
  onRefreshNeeded: jest.fn(),
};

test("a double tap connects Samsung Health once, with permissions by the store's own names", async () => {
  const requestPermissions = jest.fn();
  render(
    <WearableRow
      {...host}
      wearable={wearable('shealth')}
      nativeWearablesSync={{ ...ZQWearablesSync, requestPermissions }}
      nativeSyncTypesToRequest={['workout', 'stepCount', 'bodyMass']}
    />,
  );
  fireEvent.click(screen.getByText('Connect to shealth'));
  // The second click comes before the first request has finished.
  fireEvent.click(screen.getByText('Connect to shealth'));
  await waitFor(() => expect(host.onToggleWearable).toHaveBeenCalledWith('shealth', true));
  // Permissions are requested before the toggle, so the wait above covers them too. The list holds
  // a single call, and `stepCount` adds no name of its own to it.
  expect(requestPermissions.mock.calls).toEqual([['shealth', ['exercise', 'weight']]]);
});

test("the background switch turns at once, and back if the change can't be saved", async () => {
  const failure = new Error('Refused');
  const onError = jest.fn();
  const save = () => Promise.reject(failure);
  render(
    <WearableRow {...host} wearable={wearable('healthKit', syncing)} onToggleBackgroundSync={save} onError={onError} />,
  );
  fireEvent.click(screen.getByRole('switch'));
  // `getByText` throws if the text is missing, so this line is a check. It runs before the
  // rejection is handled.
  screen.getByText(/will sync in the background/);
  await waitFor(() => expect(screen.queryByText(/will sync in the background/)).toBeNull());
  expect(onError).toHaveBeenCalledWith(failure, 'healthKit', true);
});
