import type { ComponentType } from 'react';
import { useStableCallback } from '@/common/helpers';
import { toastHost } from '@/common/toast';
import { asWrapperOf } from '@/core/shared';
import { DailyTargetToast } from './DailyTargetToast';
import { useLastShownDate } from './useLastShownDate';

/** Returns a function that congratulates the user on reaching the daily target, once a day. */
export function useDailyTargetToast(key: string) {
  const { hasRunToday, signalEventHappened } = useLastShownDate(key);
  return useStableCallback(() => {
    if (hasRunToday) return;
    void signalEventHappened();
    toastHost.add(<DailyTargetToast />, { toastOptions: { autoClose: true } });
  });
}

const useToastProps = (key: string) => ({ addToast: toastHost.add, ...useLastShownDate(key) });

/** Gives a screen the toasts, and a record of whether its own has been shown today. */
export const toastContainer =
  (key: string) =>
  <Props extends Partial<ReturnType<typeof useToastProps>>>(Component: ComponentType<Props>) =>
    asWrapperOf(Component, 'ToastContainer', (props: Props) => <Component {...useToastProps(key)} {...props} />);
