import type { AuthSessionResult } from '@/platform/device/links';

/** Uses a window of its own. The return page must be on the app's origin, where its URL can be read. */
export async function openSignInPage(url: Promise<string>, returnUrl: string): Promise<AuthSessionResult> {
  // Open it before anything else: browsers allow that only right after the user's tap.
  const opened = window.open('', '_blank', 'popup,width=480,height=640');
  if (!opened) throw new Error('The browser has blocked the sign-in window');
  try {
    // The sign-in page must not be able to navigate the app.
    opened.opener = null;
    opened.location.replace(await url);
    return await returned(opened, returnUrl);
  } finally {
    opened.close();
  }
}

const returned = (opened: Window, returnUrl: string) =>
  new Promise<AuthSessionResult>((resolve) => {
    const timer = setInterval(() => {
      const url = opened.closed ? undefined : urlOf(opened);
      if (!opened.closed && (!url || pageOf(url) !== pageOf(returnUrl))) return;
      clearInterval(timer);
      resolve(url ? { type: 'success', url } : { type: 'cancel' });
    }, 200);
  });

/** While the window shows a page of another origin, the browser refuses to say which. */
function urlOf({ location }: Window) {
  try {
    return location.href;
  } catch {
    return undefined;
  }
}

const pageOf = (url: string) => url.replace(/[?#].*/, '');
