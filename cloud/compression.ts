import { gzipSync } from 'node:zlib';
import { Reply } from './routes';

/** Images, audio and video are compressed already. */
const compressibleType = /^(text\/|application\/json|image\/svg|font\/[ot]tf)/;
/** Less than this fits into one packet anyway. */
const smallestBody = 1000;

/** Gzips the reply if the client accepts that and the body is worth compressing. */
export function compressed(reply: Reply, acceptEncoding = ''): Reply {
  const { status, body, headers } = reply;
  const isWorthIt = body.length >= smallestBody && compressibleType.test(headers['Content-Type'] ?? '');
  // An explicit Content-Length, as in a range response, counts the uncompressed bytes.
  if (!isWorthIt || 'Content-Length' in headers || !/\bgzip\b/.test(acceptEncoding)) return reply;
  return new Reply(status, gzipSync(body), { ...headers, 'Content-Encoding': 'gzip' });
}
