export { type HostedToastProps, type ToastOptions, toastHost } from '@/platform/toastHost';
export { SWIPE_THRESHOLD } from './motion';
export { Toast, type ToastHandle, type ToastProps } from './Toast';
