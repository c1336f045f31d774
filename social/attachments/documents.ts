/*
 * Lets the user choose between previewing and downloading a document, saves the file, and supplies
 * the toasts that go with it. These parts don't call each other: the caller hands its own
 * `preview` and `download` to `showDocumentOptions` and decides when the toasts appear.
 */
import { type Attachment, type AttachmentV2, isAttachment } from '@/common/social-ui';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { parseUrl } from '@/core/rest/urls';
import { downloadFile } from '@/platform/media/download';
import { nativeDialogs } from '@/platform/views/dialogs';
import { useFadeToast } from './useFadeToast';

export async function showDocumentOptions(
  attachment: Attachment | AttachmentV2,
  preview: (url: string, fileName: string) => void,
  download: (fileName: string, originalUrl: string) => unknown,
) {
  // The older kind of attachment gets no picker. The check also narrows the type, so the code
  // below can read the fields of `AttachmentV2`.
  if (isAttachment(attachment)) return;
  const fileName = attachment.fileName ?? '';
  const { selectedItem } = await nativeDialogs.showPicker(undefined, undefined, {
    items: [
      {
        label: t('show-document-preview', { defaultValue: 'Preview (read only)' }),
        action: () => preview(attachment.url ?? '', fileName),
      },
      {
        label: t('download-attachment-button', { defaultValue: 'Download' }),
        // The download takes `originalUrl`, whereas the preview opens `url`. A missing address
        // becomes an empty string, which `downloadDocument` reports instead of saving.
        action: () => download(fileName, attachment.originalUrl ?? ''),
      },
    ],
  });
  // Nothing runs without a selected item. Awaiting the action passes a rejected download on to the
  // caller.
  await selectedItem?.action();
}

/** Never rejects: a failure is only reported. Both values come from another user's post, so neither is trusted. */
export async function downloadDocument({ url, filename }: { url: string; filename: string }) {
  try {
    const protocol = parseUrl(url)?.protocol;
    // A URL that can't be parsed has no protocol and is refused here too. Throwing inside the
    // `try` reports a refusal in the same way as a failed download.
    if (protocol !== 'https:' && protocol !== 'http:') throw new Error('The document has no web URL');
    // The first step cuts everything up to the last slash or backslash, and its `s` flag lets the
    // match run across line breaks. The second replaces a name that is empty or all dots.
    // `a/b/Route.pdf` becomes `Route.pdf`, while `files/..` becomes `..` and then `document`.
    await downloadFile(url, filename.replace(/^.*[/\\]/s, '').replace(/^\.*$/, 'document'));
  } catch (failure) {
    errorClient.notify(failure);
  }
}

/**
 * Gives the functions of the two toasts distinct names, so that a component can take all four from
 * one object.
 */
export function useDocumentDownloadToasts() {
  const downloading = useFadeToast('progress', () =>
    t('downloading-document', { defaultValue: 'Downloading document' }),
  );
  const downloaded = useFadeToast('success', () => t('downloaded-document', { defaultValue: 'Download successful!' }));
  return {
    createDownloadingToast: downloading.createToast,
    removeDownloadingToast: downloading.removeToast,
    createDownloadedToast: downloaded.createToast,
    removeDownloadedToast: downloaded.removeToast,
  };
}
