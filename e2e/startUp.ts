// Measures what the app loads at launch, for coldStart.test.ts and `npm run size`.
import type { Page, Request, Route } from '@playwright/test';
import type { TestCloud } from '../cloud/testing';
import { settled, signIn } from './app';

/**
 * Sizes are bytes of compressed JavaScript. The limits are for the finished app: load code lazily instead of raising
 * them.
 */
export const limits = { signIn: 480_000, trackers: 600_000, requestsInARow: 7 };

export type Script = { name: string; size: number; text: string };

export const totalSize = (scripts: Script[]) => scripts.reduce((sum, { size }) => sum + size, 0);

/** The scripts that the page has loaded so far, with their transferred sizes. */
async function loadedScripts(page: Page): Promise<Script[]> {
  const entries = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .map(({ name, encodedBodySize }) => ({ url: name, size: encodedBodySize })),
  );
  const scripts = entries.filter(({ url }) => url.endsWith('.js'));
  return Promise.all(
    scripts.map(async ({ url, size }) => ({
      name: url.replace(/^.*\/|-\w+\.js$/g, ''),
      size,
      text: await (await fetch(url)).text(),
    })),
  );
}

/** Goes from the landing screen to the sign-in screen. */
export async function startUpToSignIn(page: Page, signInLink = 'Sign In') {
  await page.getByRole('link', { name: signInLink }).click();
  await page.locator('input[type=password]').waitFor();
  return loadedScripts(page);
}

/** One line for each REST request, file and GraphQL operation. */
function describe(request: Request): string[] {
  const { pathname, search } = new URL(request.url());
  const account = request.headers()['norvale-account'] ?? '';
  const parts: { operationName?: string; query: string; variables: object }[] = pathname.includes('graphql')
    ? [request.postDataJSON()].flat()
    : [];
  if (parts.length > 0)
    return parts.map(
      (part) => `${part.operationName ?? part.query.replace(/\s+/g, ' ')} ${JSON.stringify(part.variables)}`,
    );
  const body = request.postData()?.replace(/(?<=refresh_token=)[^&]+/, '…') ?? '';
  return [`${request.method()} ${pathname}${search} ${account} ${body}`.trim()];
}

/**
 * Signs in and starts the app again with an empty cache. Requests are held back and released in rounds, so that the
 * number of rounds is the longest chain of requests, however fast the machine is.
 */
export async function startUpToTrackers(page: Page, cloud: TestCloud) {
  const tracker = page.getByRole('button', { name: /^Water/ }).first();
  await signIn(page, cloud);
  await tracker.waitFor();
  await page.waitForLoadState('networkidle');

  const held: Route[] = [];
  // A home tile's own code doesn't count. It is released last, which proves that the trackers don't wait for it.
  const tiles: Route[] = [];
  let isTileCodeHeld = true;
  await page.route(/./, (route) => {
    (isTileCodeHeld && /Tile-\w+\.js$/.test(route.request().url()) ? tiles : held).push(route);
  });
  const reloaded = page.reload({ waitUntil: 'commit' });
  const rounds: string[][] = [];
  async function releaseRound() {
    const routes = held.splice(0);
    if (routes.length > 0) rounds.push(routes.flatMap((route) => describe(route.request())));
    await Promise.all(routes.map(release));
    await reloaded;
    await settled(page);
  }
  while (held.length === 0) await page.waitForTimeout(10);
  const deadline = Date.now() + 60_000;
  do {
    if (Date.now() > deadline) {
      const withheld = tiles.map((route) => `(withheld as a home tile's code) ${route.request().url()}`);
      throw new Error(['No trackers after these requests:', ...rounds.flat(), ...withheld].join('\n'));
    }
    await releaseRound();
  } while (!(await tracker.isVisible()));

  const chain = [...rounds];
  const scripts = await loadedScripts(page);
  isTileCodeHeld = false;
  held.push(...tiles);
  while (held.length > 0) await releaseRound();
  const laterScripts = (await loadedScripts(page)).filter(({ text }) => !scripts.some((each) => each.text === text));
  return { scripts, laterScripts, chain, requests: rounds.flat() };
}

async function release(route: Route) {
  await route.continue();
  await (await route.request().response())?.finished();
}
