import { Share } from 'react-native';

export type Shared = { title?: string; message?: string; url?: string };

/** "copied" means that sharing is unavailable and the text was copied to the clipboard instead. */
export type ShareResult = 'shared' | 'dismissed' | 'copied';

export async function share({ title, message, url }: Shared): Promise<ShareResult> {
  // Android ignores the `url` option, so append the URL to the message.
  const text = [message, url].filter(Boolean).join('\n');
  const { action } = await Share.share({ title, message: text });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}
