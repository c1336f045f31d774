import { isWebAddress } from '@/core/rest/hosts';
import { openAddress } from '@/platform/device/links';

/**
 * Opens a page that the expert service names. A phone would hand other schemes to its apps. The platform's own error
 * holds the whole URL, whose query may let anybody join the call, so it must not reach a report.
 */
export async function openWebPage(address: string, open = openAddress) {
  if (!isWebAddress(address)) throw new Error('The address is not that of a web page');
  try {
    await open(address);
  } catch {
    throw new Error(`Unable to open a page of ${new URL(address).host}`);
  }
}
