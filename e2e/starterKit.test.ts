import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { assertAccessible } from './accessible.ts';
import { openDevelopmentBuild } from './kit.ts';

let app: Awaited<ReturnType<typeof openDevelopmentBuild>>;

before(async () => {
  app = await openDevelopmentBuild('/sdk', { seed: 'twoProjects' });
});

after(() => app?.close());

test('the user of an app built from the starter kit signs in, sees the tiles of an account and changes it', async () => {
  const { page, cloud, problems } = app;
  const login = page.getByRole('button', { name: 'Login' });
  const tile = page.getByRole('button', { name: 'Lakeside Trails' });
  const tab = (name: string) => page.getByRole('tab', { name });

  cloud.clear();
  const opened = page.context().waitForEvent('page');
  await login.click();
  const signIn = await opened;
  await signIn.getByLabel('Name or e-mail').fill(cloud.username);
  await signIn.getByLabel('Password').fill(cloud.password);
  await signIn.getByRole('button', { name: 'Continue' }).click();
  await tile.waitFor();
  const reads = cloud.requests('GET /v1/').map(({ path }) => path.replace(/.*\//, ''));
  assert.deepEqual(reads, ['accounts', '$me', 'projects', 'app-config']);

  await assertAccessible(page);
  const pages = {
    'My Study Progress': 'Your year in the study',
    'Clinic Visits': 'Your next visits',
    'Lakeside Trails': 'Walks near you',
  };
  for (const [title, content] of Object.entries(pages)) {
    await page.getByRole('button', { name: title }).click();
    await page.getByRole('heading', { name: title }).waitFor();
    await page.frameLocator('iframe').getByText(content).waitFor();
    await page.goBack();
  }
  await tile.waitFor();

  await tab('Settings').click();
  await assertAccessible(page);
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByText('First Name: Maya').waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'Lakeside Health Research' }).click();
  await page.getByRole('button', { name: 'Harbor Sleep Lab' }).click();
  await page.getByRole('button', { name: 'Harbor Sleep Lab' }).waitFor();
  await tab('Home').click();
  await tile.waitFor({ state: 'detached' });

  await page.reload();
  await tab('Settings').click();
  await page.getByRole('button', { name: 'Harbor Sleep Lab' }).waitFor();
  await page.getByRole('button', { name: 'Logout' }).click();
  await login.waitFor();
  assert.deepEqual(problems, []);
});

test('a toast stays for as long as the device is offline, even if the user drags it away', async () => {
  const { page } = app;
  const toast = page.getByText('No internet connection');
  await page.context().setOffline(true);
  // `hover` waits until the toast has stopped moving.
  await toast.hover();
  const first = await toast.elementHandle();
  await page.mouse.down();
  await page.mouse.move(200, -150, { steps: 10 });
  await page.mouse.up();
  await first?.waitForElementState('hidden');
  await toast.hover();
  await page.context().setOffline(false);
  await toast.waitFor({ state: 'detached' });
});
