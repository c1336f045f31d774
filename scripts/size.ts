// npm run size: prints the compressed JavaScript and the requests at launch, next to their limits, and how long the
// phone's engine works until a screen shows.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import type { BrowserContextOptions } from '@playwright/test';
import { startCloud } from '../cloud/testing';
import { openApp, webFolder } from '../e2e/app';
import { limits, type Script, startUpToSignIn, startUpToTrackers, totalSize } from '../e2e/startUp';
import { buildEmptyApp, buildPhone, buildWeb } from './build';

/**
 * Counts 1000 bytes to the kB: 1234 bytes are shown as "1.2 kB".
 */
const kB = (bytes: number) => `${(bytes / 1000).toFixed(1)} kB`;

/**
 * The limit is only printed beside the total; exceeding it stops nothing here.
 */
function print(title: string, scripts: Script[], limit?: string) {
  console.log(`\n${title}: ${kB(totalSize(scripts))} (${limit ? `at most ${limit}` : 'not counted'})`);
  for (const { name, size } of scripts) console.log(`${kB(size).padStart(10)}  ${name}`);
}

type App = Awaited<ReturnType<typeof openApp>>;

/**
 * Opens an app for a single measurement and closes it even if that fails. The result arrives once
 * the app has closed.
 */
async function inApp<Result>(measure: (app: App) => Promise<Result>, options?: BrowserContextOptions) {
  const app = await openApp(options);
  return measure(app).finally(app.close);
}

async function printSizes() {
  // If another folder is set, its contents are measured as they are, without a build.
  if (webFolder === 'dist/web') await buildWeb();

  const english = await inApp(({ page }) => startUpToSignIn(page));
  print('Up to the sign-in screen', english, kB(limits.signIn));

  // The link to the sign-in screen has a German label in this locale, so its text is passed along.
  const german = await inApp(({ page }) => startUpToSignIn(page, 'Anmelden'), { locale: 'de-DE' });
  print('The same in German', german, `${kB(limits.signIn)} and the language's file`);

  const { scripts, laterScripts, chain, requests } = await inApp(({ page, cloud }) => startUpToTrackers(page, cloud));
  print('Up to the trackers of a signed-in start', scripts, kB(limits.trackers));
  print('Loaded after the trackers, such as the files named …Tile', laterScripts);
  console.log(`\n${requests.length} requests, ${chain.length} in a row (at most ${limits.requestsInARow})`);
  // Numbers each round of the chain and lists the round's requests below each other, cut to 100
  // characters.
  for (const [index, round] of chain.entries())
    console.log(`${index + 1}.  ${round.map((request) => request.slice(0, 100)).join('\n    ')}`);
}

/** The phone's engine interprets bytecode, so Node does too. */
const interpreter = ['--jitless', '--no-expose-wasm', '--single-threaded', '--no-flush-bytecode'];
/** Collects garbage only between the starts. Otherwise a start's time would depend on when that happens. */
const withoutCollections = ['--expose-gc', '--min-semi-space-size=64', '--max-semi-space-size=64'];

/**
 * Measures in a Node process of its own, so that the engine flags apply there and not to this
 * script. The session is passed as JSON because arguments are strings.
 */
async function printStartTimes() {
  await buildPhone();
  const emptyApp = await buildEmptyApp();
  const cloud = await startCloud({ web: '' });
  const flags = [...interpreter, ...withoutCollections, '--import', 'tsx'];
  const args = [...flags, 'e2e/phone/startTimes.ts', cloud.origin, JSON.stringify(cloud.signIn()), emptyApp];
  const [code] = await once(spawn(process.execPath, args, { stdio: 'inherit' }), 'close');
  // Comes before the check of the exit code, so that the server is closed after a failed
  // measurement too.
  await cloud.close();
  if (code !== 0) throw new Error('The start on a phone could not be measured');
}

/**
 * One after the other, so that the builds and browsers of the first part don't slow the starts
 * that are timed.
 */
async function printAll() {
  await printSizes();
  await printStartTimes();
}

printAll().catch((error) => {
  console.error(error);
  process.exit(1);
});
