import { useEffect, useRef, useState } from 'react';
import { createDelayedSaver, type SaveState } from './delayedSaver';

/**
 * Saves the changes of one thing; another thing gets a component of its own. What still waits when the component goes
 * is saved at once. A failure that the state can't tell any more goes to `onLateFailure`.
 */
export function useDelayedSaver<Change>(
  save: (change: Change) => Promise<void>,
  onLateFailure?: (error: unknown) => void,
) {
  const [state, setState] = useState<SaveState<Change>>({ kind: 'unchanged' });
  const latest = useRef({ save, onLateFailure });
  const mounted = useRef(true);
  const [saver] = useState(() =>
    createDelayedSaver<Change>(
      (change) => latest.current.save(change),
      (told) => {
        if (mounted.current) setState(told);
        else if (told.kind === 'failed') latest.current.onLateFailure?.(told.error);
      },
    ),
  );

  useEffect(() => {
    latest.current = { save, onLateFailure };
  });
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
      void saver.flush();
    };
  }, [saver]);

  return { state, submit: saver.submit };
}
