import { isOutcomeUnknown } from '@/core/errors';
import { perUser } from '@/core/session';
import { ignoreFailedCheck } from './changeOnce';

type Stored = { id: string };

export type Creation<Entry extends Stored> = {
  /**
   * What the user entered, and the list that it belongs to. After a lost response, an equal draft counts as a retry,
   * unless `known` already contains the entry.
   */
  draft: unknown;
  /**
   * Whether the user sends a failed draft again, which the app has kept for them. If the entry turns out to be stored,
   * nothing is sent even if `known` already contains it.
   */
  isRetry?: boolean;
  /**
   * The cached entries of the list, which tell the new entry from older equal ones. If the list isn't cached, it is loaded
   * before anything is sent, and if that fails, nothing is. Pass an empty list if `isSame` can't take an older entry for
   * the new one, as when both have an exact time.
   */
  known: readonly Stored[] | null | undefined;
  /** Loads that list from the server. */
  reload: () => Promise<readonly Entry[] | undefined>;
  /** Whether an entry has the content that was sent. */
  isSame: (entry: Entry) => boolean;
  send: () => Promise<Entry>;
  /**
   * Called if the response was lost but the entry is stored. Needed only if reloading the list isn't enough to show it.
   */
  onFound?: (entry: Entry) => void;
};

/** What one user has created. */
type History<Entry> = {
  /**
   * The entries that belong to an earlier request. The user can send two equal messages, and each needs its own entry.
   */
  confirmedIds: Set<string>;
  requests: { draft: string; response: Promise<Entry> }[];
  /** By draft, the function that looks for an entry whose response was lost. */
  unconfirmed: Map<string, () => Promise<Entry | undefined>>;
};

/**
 * Returns a function that creates an entry once. After a failure the user can send the same draft again, but the server
 * may have stored it and only the response was lost. So this looks for the entry before it rejects, and again before a
 * retry.
 */
export function entryCreator<Entry extends Stored>() {
  const currentHistory = perUser(
    (): History<Entry> => ({
      confirmedIds: new Set(),
      requests: [],
      unconfirmed: new Map(),
    }),
  );

  return async ({ draft: content, isRetry = false, known, reload, isSame, send, onFound }: Creation<Entry>) => {
    const { confirmedIds, requests, unconfirmed } = currentHistory();
    const draft = JSON.stringify(content);
    const stored = await unconfirmed.get(draft)?.();
    unconfirmed.delete(draft);
    if (stored && (isRetry || !known?.some(({ id }) => id === stored.id))) return stored;

    const knownIds = new Set((known ?? (await reload()))?.map(({ id }) => id));

    async function findStored() {
      // An equal entry may be stored, but still wait for its response. Only that tells which entry belongs to which
      // request.
      await Promise.allSettled(requests.filter((other) => other.draft === draft).map(({ response }) => response));
      const entries = await reload();
      const found = entries?.find((entry) => !knownIds.has(entry.id) && !confirmedIds.has(entry.id) && isSame(entry));
      if (!found) return undefined;
      confirmedIds.add(found.id);
      onFound?.(found);
      return found;
    }

    const request = { draft, response: send() };
    requests.push(request);
    try {
      const entry = await request.response;
      confirmedIds.add(entry.id);
      return entry;
    } catch (failure) {
      if (!isOutcomeUnknown(failure)) throw failure;
      const found = await findStored().catch(ignoreFailedCheck);
      if (found) return found;
      unconfirmed.set(draft, findStored);
      throw failure;
    } finally {
      requests.splice(requests.indexOf(request), 1);
    }
  };
}
