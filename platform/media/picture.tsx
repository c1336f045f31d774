import { Image as CachedImage } from 'expo-image';
import { Image, type ImageResizeMode, type ImageStyle, type StyleProp } from 'react-native';
import { type Bitmap, isBitmap } from './bitmap';

export type PictureSource = {
  uri?: string;
  headers?: Record<string, string>;
  /** "web" follows the server's caching rules, "reload" always asks the server. */
  cache?: 'web' | 'reload';
};

export type PictureProps = {
  /** An address, or a picture of the app. */
  source: PictureSource | Bitmap;
  resizeMode?: ImageResizeMode;
  /** Draws with the toolkit's own picture view instead of the caching one. */
  plain?: boolean;
  onLoadStart?: () => void;
  onLoad?: () => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  repeat: 'none',
  none: 'none',
} as const;

export function Picture({ source, resizeMode = 'cover', plain, accessibilityLabel, ...props }: PictureProps) {
  const label = { accessibilityLabel, accessible: accessibilityLabel !== undefined };
  if (plain || isBitmap(source))
    return (
      <Image
        {...props}
        {...label}
        resizeMode={resizeMode}
        source={isBitmap(source) ? source : { ...source, cache: source.cache === 'reload' ? 'reload' : 'default' }}
      />
    );
  const { cache, ...address } = source;
  return (
    <CachedImage
      {...props}
      {...label}
      contentFit={fits[resizeMode]}
      source={address}
      cachePolicy={cache === 'reload' ? 'none' : 'disk'}
    />
  );
}

/** The address under which the picture can be drawn by other means, once it is known. */
export const usePictureAddress = (source: PictureSource) => source.uri;
