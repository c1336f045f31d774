/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import app from './app.json';
import { dependencies } from './package.json';

/**
 * A node of the parsed manifest or style file: `$` holds the XML attributes, and the other keys
 * are tag names that lead to arrays of child nodes.
 */
type Element = { $?: Record<string, string>; [tag: string]: unknown };

/**
 * Runs synchronously in a child process and returns stdout as a Buffer. A non-zero exit throws, so
 * a failing command fails the test that needs it. The path is relative, so the tests must start in
 * the project root; `variables` comes last and wins over the inherited environment.
 */
const runExpo = (args: string[], variables?: Record<string, string>) =>
  execFileSync(process.execPath, ['node_modules/expo/bin/cli', ...args], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...variables },
  });

/** The app's Android theme, and the elements of its manifest without those that only the libraries' manifests have. */
function projectFor(server: string) {
  // The server origin goes in through the environment of a new process, so two calls can't see
  // each other's value.
  const output = runExpo(['config', '--type', 'introspect', '--json'], { EXPO_PUBLIC_API_ORIGIN: server });
  const { manifest, styles } = JSON.parse(output.toString())._internal.modResults.android;
  // Depth-first search below `parent`. A matching child gives its attributes, or `{}` if it has
  // none, and is then searched too. `$` is an object and not an array, so it is skipped as a
  // branch.
  const elements = (tag: string, parent: Element = manifest.manifest): Record<string, string>[] =>
    Object.entries(parent).flatMap(([name, children]) =>
      Array.isArray(children)
        ? children.flatMap((child) => [...(name === tag ? [child.$ ?? {}] : []), ...elements(tag, child)])
        : [],
    );
  // Stays undefined without an `AppTheme`, in which case the theme test fails on its missing
  // items.
  const theme: { $: { name: string }; item: unknown[] } | undefined = styles.resources.style.find(
    ({ $ }: Element) => $?.name === 'AppTheme',
  );
  return { elements, theme };
}

/**
 * Both projects are built while the file loads, because `test.each` needs its table before the
 * tests run.
 */
const { elements: remote, theme } = projectFor('https://health.example');
const { elements: local } = projectFor('http://192.168.1.20:4000');

test('the app asks for no more than it uses, may look for mail and phone apps, and is not copied to the cloud', () => {
  // An entry with `tools:node="remove"` tells Android's manifest merger to drop the permission, so
  // it doesn't count as a request.
  const permissions = remote('uses-permission').filter((permission) => permission['tools:node'] !== 'remove');
  expect(
    permissions.map((permission) => permission['android:name']?.replace('android.permission.', '')).sort(),
  ).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  expect(remote('data')).toEqual(expect.arrayContaining([{ 'android:scheme': 'mailto' }, { 'android:scheme': 'tel' }]));
  expect(remote('application')).toMatchObject([{ 'android:allowBackup': 'false' }]);
});

test.each([
  ['encrypted', remote, 'false', { 'android:scheme': 'https', 'android:host': 'health.example' }],
  ['local', local, 'true', { 'android:scheme': 'http', 'android:host': '192.168.1.20', 'android:port': '4000' }],
])(
  'the links in the e-mails of the %s server open the app, which uses plain HTTP only if it must',
  (_, elements, plainHttp, server) => {
    // The array has one element, so this also requires exactly one `application` element.
    expect(elements('application')).toMatchObject([{ 'android:usesCleartextTraffic': plainHttp }]);
    // Only the root: the app itself opens the server's other pages in the browser.
    const links = [{ 'android:scheme': 'kw-qd' }, { ...server, 'android:path': '/' }];
    expect(elements('data')).toEqual(expect.arrayContaining(links));
  },
);

test('labels keep their last word, and their colours', () => {
  // The parser's form of `<item name="…">false</item>`: attributes in `$`, text in `_`.
  const off = (name: string) => ({ $: { name }, _: 'false' });
  const items = [off('android:useBoundsForWidth'), off('android:forceDarkAllowed')];
  expect(theme?.item).toEqual(expect.arrayContaining(items));
});

test('no two libraries have a file provider of the same name, because Android would serve only one', () => {
  // Libraries' providers with a name that the app's own manifest lists are left out of the
  // comparison below.
  const removed = remote('provider').map((provider) => provider['android:name'] ?? '');
  const providers = Object.keys(dependencies)
    .map((library) => `node_modules/${library}/android/src/main/AndroidManifest.xml`)
    .filter(existsSync)
    .flatMap((file) => readFileSync(file, 'utf8').match(/<provider[^>]*>/g) ?? [])
    .filter((provider) => !removed.some((name) => provider.includes(`"${name}"`)));
  const names = providers.map((provider) => /android:authorities="(.*?)"/.exec(provider)?.[1]);
  // Without this check, the next one would also pass on an empty list, for example if the
  // manifests moved.
  expect(names).toContain(`\${applicationId}.fileprovider`);
  expect(names).toEqual([...new Set(names)]);
});

test('in an app with another package name, all Kotlin files are in that package', () => {
  const project = mkdtempSync(join(tmpdir(), 'prebuild-'));
  for (const name of ['assets', 'platform/android', 'app.config.ts', 'package.json'])
    cpSync(name, join(project, name), { recursive: true });
  // A link spares copying the dependencies. Its target is absolute, since the link is in another
  // folder.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction');
  const android = { ...app.expo.android, package: 'in.example.sister' };
  writeFileSync(join(project, 'app.json'), JSON.stringify({ expo: { ...app.expo, android } }));
  runExpo(['prebuild', '--platform', 'android', '--no-install', project]);

  const folder = join(project, 'android/app/src/main/java/in/example/sister');
  const files = readdirSync(folder);
  expect(files).toEqual(expect.arrayContaining(['AppActivity.kt', 'MainActivity.kt']));
  // `in` is a keyword of Kotlin, so it must be quoted.
  const packageLines = files.map((name) => readFileSync(join(folder, name), 'utf8').split('\n')[0]);
  // One distinct first line means that all files agree.
  expect(new Set(packageLines)).toEqual(new Set(['package `in`.example.sister']));
});
