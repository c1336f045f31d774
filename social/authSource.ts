import type { AuthSource } from '@/common/social-ui';
import { restApiClient } from '@/core/rest';

/** An image source for a URL, with the auth headers if the URL is on our own API. */
export const authSource: AuthSource = (url) =>
  url ? { uri: url, headers: restApiClient.getComponentHeaders(url) } : undefined;
