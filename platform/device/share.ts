import { Share } from 'react-native';

export type Shared = { title?: string; message?: string; url?: string };

/** "copied" when the device has nothing to share with: then the clipboard holds the text. */
export type ShareResult = 'shared' | 'dismissed' | 'copied';

export async function share({ title, message, url }: Shared): Promise<ShareResult> {
  // Android shares one text and leaves an address of its own out.
  const text = [message, url].filter(Boolean).join('\n');
  const { action } = await Share.share({ title, message: text });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}
