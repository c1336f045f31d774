import { cloneElement, type ReactElement, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/** Times in milliseconds. */
export type ToastOptions = {
  delayBeforeShowing?: number;
  moveInDuration?: number;
  autoClose?: boolean;
  delayBeforeClose?: number;
  moveOutDuration?: number;
};

/** What a toast gets from its host. */
export type HostedToastProps = {
  id?: string;
  toastOptions?: ToastOptions;
  onSwipe?: (id: string) => void;
  removeToast?: (id: string) => void;
};

type Shown = {
  id: string;
  toast: ReactElement<HostedToastProps>;
};

let shown: readonly Shown[] = [];
let count = 0;
const listeners = new Set<() => void>();

resetBeforeTest(() => {
  shown = [];
});

function show(toasts: readonly Shown[]) {
  shown = toasts;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const remove = (id: string) => show(shown.filter((entry) => entry.id !== id));

export const toastHost = {
  /** Shows a toast above all screens and gives its id. One with an id that is shown already takes the other's place. */
  add(
    toast: ReactElement<HostedToastProps>,
    { id = `toast-${++count}`, toastOptions }: { id?: string; toastOptions?: ToastOptions } = {},
  ) {
    const hosted = cloneElement(toast, { id, toastOptions, onSwipe: remove, removeToast: remove });
    show([...shown.filter((entry) => entry.id !== id), { id, toast: hosted }]);
    return id;
  },
  remove,
};

/** Draws the toasts; the root has one. Screen readers tell each when they are done with what they say. */
export function ToastHost() {
  const toasts = useSyncExternalStore(subscribe, () => shown);
  return (
    <View pointerEvents="box-none" accessibilityLiveRegion="polite" style={StyleSheet.absoluteFill}>
      {toasts.map(({ id, toast }) => cloneElement(toast, { key: id }))}
    </View>
  );
}
