// npm run build:web, npm run build:android
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundle } from './expo.mjs';

export const webFolder = 'dist/web';
// Inside the folder, so that it goes with the build that it tells of.
const stamp = `${webFolder}/.sources`;

const notBundled = /^(\..*|android|cloud|data|dist|e2e|node_modules|tools)$|\.(log|md|test\.tsx?)$/;

/** Changes when a file or a setting that may end up in the app does. */
function sourcesDigest() {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify(settings.sort()));
  const visit = (folder) => {
    for (const entry of readdirSync(folder, { withFileTypes: true })) {
      const path = join(folder, entry.name);
      if (notBundled.test(path)) continue;
      if (entry.isDirectory()) visit(path);
      else hash.update(`${path} ${statSync(path).mtimeMs}\n`);
    }
  };
  visit('.');
  return hash.digest('hex');
}

/** Builds the web app unless the last build is of the same sources. */
export async function buildWeb() {
  const sources = sourcesDigest();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;
  console.log('Building the web app (about a minute)…');
  // What the bundler remembers is wrong once a setting, or another density of a picture, has changed.
  await bundle('web', webFolder, '--clear');
  writeFileSync(stamp, sources);
}

async function buildAndroid() {
  console.log('Compiling the Android bundle (about a minute)…');
  await bundle('android', 'dist/android');
}

if (process.argv[1]?.endsWith('build.mjs'))
  ({ web: buildWeb, android: buildAndroid })[process.argv[2]]().catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
