import { APIConfig } from '@/core/config';

export const isImageFromApi = (address: string | null | undefined): boolean =>
  address?.startsWith(APIConfig.imageAssetBaseURL) ?? false;

/** A picture just chosen on the device stays while the server has none yet. */
export const mergeCircleImage = (stored: string | null | undefined, incoming: string | null): string | null =>
  incoming === null && stored && !isImageFromApi(stored) ? stored : incoming;
