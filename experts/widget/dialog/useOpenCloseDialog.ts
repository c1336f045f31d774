/*
 * Keeps the state of a dialog that stays mounted while it animates out, and reports each opening
 * and closing to analytics. The state goes from unmounted to visible in `openDialog`, to hidden in
 * `closeDialog`, and back to unmounted by a timer in the effect. The metadata given at opening
 * waits in a ref, so that the closing event carries it too.
 */
import { useEffect, useRef, useState } from 'react';
import { buildEventData, useAnalyticsContext } from '../analytics';

export const DialogState = {
  mountedVisible: 0,
  /** Zooming out. The steps stay mounted until the animation ends. */
  mountedHidden: 1,
  unmounted: 2,
} as const;
export type DialogState = (typeof DialogState)[keyof typeof DialogState];

type Metadata = Record<string, unknown>;

export function useOpenCloseDialog(metadata: Metadata, onOpenChange?: (isOpen: boolean) => void) {
  const { onAnalyticsEvent } = useAnalyticsContext();
  const [dialogState, setDialogState] = useState<DialogState>(DialogState.unmounted);
  const opening = useRef<Metadata>(undefined);

  const track = (eventAction: string) =>
    onAnalyticsEvent(buildEventData({ eventAction, metadata: { ...metadata, ...opening.current } }));

  function openDialog(openedWith?: Metadata) {
    onOpenChange?.(true);
    // Must come before `track`, which reads the ref. Its entries win over those of the hook's own
    // `metadata`.
    opening.current = openedWith;
    setDialogState(DialogState.mountedVisible);
    track('openConnectDialog');
  }

  function closeDialog() {
    onOpenChange?.(false);
    setDialogState(DialogState.mountedHidden);
    track('closeConnectDialog');
  }

  useEffect(() => {
    if (dialogState !== DialogState.mountedHidden) return undefined;
    const timer = setTimeout(() => setDialogState(DialogState.unmounted), 1000);
    // Reopening within the second changes the state, and this cleanup then stops the old timer
    // from unmounting the visible dialog.
    return () => clearTimeout(timer);
  }, [dialogState]);

  return { dialogState, openDialog, closeDialog };
}
