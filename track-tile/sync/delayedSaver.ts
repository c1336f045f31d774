import { isInBackground, onBackground } from '@/platform/device/appState';

export type SaveState<Change> =
  | { kind: 'unchanged' | 'saved' }
  /** `change` combines everything that is pending or in flight. */
  | { kind: 'saving'; change: Change }
  | { kind: 'failed'; change: Change; error: unknown };

const pause = 800;

/**
 * Debounces a burst of changes into one save. It saves immediately when the app goes to the background, from which it
 * may never return. Saves never overlap: one that is due during another starts after it.
 *
 * `combine` merges two changes. It returns `later` itself if that replaces the earlier one.
 */
export function createDelayedSaver<Change>(
  save: (change: Change) => Promise<void>,
  onState: (state: SaveState<Change>) => void,
  combine = (_earlier: Change, later: Change) => later,
) {
  let running: { change: Change } | undefined;
  let waiting: { change: Change } | undefined;
  /** Defined while the debounce timer is running. */
  let endPause: (() => void) | undefined;

  function startPause() {
    const timer = setTimeout(flush, pause);
    const unsubscribe = onBackground(flush);
    endPause = () => {
      clearTimeout(timer);
      unsubscribe();
      endPause = undefined;
    };
  }

  function finish(change: Change, state: SaveState<Change>) {
    running = undefined;
    if (!waiting) return onState(state);
    const isReplaced = combine(change, waiting.change) === waiting.change;
    if (state.kind === 'failed' && !isReplaced) onState(state);
    onState({ kind: 'saving', change: waiting.change });
    if (!endPause) flush();
  }

  /** Saves without waiting for the debounce timer. */
  function flush() {
    endPause?.();
    if (running || !waiting) return;
    const { change } = waiting;
    [running, waiting] = [waiting, undefined];
    save(change).then(
      () => finish(change, { kind: 'saved' }),
      (error) => finish(change, { kind: 'failed', change, error }),
    );
  }

  function submit(change: Change) {
    waiting = { change: waiting ? combine(waiting.change, change) : change };
    onState({ kind: 'saving', change: running ? combine(running.change, waiting.change) : waiting.change });
    endPause?.();
    if (isInBackground()) flush();
    else startPause();
  }

  return { submit, flush };
}
