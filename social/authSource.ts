import { restApiClient } from '@/core/rest';
import type { PictureSource } from '@/platform/media/picture';

/** A picture by its address. Our own server gets to know who asks for it. */
export const authSource = (address?: string | null): PictureSource | undefined =>
  address ? { uri: address, headers: restApiClient.getComponentHeaders(address) } : undefined;
