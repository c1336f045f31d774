import { isLastMoment, onLastMoment } from './lastMoment';

export type SaveState<Change> =
  | { kind: 'unchanged' | 'saved' }
  /** `change` combines everything that is pending or in flight. */
  | { kind: 'saving'; change: Change }
  | { kind: 'failed'; change: Change; error: unknown };

const pause = 800;

type Options<Change> = {
  /** Merges two changes. It returns `later` itself if that replaces the earlier one. */
  combine?: (earlier: Change, later: Change) => Change;
  /** Saves a change without waiting for those that are being sent; returns nothing when that isn't safe. */
  saveAlongside?: (change: Change, running: Change) => Promise<unknown> | undefined;
};

/**
 * Debounces a burst of changes into one save. It saves immediately when the app goes to the background or the user logs
 * out. A save that is due during another starts after it; in these last moments it tries `saveAlongside`.
 */
export function createDelayedSaver<Change>(
  save: (change: Change) => Promise<unknown>,
  onState: (state: SaveState<Change>) => void,
  { combine = (_earlier, later) => later, saveAlongside }: Options<Change> = {},
) {
  type Entry = { change: Change; end?: Promise<void> };
  let running: Entry[] = [];
  let waiting: Entry | undefined;
  /** Defined while anything is unsaved. */
  let unsubscribe: (() => void) | undefined;
  /** Defined while the debounce timer is running. */
  let timer: ReturnType<typeof setTimeout> | undefined;

  const combined = (entries: Entry[]) => entries.map(({ change }) => change).reduce(combine);
  const unsaved = () => combined(waiting ? [...running, waiting] : running);

  function finish(entry: Entry, state: SaveState<Change>) {
    running = running.filter((other) => other !== entry);
    if (!waiting && running.length === 0) {
      unsubscribe?.();
      unsubscribe = undefined;
      return onState(state);
    }
    const change = unsaved();
    const isReplaced = combine(entry.change, change) === change;
    if (state.kind === 'failed' && !isReplaced) onState(state);
    onState({ kind: 'saving', change });
    if (timer === undefined) flush();
  }

  function start(change: Change) {
    if (running.length === 0) return save(change);
    return isLastMoment() ? saveAlongside?.(change, combined(running)) : undefined;
  }

  /** Saves without waiting for the debounce timer. */
  function flush() {
    clearTimeout(timer);
    timer = undefined;
    const entry = waiting;
    const saving = entry && start(entry.change);
    if (!saving) return;
    waiting = undefined;
    running.push(entry);
    entry.end = saving.then(
      () => finish(entry, { kind: 'saved' }),
      (error) => finish(entry, { kind: 'failed', change: entry.change, error }),
    );
  }

  async function saveAll() {
    flush();
    while (running.length > 0) await Promise.all(running.map(({ end }) => end));
  }

  function submit(change: Change) {
    if (waiting) waiting.change = combine(waiting.change, change);
    else waiting = { change };
    unsubscribe ??= onLastMoment(saveAll);
    onState({ kind: 'saving', change: unsaved() });
    clearTimeout(timer);
    if (isLastMoment()) flush();
    else timer = setTimeout(flush, pause);
  }

  return { submit, flush };
}
