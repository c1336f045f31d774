import { Image } from 'react-native';
import { useAppConfig } from '@/common/contexts/appConfig';

type Props = { name: string; color?: string; width?: number; height?: number };

/** An icon of the current brand by name; nothing when the brand has none. A server can send one only as an address. */
export function BrandIconView({ name, width = 24, height = width, color }: Props) {
  const Icon = useAppConfig().brand.icons[name];
  if (!Icon) return null;
  if (typeof Icon === 'string') return <Image source={{ uri: Icon }} style={{ width, height }} resizeMode="contain" />;
  return <Icon width={width} height={height} color={color} />;
}
