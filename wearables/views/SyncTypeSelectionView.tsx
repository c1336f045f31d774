/*
 * Builds a selection row for each kind of data found among the visible wearables, and turns a
 * choice into a complete new set of selections. Hidden sources take part in working out the
 * current source and the options, but a kind that only they have gets no row.
 */
import { logger } from '../logger';
import type { SyncTypeSelections, WearableIntegration } from '../WearablesSyncConfig';
import { type SelectionRowStyles, SyncTypeSelectionRow } from './SyncTypeSelectionRow';
import { getDisplayValueForSyncType } from './syncTypeNames';
import { getSyncTypeOptions, getSyncTypesFromWearables, NO_SOURCE } from './syncTypeSelections';

type Props = {
  wearables: WearableIntegration[];
  /** They can be the current source of a row, but add no rows. */
  hiddenSources?: WearableIntegration[];
  disabled?: boolean;
  onUpdate: (selections: SyncTypeSelections) => void;
  selectionRowStyles?: SelectionRowStyles;
};

/** Lets the user choose one source for each kind of data. It keeps no state: a choice shows once the list has it. */
export function SyncTypeSelectionView({
  wearables,
  hiddenSources = [],
  disabled,
  onUpdate,
  selectionRowStyles,
}: Props) {
  const sources = [...hiddenSources, ...wearables];
  const selections = getSyncTypesFromWearables(sources);
  const options = getSyncTypeOptions(sources);
  const shownTypes = getSyncTypesFromWearables(wearables);
  // The filter affects only what is drawn. Kinds without a row stay in selections, so a choice in
  // another row sends them along and doesn't drop them.
  const rows = Object.entries(selections)
    .filter(([syncType]) => syncType in shownTypes)
    .map(([syncType, ehrId]) => ({ syncType, ehrId, title: getDisplayValueForSyncType(syncType) }))
    .sort((a, b) => a.title.localeCompare(b.title));

  // Sends the whole map, not just the change. With { steps: 'a', sleep: 'b' }, choosing 'c' for
  // steps sends { steps: 'c', sleep: 'b' }, while NO_SOURCE sends { sleep: 'b' }: the key is
  // removed rather than set to the marker.
  function choose(syncType: string, current: string, ehrId: string) {
    if (ehrId === NO_SOURCE)
      onUpdate(Object.fromEntries(Object.entries(selections).filter(([type]) => type !== syncType)));
    else if (ehrId !== current) onUpdate({ ...selections, [syncType]: ehrId });
    else logger.info({ syncType, ehrId }, 'User reaffirmed the existing selection, no need to update');
  }

  return rows.map(({ syncType, ehrId, title }) => (
    <SyncTypeSelectionRow
      key={syncType}
      syncTypeTitle={title}
      syncTypeOptions={options[syncType] ?? []}
      selectedEHRId={ehrId}
      disabled={disabled}
      styles={selectionRowStyles}
      onUpdate={(chosen) => choose(syncType, ehrId, chosen)}
    />
  ));
}
