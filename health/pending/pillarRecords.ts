import type {
  BasicFastFragment,
  FullObservationFragment,
  FullProcedureFragment,
} from '@/graphql/mainApiFragments.generated';
import type { FastIn, ObservationIn, ProcedureIn } from '@/graphql/schemaTypes.generated';

/** How the entries of each pillar are stored. */
export const recordKinds = {
  nutrition: 'observations',
  activity: 'procedures',
  mindfulness: 'procedures',
  sleep: 'procedures',
  fasting: 'fasts',
} as const;
type Kinds = typeof recordKinds;

/** As the app sends them. */
type SentRecords = { observations: ObservationIn; procedures: ProcedureIn; fasts: FastIn };
/** As the server returns them. */
type SavedRecords = {
  observations: FullObservationFragment;
  procedures: FullProcedureFragment;
  fasts: BasicFastFragment;
};

export type SentRecord<Pillar extends keyof Kinds> = SentRecords[Kinds[Pillar]];
export type SavedRecord<Pillar extends keyof Kinds> = SavedRecords[Kinds[Pillar]];
