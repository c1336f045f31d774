import { isWebUrl } from '@/core/rest/urls';
import type { HealthStore } from '@/platform/device/healthStoreTypes';
import { samsungDataTypesOf } from '../samsungDataTypes';
import type { WearableIntegration } from '../WearablesSyncConfig';
import { EHRType, type WearableStateSyncType } from '../wearableTypes';

export type ToggleOptions = {
  nativeWearablesSync?: HealthStore;
  /** What to ask the phone's health store for before it is connected. */
  nativeSyncTypesToRequest?: WearableStateSyncType[];
  onToggleWearable: (ehrId: string, enabled: boolean) => Promise<{ authorizationUrl?: string } | undefined>;
  /** Opens the source's own sign-in page. A rejection fails the toggle. */
  onShowWearableAuth: (url: string) => unknown;
};

/** Connects or disconnects an integration, with the permissions or the sign-in that it needs. */
export async function toggleWearable(
  { ehrId, ehrType }: WearableIntegration,
  enabled: boolean,
  options: ToggleOptions,
) {
  if (enabled) await authorizeHealthStore(ehrType, options);
  const url = (await options.onToggleWearable(ehrId, enabled))?.authorizationUrl;
  if (!url) return;
  // Any other scheme could run a script or open another app.
  if (!isWebUrl(url)) throw new Error('The authorization URL is not a web page');
  await options.onShowWearableAuth(url);
}

async function authorizeHealthStore(ehrType: EHRType, options: ToggleOptions) {
  const { nativeWearablesSync: store, nativeSyncTypesToRequest: types } = options;
  if (!store || !types?.length) return;
  if (ehrType === EHRType.HealthKit && (await store.isHealthKitAllowed())) await store.authorizeHealthKit(types);
  if (ehrType === EHRType.SamsungHealth) await store.requestPermissions(ehrType, samsungDataTypesOf(types));
}
