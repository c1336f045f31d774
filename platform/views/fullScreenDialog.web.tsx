import { type SyntheticEvent, useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import type { FullScreenDialogProps } from './fullScreenDialog';

/** Uses `<dialog>`, which renders above everything, traps the focus and restores it on close. */
export function FullScreenDialog({ isShown, onRequestClose, children }: FullScreenDialogProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const latest = useRef({ isShown, onRequestClose });
  useEffect(() => {
    latest.current = { isShown, onRequestClose };
  });

  useEffect(() => {
    const element = dialog.current;
    if (!element || !isShown) return undefined;
    element.showModal();
    return () => element.close();
  }, [isShown]);

  useEffect(() => {
    const element = dialog.current;
    if (!element) return undefined;
    const listening = new AbortController();
    const { signal } = listening;
    const requestClose = (event: Event) => {
      event.preventDefault();
      latest.current.onRequestClose();
    };
    element.addEventListener('cancel', requestClose, { signal });
    // Dispatched for the browser's Back button.
    element.addEventListener('back', requestClose, { signal });
    // The browser closes the dialog on a second Escape even if "cancel" was prevented, so reopen it.
    element.addEventListener('close', () => latest.current.isShown && !element.open && element.showModal(), { signal });
    return () => listening.abort();
  }, []);

  return createPortal(
    // biome-ignore lint/a11y/useKeyWithClickEvents: it handles no click, but keeps clicks from the component that renders the dialog
    <dialog ref={dialog} onClick={stopPropagation} style={styles}>
      {/*
          As on native, resets the list context. Otherwise a list in a dialog that a list row renders would count as
          nested, and wouldn't load further pages.
      */}
      <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
    </dialog>,
    document.body,
  );
}

const stopPropagation = (event: SyntheticEvent) => event.stopPropagation();

const styles = {
  width: 'var(--app-width)',
  maxWidth: 'none',
  height: '100%',
  maxHeight: 'none',
  margin: 'auto',
  padding: 0,
  border: 0,
  background: 'none',
  overflow: 'hidden',
};
