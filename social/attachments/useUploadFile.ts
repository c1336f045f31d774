/*
 * Works out the file type, runs `uploadAs`, and surrounds it with two side effects, the progress
 * toast and the paused network log, which end whether the upload succeeds or fails. A file without
 * a usable type is refused before either begins. Errors pass through unchanged to the caller.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { Feature, hasFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { PerformanceMonitoring } from '@/core/monitoring';
import { uploadFileType } from './fileTypes';
import { type Upload, uploadAs } from './uploadFile';
import { useFadeToast } from './useFadeToast';

/** Uploads a picked file, and shows the progress and the success as toasts. The caller shows a failure. */
export function useUploadFile() {
  const client = useApolloClient();
  const progress = useUploadingToast();
  const success = useUploadSuccessToast();

  // Both toasts are kept in state by `useFadeToast`, so this function changes only when the client
  // does.
  return useCallback(
    async (upload: Upload) => {
      const { attachmentSource, mimeType } = upload;
      const fileType = uploadFileType(attachmentSource, mimeType, hasFeatures(Feature.documentAttachment));
      if (!fileType) throw new Error('Invalid attachmentSource provided');

      progress.createToast();
      // The network log would hold the whole file.
      PerformanceMonitoring.setNetworkLoggerEnabled(false);
      try {
        const result = await uploadAs(client, fileType, upload);
        // A document without a configured storage resolves with an empty id. Nothing was uploaded
        // then, so no success is announced.
        if (result.uploadUrlId) success.createToast();
        return result;
      } finally {
        progress.removeToast();
        PerformanceMonitoring.setNetworkLoggerEnabled(true);
      }
    },
    [client, progress, success],
  );
}

const useUploadingToast = () =>
  useFadeToast('progress', () =>
    t('uploading-post', { defaultValue: 'Your post will appear when it is finished uploading ' }),
  );

const useUploadSuccessToast = () =>
  useFadeToast('success', () => t('post-upload-successful', { defaultValue: 'Upload successful!' }));
