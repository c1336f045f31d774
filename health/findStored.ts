import { isOutcomeUnknown } from '@/core/errors';

type Search<Entry> = {
  /** The entries of the cached list to which the new one belongs. */
  cached: readonly Entry[] | undefined;
  /** Loads that list again. */
  reload: () => Promise<readonly Entry[] | undefined>;
  /** `isNew` tells whether the cached list lacks the entry. */
  matches: (entry: Entry, isNew: boolean) => boolean;
};

/**
 * Looks for an entry that could not be saved, and rejects with the failure if there is none. The server can have stored
 * it although the response was lost, and a user who tries again would count it twice.
 */
export async function findStored<Entry extends { id: string }>(
  failure: unknown,
  { cached, reload, matches }: Search<Entry>,
) {
  if (!isOutcomeUnknown(failure)) throw failure;
  // Entries of an earlier day all have the same time, so an equal one can have been there before.
  const known = new Set(cached?.map(({ id }) => id));
  // If the check fails too, the first failure is the one to show.
  const entries = await reload().catch(() => undefined);
  const stored = entries?.find((entry) => matches(entry, !known.has(entry.id)));
  if (!stored) throw failure;
  return stored;
}
