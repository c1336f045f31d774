import { useRef } from 'react';
import { useStableCallback } from '@/common/helpers';

/**
 * Adds entries, and also deletes one that is still being saved: then the user has just tapped the wrong tile.
 * `addEntry` resolves with the saved entry, or with nothing if it could not be saved.
 */
export function useEntries<Entry extends { id: string }, Input extends unknown[]>(
  addEntry: (...input: Input) => Promise<Entry | null | undefined>,
  deleteEntry: (entry: Entry) => Promise<void>,
  hasSameContent: (one: Entry, other: Entry) => boolean,
) {
  const requests = useRef(new Set<Promise<Entry | null | undefined>>());
  const deleting = useRef(new Set<string>());

  const add = useStableCallback(async (...input: Input) => {
    const request = addEntry(...input);
    requests.current.add(request);
    await request;
    requests.current.delete(request);
  });

  async function removeOnce(entry: Entry) {
    if (deleting.current.has(entry.id)) return;
    deleting.current.add(entry.id);
    await deleteEntry(entry);
    deleting.current.delete(entry.id);
  }
  const remove = useStableCallback(async (entry: Entry) => {
    if (!entry.id.includes('optimistic')) return removeOnce(entry);
    // Its row stays until the server has answered, and the user can press it again.
    if (deleting.current.has(entry.id)) return;
    deleting.current.add(entry.id);
    const created = await Promise.all(requests.current);
    // Entries of an earlier day can be equal, and the user can delete several of them.
    const saved = created.find((other) => other && !deleting.current.has(other.id) && hasSameContent(other, entry));
    if (saved) await removeOnce(saved);
  });
  return { add, remove };
}
