/*
 * Supplies sample states of `WearablesView`, keyed by a label. They share one host, whose requests
 * do nothing, and differ in their integrations and flags. The connected list is derived from the
 * full one by laying `states` over it.
 */
import { noHealthStore } from '@/platform/device/noHealthStore';
import type { WearableIntegration } from '../WearablesSyncConfig';
import type { EHRType } from '../wearableTypes';
import { WearablesView, type WearablesViewProps } from './WearablesView';

/**
 * `hl7` has no entry in `wearableKinds`, so the list also covers a card without a logo or texts.
 */
const names: [EHRType, string][] = [
  ['healthKit', 'Apple Health'],
  ['dexcom', 'Dexcom'],
  ['fitbit', 'Fitbit'],
  ['garmin', 'Garmin'],
  ['googleFit', 'Google Fit'],
  ['ketoMojo', 'Keto-Mojo'],
  ['oura', 'Oura'],
  ['readoutHealth', 'Readout Health'],
  ['shealth', 'Samsung Health'],
  ['hl7', 'Lakeside Clinic'],
];
const all = names.map(([ehrType, name]): WearableIntegration => ({ ehrId: ehrType, ehrType, name, enabled: false }));

const states: Partial<Record<EHRType, Partial<WearableIntegration>>> = {
  healthKit: { syncTypes: ['bodyMass'], meta: { backgroundSync: true } },
  fitbit: { syncTypes: [] },
  garmin: { status: 'NEEDS_AUTHORIZATION' },
};
/**
 * The entry from `states` is spread last so that it can replace the defaults. In the order of
 * `names` this gives `healthKit`, `fitbit` and `garmin`, so `slice(0, 1)` below is Apple Health
 * alone.
 */
const connected = all
  .filter(({ ehrType }) => states[ehrType])
  .map(
    (wearable): WearableIntegration => ({
      ...wearable,
      enabled: true,
      supportedSyncTypes: ['bodyMass', 'sleepAnalysis'],
      ...states[wearable.ehrType],
    }),
  );

const yes = async () => true;
const nothing = async () => undefined;
/**
 * Both checks answer true, or `sanitizeWearables` would drop the Apple Health and Samsung Health
 * cards.
 */
const host = {
  enableMultiWearable: true,
  nativeWearablesSync: { ...noHealthStore, isHealthKitAllowed: yes, isSamsungHealthAllowed: yes },
  enabledBackfillWearables: ['healthKit', 'fitbit'],
  onBackfillWearable: yes,
  onRefreshNeeded: nothing,
  onShowLearnMore: nothing,
  onShowWearableAuth: nothing,
  onSyncTypeSelectionsUpdate: nothing,
  onToggleBackgroundSync: nothing,
  onToggleWearable: nothing,
} satisfies Partial<WearablesViewProps>;

export default {
  'not connected': <WearablesView {...host} wearables={all} />,
  connected: <WearablesView {...host} wearables={connected} />,
  'loading, after a failed backfill': (
    <WearablesView {...host} wearables={connected.slice(0, 1)} loading didBackfillFail />
  ),
};
