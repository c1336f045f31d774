import { isOutcomeUnknown } from '@/core/errors';
import { type RequestOwner, requestOwner } from '@/core/session';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

type Stored = { id: string };

export type Creation<Entry extends Stored> = {
  /**
   * Everything that the user entered, and where it goes. After a lost response, an equal draft is a retry, unless the
   * list shows the entry by then.
   */
  draft: unknown;
  /**
   * The entries of the list before the request. Undefined if it hasn't loaded: an older entry could then pass for the
   * new one, and a lost entry is worse than a repeated one.
   */
  known: readonly Stored[] | undefined;
  /** Loads that list again. */
  reload: () => Promise<readonly Entry[] | undefined>;
  /** Whether an entry has the content that was sent. */
  isSame: (entry: Entry) => boolean;
  send: () => Promise<Entry>;
  /** Shows an entry whose response was lost, if that takes more than to load the list again. */
  onFound?: (entry: Entry) => void;
};

/** What one user has created. */
type History<Entry> = {
  /** Each stored entry stands for one creation only: two equal messages are two entries. */
  confirmedIds: Set<string>;
  requests: { draft: string; response: Promise<Entry> }[];
  /** Looks for the entry of a draft whose response was lost. */
  unconfirmed: Map<string, () => Promise<Entry | undefined>>;
};

/**
 * Returns a function that creates an entry once. After a failure the user can send the same draft again, but the server
 * may have stored it and only the response was lost. So this looks for the entry before it rejects, and again before a
 * retry.
 */
export function entryCreator<Entry extends Stored>() {
  let histories = new WeakMap<RequestOwner, History<Entry>>();
  resetBeforeTest(() => {
    histories = new WeakMap();
  });

  function historyOf(owner: RequestOwner) {
    const empty: History<Entry> = { confirmedIds: new Set(), requests: [], unconfirmed: new Map() };
    const history = histories.get(owner) ?? empty;
    histories.set(owner, history);
    return history;
  }

  return async ({ draft: content, known, reload, isSame, send, onFound }: Creation<Entry>) => {
    const { confirmedIds, requests, unconfirmed } = historyOf(requestOwner());
    const draft = JSON.stringify(content);
    const knownIds = new Set(known?.map(({ id }) => id));

    async function findStored() {
      if (!known) return undefined;
      // The entry of an equal draft can be stored before its response tells which one it is.
      await Promise.allSettled(requests.filter((other) => other.draft === draft).map(({ response }) => response));
      const entries = await reload();
      const found = entries?.find((entry) => !knownIds.has(entry.id) && !confirmedIds.has(entry.id) && isSame(entry));
      if (!found) return undefined;
      confirmedIds.add(found.id);
      onFound?.(found);
      return found;
    }

    const stored = await unconfirmed.get(draft)?.();
    unconfirmed.delete(draft);
    if (stored && !knownIds.has(stored.id)) return stored;

    const request = { draft, response: send() };
    requests.push(request);
    try {
      const entry = await request.response;
      confirmedIds.add(entry.id);
      return entry;
    } catch (failure) {
      if (!isOutcomeUnknown(failure)) throw failure;
      // If the check fails too, the first failure is the one to show.
      const found = await findStored().catch(() => undefined);
      if (found) return found;
      unconfirmed.set(draft, findStored);
      throw failure;
    } finally {
      requests.splice(requests.indexOf(request), 1);
    }
  };
}
