/*
 * Drives the wearables hooks together as an app that isn't the research app, against a fake cloud
 * and a fake HealthKit. One hook joins the wearables list, the backfill and the active account, so
 * that the test can follow a single user. It goes from the first sync through a Garmin backfill to
 * a switch of account, and the stages run in order because they build on the same state.
 */
import { act, waitFor } from '@testing-library/react';
import { harbor, lakeside } from '@/cloud/seeds/projects';
import { connectedWearable } from '@/cloud/seeds/wearables';
import { useActiveAccount } from '@/common/contexts';
import { addHealthKitSample, allowHealthStore } from '@/platform/device/healthStore.fake';
import { openCloud, openHook } from '@/testing';
import { useWearableBackfill } from './sync-data/useWearableBackfill';
import { useWearablesSync } from './WearablesContext';

jest.mock('./appIdentity', () => ({ isResearchApp: false, appId: 'com.norvale.solvane' }));

function useWearables() {
  const wearables = useWearablesSync();
  return { ...wearables, ...useWearableBackfill(wearables.data), account: useActiveAccount() };
}

test('a consumer app lists, syncs, probes and backfills in the selected account', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  const cloud = await openCloud({ seed: 'twoProjects' });
  const { accountId } = lakeside;
  for (const kind of ['healthKit', 'garmin'])
    cloud.data.wearables.put(connectedWearable(kind, { accountId, syncTypes: ['workout'] }));
  allowHealthStore('healthKit');
  addHealthKitSample('workout', 's0');
  const { result } = await openHook(useWearables, { cloud });
  const connected = () => result.current.data?.items.filter(({ enabled }) => enabled).map(({ ehrType }) => ehrType);

  await waitFor(() => expect(cloud.data.procedures.get('s0')).toBeDefined());
  // The sample must land under the account's own patient, since `HealthKitSync` uses
  // `ovraPatientMapping` only in the research app.
  expect(cloud.data.procedures.get('s0')).toMatchObject({
    accountId,
    patientId: result.current.account.data?.patientId,
  });
  expect(connected()).toEqual(['healthKit', 'garmin']);

  await waitFor(() => expect(result.current.enabledBackfillWearables).toContain('garmin-of-maya'));
  expect(await result.current.backfillEHR('garmin-of-maya')).toBe(true);
  expect(cloud.requests('backfill')[0]?.body).toMatchObject({ project: lakeside.projectId });
  await act(result.current.refetch);
  await waitFor(() => expect(result.current.enabledBackfillWearables).not.toContain('garmin-of-maya'));

  // Both wearables belong to the `lakeside` account, so none may remain once `harbor` is selected.
  await act(() => result.current.account.setActiveAccountId(harbor.accountId));
  await waitFor(() => expect(connected()).toEqual([]));
});
