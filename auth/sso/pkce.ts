import { sha256, toBase64, uuidV4 } from '@/platform/device/crypto';

/** Creates a PKCE verifier and its challenge, so that only this app can exchange the authorization code. */
export function createPkcePair() {
  const bytes = [uuidV4(), uuidV4()].join('').replaceAll('-', '').match(/../g) ?? [];
  const verifier = toBase64Url(Uint8Array.from(bytes, (byte) => Number.parseInt(byte, 16)));
  return { verifier, challenge: toBase64Url(sha256(verifier)) };
}

const toBase64Url = (bytes: Uint8Array) =>
  toBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
