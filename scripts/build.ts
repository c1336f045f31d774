// node --import tsx scripts/build.ts web | kit | android
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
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
  const stamp = '.sources';
  const current = join(folder, stamp);
  const sources = sourcesDigest();
  if (existsSync(current) && readFileSync(current, 'utf8') === sources) return;
  // A build that fails, or that runs beside another one, must not damage the one that is there.
  const [next, previous] = [`${folder}-${process.pid}-new`, `${folder}-${process.pid}-old`];
  const removeBoth = () => {
    for (const path of [next, previous]) rmSync(path, { recursive: true, force: true });
  };
  process.once('exit', removeBoth);
  await bundle(`Building ${title}`, 'web', next, ...flags);
  writeFileSync(join(next, stamp), sources);
  if (existsSync(folder)) renameSync(folder, previous);
  renameSync(next, folder);
  removeBoth();
}

export const buildWeb = () => buildUnlessCurrent('the web app', webFolder);

/** Only a development bundle contains the pages of the UI kit. */
export const buildKit = () => buildUnlessCurrent('the development bundle', 'dist/kit', '--dev');

const buildAndroid = () => bundle('Compiling the Android bundle', 'android', 'dist/android');

if (require.main === module) {
  const [, , target] = process.argv;
  const build = target === 'android' ? buildAndroid : target === 'kit' ? buildKit : buildWeb;
  build().catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
}
