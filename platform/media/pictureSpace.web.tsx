import type { PictureSource } from './picture';
import { usePictureUrl } from './picture';

export function PictureSpace({ source }: { source: PictureSource }) {
  // Share the visible image's URL: a plain `img` would request a protected image without its token.
  const url = usePictureUrl(source);
  return url ? <img src={url} alt="" style={{ display: 'block', width: '100%', height: '100%', opacity: 0 }} /> : null;
}
