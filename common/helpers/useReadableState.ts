import { useCallback, useRef, useState } from 'react';

/**
 * State that an event handler can read before React has rendered it. A busy phone hands over the last choice and the tap
 * on "Save" in one go. `Touchable` delays both until React has rendered what was typed before, but React renders the
 * choice only after both.
 */
export function useReadableState<State>(initial: State) {
  const [state, setState] = useState(initial);
  const newest = useRef(state);
  const change = useCallback((next: (current: State) => State) => {
    newest.current = next(newest.current);
    setState(newest.current);
  }, []);
  const read = useCallback(() => newest.current, []);
  return [state, change, read] as const;
}
