import { withTransferTimeLimit } from './uploadRequest';

/** Fetches the file first, because browsers ignore `download` on a link to another origin and would navigate to it. */
export async function downloadFile(url: string, fileName: string) {
  const content = await withTransferTimeLimit(async (signal) => {
    const response = await fetch(url, { signal, credentials: 'omit' });
    if (!response.ok) throw new Error(`The download failed with status ${response.status}`);
    return response.blob();
  });
  // A blob URL has the app's origin, so its content must never be rendered as a page.
  const href = URL.createObjectURL(new Blob([content], { type: 'application/octet-stream' }));
  Object.assign(document.createElement('a'), { href, download: fileName }).click();
  // Some browsers read the URL only after the click's task has ended.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}
