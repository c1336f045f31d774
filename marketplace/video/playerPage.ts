import { escapeHtml } from '@/core/format/escapeHtml';
import type { EmbeddedPlayerProps } from '@/platform/views/embeddedPlayer';

export const playerHtml = (url: string) => `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<iframe src="${escapeHtml(url)}" style="position: absolute; top: 0; right: 0; bottom: 0; left: 0; width: 100%; height: 100%; border: 0; overflow: hidden"></iframe>`;

/** Keeps the web view on the player when the user taps the video site's logo or title. */
export const onShouldStartLoadWithRequest: EmbeddedPlayerProps['onShouldStartLoadWithRequest'] = (view, { url }) => {
  if (url.includes('embed') || url === 'about:blank') return true;
  view?.stopLoading();
  return false;
};
