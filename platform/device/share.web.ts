/*
 * Shares through the browser, or copies the text where it can't.
 */
import { copy } from './clipboard';
import type { Shared, ShareResult } from './share';

export async function share({ title, message, url }: Shared): Promise<ShareResult> {
  if (!navigator.share) {
    await copy([message, url].filter(Boolean).join('\n'));
    return 'copied';
  }
  try {
    await navigator.share({ title, text: message, url });
    return 'shared';
  } catch (failure) {
    // Closing the share sheet rejects with this error, but is no failure.
    if (failure instanceof DOMException && failure.name === 'AbortError') return 'dismissed';
    throw failure;
  }
}
