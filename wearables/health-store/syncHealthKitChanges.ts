import { requestOwner, whileSignedIn } from '@/core/session';
import { ZQWearablesSync } from '@/platform/device/healthStore';
import { hasChanges, type WearablesSync } from '../WearablesSync';
import { EHRType, type WearableStateSyncType } from '../wearableTypes';
import type { Anchors } from './anchors';

/** Which kinds of data to read, and where to post them. */
export type SyncTarget = {
  wearablesSync: WearablesSync;
  ehrId: string;
  patientId: string;
  syncTypes: WearableStateSyncType[];
  /** Whether the user has disconnected Apple Health since. */
  isDisconnected?: () => boolean | undefined;
};

/**
 * Reads, posts and commits until a read is empty. Resolves with whether there was any change, or with false if the user
 * disconnects Apple Health, which ends it early.
 */
export async function syncHealthKitChanges(target: SyncTarget, anchors: Anchors, start: string, user = requestOwner()) {
  const { wearablesSync, ehrId, patientId, syncTypes } = target;
  let changedReads = 0;
  let isDrained = false;

  async function getData() {
    const results = await whileSignedIn(() => anchors.read(start, syncTypes), user);
    // Decided here, because `syncData` drops implausible sleep and could make a full read look like the end.
    isDrained = !results.some(hasChanges);
    if (!isDrained) changedReads += 1;
    return results;
  }

  await ZQWearablesSync.authorizeHealthKit(syncTypes);
  while (!isDrained && !target.isDisconnected?.())
    await anchors.commitAfter(() =>
      wearablesSync.syncData({
        ehrId,
        ehrType: EHRType.HealthKit,
        patientId,
        getData,
        uuidGenerator: ({ header }) => header?.id?.toLowerCase(),
      }),
    );
  return isDrained && changedReads > 0;
}
