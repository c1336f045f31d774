import type { PictureSource } from './picture';
import { usePictureAddress } from './picture';

export function PictureSpace({ source }: { source: PictureSource }) {
  // The address that the seen picture has as well: asked for by itself, a protected one would come without its token.
  const address = usePictureAddress(source);
  return address ? (
    <img src={address} alt="" style={{ display: 'block', width: '100%', height: '100%', opacity: 0 }} />
  ) : null;
}
