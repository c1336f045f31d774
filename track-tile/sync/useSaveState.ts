import { useEffect, useSyncExternalStore } from 'react';
import { type DayOfTracker, dayEditorOf } from './dayEditor';

/** The save state of the day's amount. A pending change is flushed on unmount or when the day changes. */
export function useSaveState(dayOfTracker: DayOfTracker) {
  const editor = dayEditorOf(dayOfTracker);
  useEffect(() => editor.flush, [editor]);
  return useSyncExternalStore(editor.subscribe, editor.getState);
}
