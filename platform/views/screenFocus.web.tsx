import { type ReactNode, useEffect, useRef } from 'react';
import { focusText } from './focusText';
import type { ScreenFocusProps } from './screenFocus';

export function ScreenFocus({ isFocused }: ScreenFocusProps): ReactNode {
  const start = useRef<HTMLDivElement>(null);
  const lastFocused = useRef<Element>(null);

  useEffect(() => {
    if (!isFocused) return;
    const focused = new AbortController();
    const { signal } = focused;
    let frame = 0;

    function takeFocus() {
      const dialog = document.querySelector('dialog[open]');
      if (dialog) return dialog.addEventListener('close', takeFocus, { signal });
      // Don't take the focus from an `autoFocus` field or from the tab that was just selected.
      if (isInFront(document.activeElement)) return;
      // The stack renders the header beside the view that holds the screen.
      // Its title may still be empty, as a tracker's is until that has loaded.
      const title = start.current?.parentElement?.parentElement?.querySelector('h1, h2');
      if ([lastFocused.current, title, start.current].some(focus)) return;
      // A covered screen isn't displayed before the first frame in which the one above it slides away.
      frame = requestAnimationFrame(takeFocus);
    }

    // Track the focus continuously: by the time this screen is covered, the next one may already have it.
    function remember() {
      const { activeElement } = document;
      if (isInFront(start.current) && isInFront(activeElement) && !activeElement?.closest('dialog'))
        lastFocused.current = activeElement;
    }

    document.addEventListener('focusin', remember, { signal });
    takeFocus();
    remember();
    return () => {
      focused.abort();
      cancelAnimationFrame(frame);
    };
  }, [isFocused]);

  return <div ref={start} />;
}

const isInFront = (element: Element | null) =>
  element !== null && element !== document.body && !element.closest('[aria-hidden=true]');

function focus(element: Element | null | undefined) {
  return element instanceof HTMLElement && isInFront(element) && focusText(element);
}
