import { useRef } from 'react';
import { isOptimistic } from '@/graphql/writes';

/**
 * Lets the user also delete an entry that is still being saved, which happens after a tap on the wrong tile. `addEntry`
 * resolves with the saved entry, or with nothing if it could not be saved.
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
    // Its row can stay until the server has answered, and the user can press it again.
    if (deleting.current.has(entry.id)) return;
    deleting.current.add(entry.id);
    if (!isOptimistic(entry)) {
      await deleteEntry(entry);
      deleting.current.delete(entry.id);
      return;
    }
    const created = await Promise.all(requests.current);
    // Entries of an earlier day can be equal, and the user can delete several of them.
    const saved = created.find((other) => other && !deleting.current.has(other.id) && hasSameContent(other, entry));
    if (saved) await remove(saved);
  }

  return { add, remove };
}
