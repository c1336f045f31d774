/** @jest-environment node */
import { execFileSync } from 'node:child_process';

type Element = { $?: Record<string, string>; [tag: string]: unknown };

/** The elements of the main Android manifest, without those that only the libraries' manifests have. */
function manifestFor(server: string) {
  const output = execFileSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'],
    { env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_API_ORIGIN: server } },
  );
  const { manifest } = JSON.parse(output.toString())._internal.modResults.android.manifest;
  const elements = (tag: string, parent: Element = manifest): Record<string, string>[] =>
    Object.entries(parent).flatMap(([name, children]) =>
      Array.isArray(children)
        ? children.flatMap((child) => [...(name === tag ? [child.$ ?? {}] : []), ...elements(tag, child)])
        : [],
    );
  return elements;
}

const [remote, local] = [manifestFor('https://health.example'), manifestFor('http://192.168.1.20:4000')];

test('the app asks for no more than it uses, may look for mail apps, and is not copied to the cloud', () => {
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
  expect(remote('data')).toContainEqual({ 'android:scheme': 'mailto' });
  expect(remote('application')).toMatchObject([{ 'android:allowBackup': 'false' }]);
});

test.each([
  ['encrypted', remote, 'false', { 'android:scheme': 'https', 'android:host': 'health.example' }],
  ['local', local, 'true', { 'android:scheme': 'http', 'android:host': '192.168.1.20', 'android:port': '4000' }],
])(
  'the links in the e-mails of the %s server open the app, which uses plain HTTP only if it must',
  (_, elements, plainHttp, server) => {
    expect(elements('application')).toMatchObject([{ 'android:usesCleartextTraffic': plainHttp }]);
    // Only the root: the app itself opens the server's other pages in the browser.
    const links = [{ 'android:scheme': 'kw-qd' }, { ...server, 'android:path': '/' }];
    expect(elements('data')).toEqual(expect.arrayContaining(links));
  },
);
