/*
 * Binds three messages to `useFadeToast`: progress stays until it is removed, while success and
 * error close by themselves. Each text is translated when its toast is shown.
 */
import { t } from '@/core/i18n';
import { useFadeToast } from './useFadeToast';

export const useUploadingToast = () =>
  useFadeToast('progress', () =>
    t('uploading-post', { defaultValue: 'Your post will appear when it is finished uploading ' }),
  );

export const useUploadSuccessToast = () =>
  useFadeToast('success', () => t('post-upload-successful', { defaultValue: 'Upload successful!' }));

export const useFilePickerErrorToast = () =>
  useFadeToast('error', () => t('file-picker-error', { defaultValue: 'Error picking file' }));
