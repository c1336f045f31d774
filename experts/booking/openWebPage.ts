import { isWebUrl } from '@/core/rest/urls';
import { openLink } from '@/platform/device/links';

/**
 * Opens a URL that the expert service has sent. Only web pages are allowed, because a phone would open any other scheme
 * in another app. The platform's error isn't rethrown: it contains the whole URL, and the query of a call's URL lets
 * anybody join the call.
 */
export async function openWebPage(url: string, open = openLink) {
  if (!isWebUrl(url)) throw new Error('The URL is not that of a web page');
  try {
    await open(url);
  } catch {
    throw new Error(`Unable to open a page of ${new URL(url).host}`);
  }
}
