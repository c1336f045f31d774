import { Image, type ImageProps } from 'react-native';
import { useAppConfig } from '@/common/contexts/appConfig';

/** A picture of the current brand by name; nothing when the brand has none. */
export function BrandPicture({ logo, ...props }: Omit<ImageProps, 'source'> & { logo: string }) {
  const picture = useAppConfig().brand.logos[logo];
  return picture ? <Image {...props} source={typeof picture === 'string' ? { uri: picture } : picture} /> : null;
}
