import { openAuthSession } from '@/platform/device/links';
import { createOAuthClient } from './oauthRequests';

export type { OAuthConfig, TokenResult } from './oauthRequests';

export const oauthClient = createOAuthClient(async (address, returnAddress) =>
  openAuthSession(await address, returnAddress),
);
