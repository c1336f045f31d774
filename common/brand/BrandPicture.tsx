import { Image, type ImageProps } from 'react-native';
import { useAppConfig } from '@/common/contexts/appConfig';

/** The current brand's image of this name. Renders nothing if the brand has none. */
export function BrandPicture({ logo, ...props }: Omit<ImageProps, 'source'> & { logo: string }) {
  const picture = useAppConfig().brand.logos[logo];
  return picture ? <Image {...props} source={typeof picture === 'string' ? { uri: picture } : picture} /> : null;
}
