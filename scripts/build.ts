// node --import tsx scripts/build.ts web | kit | phone | android
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundle } from './expo';
import { readNativeModules } from './nativeModules';

export const webFolder = 'dist/web';
export const phoneFolder = 'dist/phone';

// Expo reads settings from `.env` files.
const notBundled =
  /^(\.(?!env).*|android|cloud|data|dist|e2e|node_modules|playwright\.config\.ts|tools)$|\.(kt|log|md|test\.tsx?)$/;

/** A hash of every file and setting that can end up in the bundle. */
function sourcesDigest() {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify(settings.sort()));
  const visit = (folder: string) => {
    for (const entry of readdirSync(folder, { withFileTypes: true })) {
      const path = join(folder, entry.name);
      if (notBundled.test(path)) continue;
      if (entry.isDirectory()) visit(path);
      else if (entry.isFile()) hash.update(path).update(readFileSync(path));
    }
  };
  visit('.');
  return hash.digest('hex');
}

async function buildUnlessCurrent(folder: string, build: (folder: string) => Promise<void>) {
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
  await build(next);
  writeFileSync(join(next, stamp), sources);
  if (existsSync(folder)) renameSync(folder, previous);
  renameSync(next, folder);
  removeBoth();
}

const webExport = (folder: string) => ['export', '--platform', 'web', '--output-dir', folder];

export const buildWeb = () =>
  buildUnlessCurrent(webFolder, (folder) => bundle('Building the web app', webExport(folder), true));

/** Only a development bundle contains the pages of the UI kit. */
const buildKit = () =>
  buildUnlessCurrent('dist/kit', (folder) =>
    bundle('Building the development bundle', [...webExport(folder), '--dev']),
  );

/** Writes an Android bundle as JavaScript. */
function embed(title: string, entry: string, output: string) {
  const flags = { platform: 'android', dev: false, minify: false, 'entry-file': entry, 'bundle-output': output };
  const args = Object.entries(flags).flatMap(([name, value]) => [`--${name}`, String(value)]);
  return bundle(title, ['export:embed', ...args]);
}

/** The Android bundle, which e2e/phone runs, and what its libraries' native code offers. */
export const buildPhone = () =>
  buildUnlessCurrent(phoneFolder, async (folder) => {
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, 'nativeModules.json'), JSON.stringify(readNativeModules()));
    await embed('Building the Android bundle', 'e2e/phone/bundle.ts', join(folder, 'index.js'));
  });

const hermesCompilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** React Native alone: the unit in which `npm run size` measures the start on a phone. */
export async function buildEmptyApp() {
  const output = join(phoneFolder, 'empty.js');
  if (!existsSync(output)) await embed('Building an empty Android app', 'e2e/phone/emptyApp.tsx', output);
  return output;
}

/** Compiles the bundle to bytecode as an app's build does, but without its optimizations, which take long. */
async function buildAndroid() {
  await buildPhone();
  const compiler = join('node_modules/hermes-compiler/hermesc', hermesCompilers[process.platform] ?? '');
  const files = ['-out', join(phoneFolder, 'index.hbc'), join(phoneFolder, 'index.js')];
  execFileSync(compiler, ['-emit-binary', '-O0', '-w', ...files], { stdio: 'inherit' });
}

const targets = { web: buildWeb, kit: buildKit, phone: buildPhone, android: buildAndroid };

if (require.main === module) {
  const target = Object.entries(targets).find(([name]) => name === process.argv[2]);
  (target?.[1] ?? buildWeb)().catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
}
