import { openAuthSession } from '@/platform/device/links';
import { createOAuthClient } from './oauthRequests';

/** The real client. Tests sign in through `setAuthSession` of `links.fake`. */
export const oauthClient = createOAuthClient(async (address, returnAddress) =>
  openAuthSession(await address, returnAddress),
);
