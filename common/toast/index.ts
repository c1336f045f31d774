export { type HostedToastProps, toastHost } from '@/platform/views/toastHost';
export { showSnackbar } from './Snackbar';
export { Toast, type ToastHandle, type ToastProps } from './Toast';
export { SWIPE_THRESHOLD } from './toastAnimation';
