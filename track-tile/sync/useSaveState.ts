import { useEffect, useSyncExternalStore } from 'react';
import { type DayOfTracker, dayEditorOf } from './dayEditor';

/** How saving the day's amount is going. A change that still waits is sent when the component leaves that day. */
export function useSaveState(dayOfTracker: DayOfTracker) {
  const editor = dayEditorOf(dayOfTracker);
  useEffect(() => editor.flush, [editor]);
  return useSyncExternalStore(editor.subscribe, editor.getState);
}
