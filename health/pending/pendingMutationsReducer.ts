import type { PillarTypes } from '@/graphql/coding';
import type { SavedRecord } from './pillarRecords';

/**
 * Saved entries that may be missing in the cached list of their week, because the list hadn't loaded when they were
 * saved, or because an older response has replaced it since.
 */
export type PendingMutations = { [Pillar in PillarTypes]: SavedRecord<Pillar>[] };

export type PendingAction =
  | { type: 'ADD_PENDING'; pillar: PillarTypes; data: SavedRecord<PillarTypes> }
  | { type: 'MARK_PROCESSED'; pillar: PillarTypes; id: string };

export const noPendingMutations: PendingMutations = {
  activity: [],
  sleep: [],
  mindfulness: [],
  nutrition: [],
  fasting: [],
};

export function pendingMutationsReducer(pending: PendingMutations, action: PendingAction): PendingMutations {
  const { id } = action.type === 'ADD_PENDING' ? action.data : action;
  // An entry that was saved again replaces its former version.
  const others: SavedRecord<PillarTypes>[] = pending[action.pillar].filter((entry) => entry.id !== id);
  return { ...pending, [action.pillar]: action.type === 'ADD_PENDING' ? [...others, action.data] : others };
}
