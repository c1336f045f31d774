import type { AuthSource } from '@/common/social-ui';
import { restApiClient } from '@/core/rest';

/** An image source for a URL, with the auth headers if the URL is on our own API. */
export const authSource: AuthSource = (address) =>
  address ? { uri: address, headers: restApiClient.getComponentHeaders(address) } : undefined;
