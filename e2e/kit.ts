import { openApp, signIn } from './app.ts';

/** The development build, which alone contains `/kit`, `/screens` and `/sdk`. */
export async function openDevelopmentBuild(path: string, options?: Parameters<typeof openApp>[0]) {
  const app = await openApp({ web: 'dist/kit', ...options });
  // A development build connects to Metro, which doesn't run here, and reloads when that fails.
  await app.page.routeWebSocket(/./, () => {});
  // The first load, which `openApp` waits for, has already failed to connect.
  await app.page.goto('about:blank');
  app.problems.length = 0;
  await app.page.goto(app.cloud.address + path);
  return app;
}

/** Signed in, because some images need a token. */
export async function openKit() {
  const app = await openDevelopmentBuild('/');
  const { page, cloud } = app;
  await signIn(page, cloud);
  await page.getByRole('tab').first().waitFor();
  return app;
}

export type Kit = Awaited<ReturnType<typeof openKit>>;

export async function openKitPage({ page, cloud }: Kit, name: string, query = '') {
  await page.goto(`${cloud.address}/kit/${name}${query}`);
  await page.getByRole('heading', { name, exact: true }).waitFor();
  return page;
}
