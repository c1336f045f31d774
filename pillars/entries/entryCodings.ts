import { codingInputFromLeaf } from '@/graphql/coding';
import type { FullObservationFragment, FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { extractMetricCoding } from '@/track-tile';

type Entry = FullObservationFragment | FullProcedureFragment;
export type Coding = { system: string | null; code: string | null; display: string | null };

/**
 * The coding that names an entry, such as "Running". An entry from the home screen also has the coding of its tracker.
 */
export function typeOf({ __typename, code }: Entry) {
  const codings = code?.coding ?? [];
  const types = codings.filter((coding) => coding !== extractMetricCoding(codings));
  return __typename === 'Observation' ? types[0] : types.at(-1);
}

/**
 * The codings of a changed entry, as the app sends them. Only the one that names the entry can change: without that of
 * its tracker, the home screen would no longer count the entry.
 */
export function codingsWithType(entry: Entry, chosen?: Coding): Coding[] {
  const type = typeOf(entry);
  const isNew = chosen && chosen.code !== type?.code;
  const codings = (entry.code?.coding ?? []).map((coding) =>
    isNew && coding === type ? chosen : codingInputFromLeaf(coding),
  );
  return isNew && !type ? [chosen, ...codings] : codings;
}
