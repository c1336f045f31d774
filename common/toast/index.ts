export { type HostedToastProps, toastHost } from '@/platform/views/toastHost';
export { SWIPE_THRESHOLD } from './motion';
export { showSnackbar } from './Snackbar';
export { Toast, type ToastHandle, type ToastProps } from './Toast';
