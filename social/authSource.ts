import { restApiClient } from '@/core/rest';
import type { PictureSource } from '@/platform/media/picture';

/** An image source for a URL, with the auth headers if the URL is on our own API. */
export const authSource = (address?: string | null): PictureSource | undefined =>
  address ? { uri: address, headers: restApiClient.getComponentHeaders(address) } : undefined;
