import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { onBackButton } from '@/platform/device/backButton';

type Release = () => void;

/** While at least one lock is held, `isLocked` is true. */
function useLockingResource() {
  const next = useRef(0);
  const [locks, setLocks] = useState<readonly number[]>([]);
  const addLock = useCallback((): Release => {
    const lock = next.current++;
    setLocks((held) => [...held, lock]);
    return () => setLocks((held) => held.filter((each) => each !== lock));
  }, []);
  return useMemo(() => ({ isLocked: locks.length > 0, addLock }), [locks, addLock]);
}

/** A stack of callbacks, of which only the newest is called. */
function useStackingCallbacks() {
  const frames = useRef<(() => void)[]>([]);
  return useMemo(
    () => ({
      addFrame(callback: () => void): Release {
        frames.current = [...frames.current, callback];
        return () => {
          frames.current = frames.current.filter((each) => each !== callback);
        };
      },
      /** Returns the newest callback and leaves it on the stack. */
      pop: () => frames.current.at(-1),
    }),
    [],
  );
}

const nothing = () => {};

/** For what a host's screen shows without a dialog, such as the details of a discount. */
const defaultDialogContext: {
  isOpen: boolean;
  closeDialog: () => void;
  dialogCloseLock: ReturnType<typeof useLockingResource>;
  addTitle: (title: ReactNode) => Release;
  viewStack: ReturnType<typeof useStackingCallbacks>;
} = {
  isOpen: true,
  closeDialog: nothing,
  dialogCloseLock: { isLocked: false, addLock: () => nothing },
  addTitle: () => nothing,
  viewStack: {
    addFrame: (goBack) =>
      onBackButton(() => {
        goBack();
        return true;
      }),
    pop: () => undefined,
  },
};

const DialogControls = createContext(defaultDialogContext);
/** A context of its own, so that a new title re-renders only the header. */
const DialogTitle = createContext<ReactNode>(undefined);

type ProviderProps = { isOpen: boolean; onClose: () => void; children: ReactNode };

export function DialogProvider({ isOpen, onClose, children }: ProviderProps) {
  const [title, setTitle] = useState<ReactNode>();
  const dialogCloseLock = useLockingResource();
  const viewStack = useStackingCallbacks();
  const closeDialog = useStableCallback(onClose);
  const controls = useMemo(
    () => ({
      isOpen,
      closeDialog,
      dialogCloseLock,
      viewStack,
      addTitle(added: ReactNode) {
        setTitle(added);
        return () => setTitle(undefined);
      },
    }),
    [isOpen, closeDialog, dialogCloseLock, viewStack],
  );
  return (
    <DialogControls value={controls}>
      <DialogTitle value={title}>{children}</DialogTitle>
    </DialogControls>
  );
}

export const useDialogTitleContext = () => useContext(DialogTitle);

/**
 * `lock` keeps the user from closing the dialog as long as the caller is mounted. `goBack` is what the back button does
 * instead of closing the dialog.
 */
export function useDialogControls(lock = false, goBack?: () => void) {
  const { isOpen, closeDialog: close, dialogCloseLock, addTitle, viewStack } = useContext(DialogControls);
  const { addLock, isLocked } = dialogCloseLock;
  const { addFrame } = viewStack;
  useEffect(() => (lock ? addLock() : undefined), [lock, addLock]);
  useEffect(() => (goBack ? addFrame(goBack) : undefined), [goBack, addFrame]);

  function closeDialog() {
    if (!isLocked) close();
  }
  return {
    /** False while a closed dialog still keeps its content. */
    isOpen,
    closeDialog,
    showClose: !isLocked,
    onBack: () => (viewStack.pop() ?? closeDialog)(),
    addTitle,
  };
}

/** Shows a title in the dialog's header while the caller is mounted. */
export function useDialogTitle(title: ReactNode) {
  const { addTitle } = useContext(DialogControls);
  useEffect(() => addTitle(title), [title, addTitle]);
}
