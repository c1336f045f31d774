/*
 * Filters and sorts integrations for display. Kinds that depend on the phone's health store are
 * dropped unless the store allows them, then the single-integration mode may narrow the list, and
 * the rest is sorted by a text key. The filter must come first, or an integration that this phone
 * can't use could count as the one that syncs.
 */
import type { HealthStore } from '@/platform/device/healthStoreTypes';
import type { WearableIntegration } from '../WearablesSyncConfig';
import { EHRType, WearableStateStatus } from '../wearableTypes';

/** The integrations that this phone can use, in the order of their cards. */
export async function sanitizeWearables(
  wearables: WearableIntegration[],
  nativeWearablesSync?: HealthStore,
  enableMultiWearable = false,
  legacySort = false,
) {
  // Without a store both are false, so both cards are dropped.
  const isAllowed: Partial<Record<EHRType, boolean>> = {
    [EHRType.HealthKit]: Boolean(await nativeWearablesSync?.isHealthKitAllowed()),
    [EHRType.SamsungHealth]: Boolean(await nativeWearablesSync?.isSamsungHealthAllowed()),
  };
  // `??` lets through the kinds that aren't listed above, but keeps a false.
  const allowed = wearables.filter(({ ehrType }) => isAllowed[ehrType] ?? true);
  const shown = enableMultiWearable ? allowed : withSingleIntegration(allowed);
  // The sort works in place, but on an array made after `filter`, so the caller's list keeps its
  // order.
  return shown.sort(byKey(legacySort ? legacyKey : nameKey));
}

const ketoneMeters: EHRType[] = [EHRType.ReadoutHealth, EHRType.KetoMojo];

/** Once an integration syncs, only the ketone meters can be connected beside it. */
function withSingleIntegration(wearables: WearableIntegration[]) {
  const syncing = wearables.filter(
    ({ ehrType, enabled, status }) =>
      !ketoneMeters.includes(ehrType) && enabled && status === WearableStateStatus.Syncing,
  );
  if (syncing.length === 0) return wearables;
  return [...syncing, ...ketoneMeters.flatMap((meter) => wearables.find(({ ehrType }) => ehrType === meter) ?? [])];
}

const firstIf = (condition: boolean) => (condition ? '0' : '1');

/**
 * The prefix puts nameless integrations last: `0fitbit` comes before `1`.
 */
const nameKey = ({ name }: WearableIntegration) => (name ? `0${name.toLocaleLowerCase()}` : '1');

/**
 * An enabled Garmin without problems gives `10Garmin`, and one with an empty `syncTypes` gives
 * `00Garmin`. Missing `syncTypes` don't count as a need for attention.
 */
const legacyKey = ({ status, syncTypes, enabled, name }: WearableIntegration) =>
  firstIf(status === WearableStateStatus.NeedsAuthorization || syncTypes?.length === 0) + firstIf(enabled) + name;

const byKey = (keyOf: typeof nameKey) => (a: WearableIntegration, b: WearableIntegration) =>
  Number(keyOf(a) > keyOf(b)) - Number(keyOf(a) < keyOf(b));
