import { type AuthSessionResult, openAuthSession } from '@/platform/device/links';

/** Shows the page until it redirects to the return URL or the user closes it. */
export const openSignInPage = async (url: Promise<string>, returnUrl: string): Promise<AuthSessionResult> =>
  openAuthSession(await url, returnUrl);
