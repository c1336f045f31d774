import { cloneElement, type ReactElement, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/** Times in milliseconds. */
export type ToastOptions = {
  delayBeforeShowing?: number;
  moveInDuration?: number;
  autoClose?: boolean;
  delayBeforeClose?: number;
  moveOutDuration?: number;
};

/** The props that the host injects into a toast. */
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
const { subscribe, notify } = createListeners();

resetBeforeTest(() => {
  shown = [];
});

function show(toasts: readonly Shown[]) {
  shown = toasts;
  notify();
}

const remove = (id: string) => show(shown.filter((entry) => entry.id !== id));

export const toastHost = {
  /** Shows a toast above all screens and returns its id. It replaces a visible toast with the same id. */
  add(
    toast: ReactElement<HostedToastProps>,
    { id = `toast-${++count}`, toastOptions }: { id?: string; toastOptions?: ToastOptions } = {},
  ) {
    const hosted = cloneElement(toast, { id, toastOptions, onSwipe: remove, removeToast: remove });
    show([...shown.filter((entry) => entry.id !== id), { id, toast: hosted }]);
    return id;
  },
  remove,
  clear: () => show([]),
};

/** Renders the toasts; mounted once at the root. Screen readers announce them without interrupting. */
export function ToastHost() {
  const toasts = useSyncExternalStore(subscribe, () => shown);
  return (
    <View pointerEvents="box-none" accessibilityLiveRegion="polite" collapsable={false} style={StyleSheet.absoluteFill}>
      {toasts.map(({ id, toast }) => cloneElement(toast, { key: id }))}
    </View>
  );
}
