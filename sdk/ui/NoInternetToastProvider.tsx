import { createContext, type ReactNode, useEffect, useReducer, useState } from 'react';
import { t } from '@/core/i18n';
import { onNetworkChange } from '@/platform/device/network';
import { hideToast, showToast, type ToastSettings } from './NoticeToast';

const nothing = {};

/** Has no value yet. */
export const NoInternetToastContext = createContext(nothing);

type Props = {
  children?: ReactNode;
  /** Keep one object across renders: each new one shows the toast again. */
  toastOverrides?: Partial<ToastSettings>;
};

/** Shows a toast for as long as the device is offline. It needs a `ToastHost` at the root. */
export function NoInternetToastProvider({ children, toastOverrides }: Props) {
  /** Null until the device knows. */
  const [isConnected, setIsConnected] = useState<boolean | null>(null);
  const [timesHidden, countHidden] = useReducer((count: number) => count + 1, 0);

  useEffect(() => onNetworkChange((report) => setIsConnected(report.isConnected)), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a toast that the user dismisses while offline comes back
  useEffect(() => {
    if (isConnected) hideToast();
    if (isConnected !== false) return;
    showToast({
      type: 'error',
      title: t('connection-error-title', { defaultValue: 'No internet connection ❌' }),
      body: t('connection-error-body', { defaultValue: 'This app requires an internet connection.' }),
      autoHide: false,
      onHide: countHidden,
      ...toastOverrides,
    });
  }, [isConnected, toastOverrides, timesHidden]);

  useEffect(() => hideToast, []);

  return <NoInternetToastContext value={nothing}>{children}</NoInternetToastContext>;
}
