import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Cloud } from '../cloud';
import { open, Refusal, Reply, type Route } from '../routes';

/** Files are served from the app's origin, so no type that a browser would run, such as HTML or SVG, may be listed. */
const safeTypes = new Set([
  'image/jpeg',
  'video/mp4',
  'video/quicktime',
  'video/webm',
  'application/pdf',
  'text/plain',
]);

/** The headers of what is the same for everybody. */
export const staticFile = { 'Cache-Control': 'public, max-age=86400' };

/** Lists show pictures again and again. Documents are as confidential as other responses. */
const cachingOf = (type: string) =>
  /^(image|video)\//.test(type) ? { 'Cache-Control': 'private, max-age=31536000' } : undefined;

/** A full URL would break if the port changes at the next start, so rows store this path. */
export const filePath = (id: string) => `/v1/files/${id}`;

/** Stores an upload and returns its path. */
export function keepFile({ store }: Cloud, userId: string, type: string, bytes: Uint8Array, id: string = randomUUID()) {
  store.uploads.write(id, bytes);
  store.files.put({ id, userId, type: safeTypes.has(type) ? type : 'application/octet-stream' });
  return filePath(id);
}

export const urlOf = (cloud: Cloud, path: string) => new URL(path, cloud.origin).href;

export const bundledFile = (path: string) => readFileSync(join(__dirname, '../media', path));

/** Supports range requests, without which a video player can't seek. */
export function ranged(bytes: Uint8Array, range: string | undefined, headers: Record<string, string>): Reply {
  const always = { ...headers, 'Accept-Ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from) return new Reply(200, bytes, always);
  const start = Number(from);
  const end = Math.min(to ? Number(to) : bytes.length, bytes.length - 1);
  if (start > end) return new Reply(416, '', { 'Content-Range': `bytes */${bytes.length}` });
  return new Reply(206, bytes.subarray(start, end + 1), {
    ...always,
    'Content-Length': String(end + 1 - start),
    'Content-Range': `bytes ${start}-${end}/${bytes.length}`,
  });
}

export const routes: Route[] = [
  open('GET /v1/files/:id', ({ cloud, params, headers }) => {
    const file = cloud.store.files.get(params.id);
    const bytes = file && (file.bundled ? bundledFile(file.bundled) : cloud.store.uploads.read(file.id));
    if (!bytes) throw new Refusal(404, 'NotFound');
    return ranged(bytes, headers.range, { 'Content-Type': file.type, ...cachingOf(file.type) });
  }),
];
