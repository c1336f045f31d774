/*
 * Keeps the focus inside the overlay while it is mounted: its siblings become inert, and its first
 * focusable element gets the focus. Unmounting undoes both.
 */
import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

const focusable = 'button:enabled, input:enabled, textarea:enabled, a[href], [tabindex="0"]';

const focus = (element: Element | null) => element instanceof HTMLElement && element.focus({ preventScroll: true });

export function Overlay(props: ViewProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    const overlay: unknown = view.current;
    if (!(overlay instanceof HTMLElement)) return undefined;
    const opener = document.activeElement;
    // Siblings that are already inert are left out, so the cleanup doesn't re-enable them.
    const covered = [...(overlay.parentElement?.children ?? [])].filter(
      (sibling) => sibling !== overlay && !sibling.hasAttribute('inert'),
    );
    for (const sibling of covered) sibling.toggleAttribute('inert', true);
    focus(overlay.querySelector(focusable));
    return () => {
      // This must precede `focus(opener)`, because an element within an inert sibling can't take
      // the focus.
      for (const sibling of covered) sibling.toggleAttribute('inert', false);
      const { activeElement, body } = document;
      if (activeElement === body || overlay.contains(activeElement)) focus(opener);
    };
  }, []);
  return <View ref={view} {...props} />;
}
