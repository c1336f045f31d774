import { useEffect, useRef, useState } from 'react';
import { createDelayedSaver, type SaveState } from './delayedSaver';

/**
 * Saves the changes of one thing; another thing gets a component of its own. What still waits when the component goes
 * is saved at once.
 */
export function useDelayedSaver<Change>(save: (change: Change) => Promise<void>, onError?: (error: unknown) => void) {
  const [state, setState] = useState<SaveState<Change>>({ kind: 'unchanged' });
  const latest = useRef({ save, onError });
  const mounted = useRef(true);
  const [saver] = useState(() =>
    createDelayedSaver<Change>(
      (change) => latest.current.save(change),
      (told) => {
        if (mounted.current) setState(told);
        if (told.kind === 'failed') latest.current.onError?.(told.error);
      },
    ),
  );

  useEffect(() => {
    latest.current = { save, onError };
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
