import { useRef } from 'react';
import { isOptimistic } from '@/graphql/writes';

/**
 * Lets the user delete an entry even while it is being saved, for example after a tap on the wrong tile. `addEntry`
 * resolves with the saved entry, or with undefined if it couldn't be saved.
 */
export function useAddAndDelete<Entry extends { id: string }, Input extends unknown[]>(
  addEntry: (...input: Input) => Promise<Entry | null | undefined>,
  deleteEntry: (entry: Entry) => Promise<void>,
  hasSameContent: (one: Entry, other: Entry) => boolean,
) {
  const requests = useRef(new Set<Promise<Entry | null | undefined>>());
  const deleting = useRef(new Set<string>());

  async function add(...input: Input) {
    const request = addEntry(...input);
    requests.current.add(request);
    await request;
    requests.current.delete(request);
  }

  async function remove(entry: Entry): Promise<void> {
    // The row can stay visible until the server has responded, and the user can press its button again.
    if (deleting.current.has(entry.id)) return;
    deleting.current.add(entry.id);
    if (!isOptimistic(entry)) {
      await deleteEntry(entry);
      deleting.current.delete(entry.id);
      return;
    }
    const created = await Promise.all(requests.current);
    // The entry has only an optimistic id, so find the saved one by its content. Several entries of an earlier day can
    // have the same content, so leave out those that are already being deleted.
    const saved = created.find((other) => other && !deleting.current.has(other.id) && hasSameContent(other, entry));
    if (saved) await remove(saved);
  }

  return { add, remove };
}
