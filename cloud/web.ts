import { readFileSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import { Reply } from './routes';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Scripts, images and fonts have a hash of their content in their names. The page and its icon don't. */
const hashedName = /[-.][\da-f]{32}(@[\d.]+x)?\.\w+$/;

/** Serves a file of the web build. A path without an extension gets index.html. */
export function serveWeb(folder: string | undefined, path: string): Reply {
  const wanted = extname(path) ? normalize(decodeURIComponent(path)) : '/index.html';
  const file = folder && read(join(folder, wanted));
  if (!file) return new Reply(404, 'Not found', { 'Content-Type': 'text/plain' });
  const caching = hashedName.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
  return new Reply(200, file, {
    'Content-Type': types[extname(wanted)] ?? 'application/octet-stream',
    'Cache-Control': caching,
  });
}

function read(file: string): Buffer | undefined {
  try {
    return readFileSync(file);
  } catch {
    return undefined;
  }
}
