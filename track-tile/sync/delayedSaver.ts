export type SaveState<Change> =
  | { kind: 'unchanged' | 'saved' }
  /** Soon or already on its way. */
  | { kind: 'saving'; change: Change }
  | { kind: 'failed'; change: Change; error: unknown };

const pause = 800;

/**
 * Saves the last of a burst of changes once no other has come for a while. Saves never overlap: one that is due while
 * another runs begins after it, and so works with what that one has left.
 */
export function createDelayedSaver<Change>(
  save: (change: Change) => Promise<void>,
  tell: (state: SaveState<Change>) => void,
) {
  let next: { change: Change } | undefined;
  let due = false;
  let running = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Saves now what still waits. */
  async function flush() {
    clearTimeout(timer);
    due = true;
    if (running) return;
    running = true;
    while (next && due) {
      const { change } = next;
      next = undefined;
      const state = await save(change).then(
        (): SaveState<Change> => ({ kind: 'saved' }),
        (failure): SaveState<Change> => ({ kind: 'failed', change, error: failure }),
      );
      // A newer change speaks for itself.
      if (!next) tell(state);
    }
    running = false;
  }

  function submit(change: Change) {
    next = { change };
    due = false;
    clearTimeout(timer);
    timer = setTimeout(flush, pause);
    tell({ kind: 'saving', change });
  }

  return { submit, flush };
}
