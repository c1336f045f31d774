import assert from 'node:assert/strict';
import { test } from 'node:test';
import { assertAccessible } from './accessible.ts';
import { openInTest, signIn } from './app.ts';

test('another project brings its own tiles and keeps its own values; going there needs no mouse', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'twoProjects' });
  const focused = () =>
    page.evaluate(() => {
      const element = document.querySelector(':focus');
      return element?.getAttribute('aria-label') ?? element?.textContent ?? '';
    });
  /** Goes there with the Tab key, and in with Enter. */
  async function enter(name: RegExp) {
    await assertAccessible(page);
    for (let presses = 0; !name.test(await focused()); presses++) {
      assert.ok(presses < 40, `the keyboard doesn't reach ${name}`);
      await page.keyboard.press('Tab');
    }
    await page.keyboard.press('Enter');
  }
  await signIn(page, cloud);
  await page.getByText('My Trackers').waitFor();
  await enter(/^SettingsTab/);
  await enter(/^Lakeside/);
  cloud.clear();
  await enter(/^Harbor/);
  await enter(/^HomeTab/);
  await page.getByText('My Evenings').waitFor();
  await enter(/^Reading/);
  await enter(/^Increment/);
  await page.getByText('Saved').waitFor();

  const accounts = cloud
    .requests(/track-tiles|Observations|CreateProcedure/)
    .map(({ headers }) => headers['norvale-account']);
  assert.ok(accounts.length > 2);
  assert.deepEqual([...new Set(accounts)], ['harbor']);

  const reading = page.getByRole('button', { name: /^Reading: 1 of/ });
  await enter(/^Go Back/);
  await reading.waitFor();
  cloud.clear();
  await page.reload();
  await reading.waitFor();
  const addresses = cloud.requests('GET').map(({ address }) => address);
  for (const start of ['/v1/accounts', '/v1/quorid/projects/', '/v1/features?project=ZRT'])
    assert.equal(addresses.filter((address) => address.startsWith(start)).length, 1, start);
});

test('a project can change the look of its screens, which follows the width of the window', async (context) => {
  const { page, cloud } = await openInTest(context, { width: 375 });
  const [project] = cloud.data.projects.where({ accountId: 'lakeside' });
  assert.ok(project?.appConfig);
  const brand = {
    id: 'doderaz-outcomes',
    useHomeLogo: true,
    homeTitle: 'Lakeside',
    styles: { header: { container: { display: 'flex' } } },
    components: { HomeScreen: { options: { headerShown: false } } },
  };
  cloud.data.projects.put({ ...project, appConfig: { ...project.appConfig, brand } });
  await signIn(page, cloud);
  await page.getByText('Lakeside', { exact: true }).waitFor();
  assert.equal(await page.getByText('Patient Dashboard').count(), 0);
  const logo = page.getByTestId('default-logo');
  const size = async () => {
    const { width, height } = (await logo.boundingBox()) ?? {};
    return [width, height];
  };
  assert.deepEqual(await size(), [52, 50]);
  await page.setViewportSize({ width: 376, height: 844 });
  await page.waitForFunction(() => document.querySelector('[data-testid=default-logo]')?.clientWidth === 70);
  assert.deepEqual(await size(), [70, 68]);
});
