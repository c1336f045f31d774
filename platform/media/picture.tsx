import { Image as CachedImage } from 'expo-image';
import { Image, type ImageResizeMode, type ImageStyle, type StyleProp } from 'react-native';
import { type Bitmap, isBitmap } from './bitmap';

export type PictureSource = {
  uri?: string;
  headers?: Record<string, string>;
  /** "web" follows the server's cache headers; "reload" bypasses the cache. */
  cache?: 'web' | 'reload';
};

export type PictureProps = {
  /** A remote or a bundled image. */
  source: PictureSource | Bitmap;
  resizeMode?: ImageResizeMode;
  /** Renders React Native's `Image` instead of the caching one. */
  plain?: boolean;
  onLoadStart?: () => void;
  onLoad?: () => void;
  onLoadEnd?: () => void;
  /** `reason` is the platform's own explanation, if it has one. */
  onError?: (reason?: string) => void;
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

export function Picture({ source, resizeMode = 'cover', plain, accessibilityLabel, onError, ...props }: PictureProps) {
  const label = { accessibilityLabel, accessible: accessibilityLabel !== undefined };
  if (plain || isBitmap(source))
    return (
      <Image
        {...props}
        {...label}
        onError={({ nativeEvent }) => onError?.(nativeEvent.error)}
        resizeMode={resizeMode}
        source={isBitmap(source) ? source : { ...source, cache: source.cache === 'reload' ? 'reload' : 'default' }}
      />
    );
  const { cache, ...request } = source;
  return (
    <CachedImage
      {...props}
      {...label}
      onError={({ error }) => onError?.(error)}
      contentFit={fits[resizeMode]}
      source={request}
      cachePolicy={cache === 'reload' ? 'none' : 'memory-disk'}
    />
  );
}

/** The URL for rendering the image outside `Picture`, once it is known. */
export const usePictureUrl = (source: PictureSource) => source.uri;
