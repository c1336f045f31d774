import type { ComponentType } from 'react';
import { toastHost } from '@/common/toast';
import { asWrapperOf } from '@/core/hocs';
import { useLastShownDate } from './useLastShownDate';

const useToastProps = (key: string) => ({ addToast: toastHost.add, ...useLastShownDate(key) });

/** Injects a function that shows a toast, and a record of whether the toast with this key was already shown today. */
export const toastContainer =
  (key: string) =>
  <Props extends Partial<ReturnType<typeof useToastProps>>>(Component: ComponentType<Props>) =>
    asWrapperOf(Component, 'ToastContainer', (props: Props) => <Component {...useToastProps(key)} {...props} />);
