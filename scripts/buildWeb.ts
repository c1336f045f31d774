import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expo } from './expo.mjs';

export const webFolder = 'dist/web';
const stamp = 'dist/web.sources';

const notBundled = /^(\..*|android|cloud|data|dist|e2e|node_modules|scripts|tools|.*\.(log|md|test\.tsx?))$/;

/** Changes when a file that may end up in the app does. */
function sourcesDigest(): string {
  const hash = createHash('sha256');
  const visit = (folder: string) => {
    for (const entry of readdirSync(folder, { withFileTypes: true })) {
      if (notBundled.test(entry.name)) continue;
      const path = join(folder, entry.name);
      if (entry.isDirectory()) visit(path);
      else hash.update(`${path} ${statSync(path).mtimeMs}\n`);
    }
  };
  visit('.');
  return hash.digest('hex');
}

/** Builds the web app unless the last build is of the same sources. */
export async function buildWeb() {
  mkdirSync('dist', { recursive: true });
  const sources = sourcesDigest();
  if (readFileSync(stamp, { encoding: 'utf8', flag: 'a+' }) === sources) return;
  console.log('Building the web app (about a minute at the first time)…');
  const code = await new Promise((resolve) => {
    // What the bundler remembers of a picture is wrong once another density of it has changed.
    expo(['export', '-p', 'web', '--clear', '--output-dir', webFolder], { CI: '1' }).on('exit', resolve);
  });
  if (code) throw new Error('The web app could not be built');
  writeFileSync(stamp, sources);
}
