/*
 * Moves the focus to the dialog's `h1` after a step has mounted, or to the step's first text if
 * there is none.
 */
import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { focusText } from './focusText';

export function useStepFocus(step: RefObject<View | null>) {
  // The dialog's header shows the step's title one render after the step has mounted.
  const [hasTitle, setHasTitle] = useState(false);
  useEffect(() => setHasTitle(true), []);
  useEffect(() => {
    const element: unknown = step.current;
    // A step that already contains the focus, for example in an `autoFocus` field, keeps it.
    if (!hasTitle || !(element instanceof HTMLElement) || element.contains(document.activeElement)) return;
    const dialog = element.closest('dialog');
    const title =
      dialog?.querySelector('h1') ?? document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode()?.parentElement;
    if (dialog && title) focusText(title);
  }, [step, hasTitle]);
}
