import { Image } from 'react-native';
import { useAppConfig } from '@/common/contexts/appConfig';
import type { Brand } from './brandTypes';

type Size = { color?: string; width?: number; height?: number };

/** A drawing of the build, or the address of a picture: a server can send an icon only as that. */
export function BrandDrawing({
  icon: Icon,
  width = 24,
  height = width,
  color,
}: Size & { icon: Brand['icons'][string] }) {
  if (!Icon) return null;
  if (typeof Icon === 'string') return <Image source={{ uri: Icon }} style={{ width, height }} resizeMode="contain" />;
  return <Icon width={width} height={height} color={color} />;
}

/** An icon of the current brand by name; nothing when the brand has none. */
export function BrandIconView({ name, ...size }: Size & { name: string }) {
  return <BrandDrawing icon={useAppConfig().brand.icons[name]} {...size} />;
}
