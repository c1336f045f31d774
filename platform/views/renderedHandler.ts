import { useLayoutEffect, useRef } from 'react';

type Handler<Event> = (event: Event) => void;

/**
 * For an event that acts on what earlier ones have changed, such as the keyboard's "Done" after the last letter. A busy
 * phone hands over both at once, and React renders the letter in a microtask after them. The returned handler waits for
 * that and calls the latest `handler`, if there still is one.
 */
export function useRenderedHandler<Event extends { persist(): void }>(
  handler?: Handler<Event> | null,
): Handler<Event> | undefined {
  const latest = useRef(handler);
  useLayoutEffect(() => {
    latest.current = handler;
    return () => {
      latest.current = undefined;
    };
  });
  return (event) => {
    event.persist();
    queueMicrotask(() => latest.current?.(event));
  };
}
