// node --import tsx scripts/build.ts web | kit | android
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundle } from './expo';

export const webFolder = 'dist/web';

// Expo reads settings from `.env` files.
const notBundled =
  /^(\.(?!env).*|android|cloud|data|dist|e2e|node_modules|playwright\.config\.ts|tools)$|\.(log|md|test\.tsx?)$/;

/** A hash of every file and setting that can end up in the bundle. */
function sourcesDigest() {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify(settings.sort()));
  const visit = (folder: string) => {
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

async function buildUnlessCurrent(title: string, folder: string, ...flags: string[]) {
  // Inside the folder, so that it is deleted together with the build.
  const stamp = `${folder}/.sources`;
  const sources = sourcesDigest();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;
  console.log(`Building ${title} (up to a minute)…`);
  await bundle('web', folder, ...flags);
  writeFileSync(stamp, sources);
}

export const buildWeb = () => buildUnlessCurrent('the web app', webFolder);

/** Only a development bundle contains the pages of the UI kit. */
export const buildKit = () => buildUnlessCurrent('the development bundle', 'dist/kit', '--dev');

async function buildAndroid() {
  console.log('Compiling the Android bundle (about a minute)…');
  await bundle('android', 'dist/android');
}

if (require.main === module) {
  const [, , target] = process.argv;
  const build = target === 'android' ? buildAndroid : target === 'kit' ? buildKit : buildWeb;
  build().catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
}
