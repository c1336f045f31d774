import { t } from '@/core/i18n';
import type { SyncTypeSelections, WearableIntegration } from '../WearablesSyncConfig';
import { WearableStateStatus } from '../wearableTypes';

export const NO_SOURCE = 'none';

export type SyncTypeOption = { ehrId: string; ehrType: string; name: string; enabled: boolean };

/** Whether the integration counts as a source of data. */
export const shouldShowWearable = ({ enabled, status }: WearableIntegration) =>
  enabled || status === WearableStateStatus.NeedsAuthorization;

/** The current source of each kind of data that can be synced. */
export function getSyncTypesFromWearables(wearables: WearableIntegration[]): SyncTypeSelections {
  const sources = wearables.filter(shouldShowWearable);
  const selections: SyncTypeSelections = {};
  for (const type of sources.flatMap(({ supportedSyncTypes }) => supportedSyncTypes ?? [])) {
    const chosen = sources.filter(({ syncTypes }) => syncTypes?.includes(type)).at(-1);
    if (!chosen) selections[type] = NO_SOURCE;
    else if (chosen.supportedSyncTypes?.includes(type)) selections[type] = chosen.ehrId;
  }
  return selections;
}

/** For each kind of data, the sources that can supply it and then "Do not sync". */
export function getSyncTypeOptions(wearables: WearableIntegration[]) {
  const name = t('Do not sync');
  const noSource = { ehrId: NO_SOURCE, ehrType: NO_SOURCE, name, enabled: false };
  const options: Partial<Record<string, SyncTypeOption[]>> = {};
  for (const source of wearables.filter(shouldShowWearable)) {
    for (const type of source.supportedSyncTypes ?? []) {
      options[type] ??= [noSource];
      options[type].splice(-1, 0, source);
    }
  }
  return options;
}

/**
 * The sources without a card, each reduced to the types that it supplies. A row must name such a source, and a save
 * must repeat it, because the service clears every type that a save doesn't name.
 */
export const getHiddenSources = (all: WearableIntegration[], shown: WearableIntegration[]) =>
  all
    .filter(({ ehrId }) => !shown.some((each) => each.ehrId === ehrId))
    .map((source) => ({
      ...source,
      supportedSyncTypes: source.supportedSyncTypes?.filter((type) => source.syncTypes?.includes(type)),
    }));
