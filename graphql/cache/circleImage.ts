import { APIConfig } from '@/core/config';

export const isImageFromApi = (address: string | null | undefined): boolean =>
  address?.startsWith(APIConfig.imageAssetBaseURL) ?? false;

/** Keeps an image that was just picked on the device while the server still returns none. */
export const mergeCircleImage = (stored: string | null | undefined, incoming: string | null): string | null =>
  incoming === null && stored && !isImageFromApi(stored) ? stored : incoming;
