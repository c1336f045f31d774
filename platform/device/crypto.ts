import { hmac } from '@noble/hashes/hmac.js';
import { sha256 as digest } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { randomBytes } from './randomBytes';

export const hmacSha256 = (key: string, message: string) => hmac(digest, utf8ToBytes(key), utf8ToBytes(message));

export const sha256 = (text: string) => digest(utf8ToBytes(text));

/** Strings are encoded as UTF-8. */
export function toBase64(data: Uint8Array | string) {
  const bytes = typeof data === 'string' ? utf8ToBytes(data) : data;
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

export const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

export const uuidV4 = () => formatUuid(randomBytes(16), 4);

const gregorianOffset = 12_219_292_800_000;
const node = randomBytes(6);
// The multicast bit marks the node id as random rather than a real MAC address.
node[0] = (node[0] ?? 0) | 1;
let lastTick = 0n;

/** A time-based UUID. The timestamp always increases, so two from one device are never equal. */
export function uuidV1() {
  const now = BigInt(Date.now() + gregorianOffset) * 10_000n;
  lastTick = now > lastTick ? now : lastTick + 1n;
  const bytes = new Uint8Array(16);
  const view = new DataView(bytes.buffer);
  view.setUint32(0, Number(lastTick & 0xffff_ffffn));
  view.setUint16(4, Number((lastTick >> 32n) & 0xffffn));
  view.setUint16(6, Number((lastTick >> 48n) & 0x0fffn));
  bytes.set(randomBytes(2), 8);
  bytes.set(node, 10);
  return formatUuid(bytes, 1);
}

function formatUuid(bytes: Uint8Array, version: number) {
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | (version << 4);
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  return bytesToHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

/** Decodes a JWT's payload. The signature isn't verified, because tokens come straight from the sign-in service. */
export function tokenClaims(token: string): Record<string, unknown> {
  const payload = token.split('.')[1];
  if (!payload) throw new Error('Not a JSON Web Token');
  const bytes = atob(payload.replaceAll('-', '+').replaceAll('_', '/'));
  const text = Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join('');
  return JSON.parse(decodeURIComponent(text));
}
