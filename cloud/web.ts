import { readdirSync, readFileSync } from 'node:fs';
import { extname, join, relative, sep } from 'node:path';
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
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Scripts, images and fonts have a hash of their content in their names. The page and its icon don't. */
const hashedName = /[-.][\da-f]{32}(@[\d.]+x)?\.\w+$/;

/** The files of a web build, by their paths. */
export type WebFiles = Map<string, Buffer>;

/** Reads the whole build, so that a later one in the same folder doesn't take the files away from under open pages. */
export function readWeb(folder: string | undefined): WebFiles {
  if (!folder) return new Map();
  const files = readdirSync(folder, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  return new Map(
    files.map(({ parentPath, name }) => {
      const file = join(parentPath, name);
      return [`/${relative(folder, file).replaceAll(sep, '/')}`, readFileSync(file)];
    }),
  );
}

/** Serves a file of the web build. A path without an extension gets index.html. */
export function serveWeb(files: WebFiles, path: string): Reply {
  const wanted = extname(path) ? decodeURIComponent(path) : '/index.html';
  const file = files.get(wanted);
  if (!file) return new Reply(404, 'Not found', { 'Content-Type': 'text/plain' });
  const caching = hashedName.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
  return new Reply(200, file, {
    'Content-Type': types[extname(wanted)] ?? 'application/octet-stream',
    'Cache-Control': caching,
  });
}
