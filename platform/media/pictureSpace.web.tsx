import type { PictureSource } from './picture';
import { usePictureAddress } from './picture';

export function PictureSpace({ source }: { source: PictureSource }) {
  // Share the visible image's URL: a plain `img` would request a protected image without its token.
  const address = usePictureAddress(source);
  return address ? (
    <img src={address} alt="" style={{ display: 'block', width: '100%', height: '100%', opacity: 0 }} />
  ) : null;
}
