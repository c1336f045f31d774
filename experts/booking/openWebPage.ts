import { isWebUrl } from '@/core/rest/hosts';
import { openLink } from '@/platform/device/links';

/**
 * Opens a page that the expert service names. A phone would hand other schemes to its apps. The platform's own error
 * holds the whole URL, whose query may let anybody join the call, so it must not reach a report.
 */
export async function openWebPage(url: string, open = openLink) {
  if (!isWebUrl(url)) throw new Error('The URL is not that of a web page');
  try {
    await open(url);
  } catch {
    throw new Error(`Unable to open a page of ${new URL(url).host}`);
  }
}
