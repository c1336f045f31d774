import type { ComponentType } from 'react';
import { toastHost } from '@/common/toast';
import { asWrapperOf } from '@/core/hocs';
import { useLastShownDate } from './useLastShownDate';

const useToastProps = (key: string) => ({ addToast: toastHost.add, ...useLastShownDate(key) });

/** Gives a screen the toasts, and a record of whether its own has been shown today. */
export const toastContainer =
  (key: string) =>
  <Props extends Partial<ReturnType<typeof useToastProps>>>(Component: ComponentType<Props>) =>
    asWrapperOf(Component, 'ToastContainer', (props: Props) => <Component {...useToastProps(key)} {...props} />);
