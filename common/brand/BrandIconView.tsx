import { memo } from 'react';
import { useAppConfig } from '@/common/contexts/appConfig';
import { Picture } from '@/platform/media/picture';
import type { Brand } from './brandTypes';

type Size = { color?: string; width?: number; height?: number };

/** Renders a bundled SVG component or an image URL, also of an SVG. Icons that the server configures are always URLs. */
export const BrandDrawing = memo(
  ({ icon: Icon, width = 24, height = width, color }: Size & { icon: Brand['icons'][string] }) => {
    if (!Icon) return null;
    if (typeof Icon === 'string')
      return <Picture source={{ uri: Icon }} style={{ width, height }} resizeMode="contain" />;
    return <Icon width={width} height={height} color={color} />;
  },
);

/** The current brand's icon of this name. Renders nothing if the brand has none. */
export function BrandIconView({ name, ...size }: Size & { name: string }) {
  return <BrandDrawing icon={useAppConfig().brand.icons[name]} {...size} />;
}
