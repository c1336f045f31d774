import { openAuthSession } from '@/platform/device/links';
import { createOAuthClient } from './oauthRequests';

/** The phone's client, with real requests. `setAuthSession` of `links.fake` plays the user on the sign-in page. */
export const oauthClient = createOAuthClient(async (address, returnAddress) =>
  openAuthSession(await address, returnAddress),
);
