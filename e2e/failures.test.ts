import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openedAddress, openInTest, signIn } from './app.ts';

test('when the server fails, each screen shows an error with a way to continue, and nothing unsaved looks saved', async (context) => {
  const { page, cloud } = await openInTest(context);
  const alert = page.getByRole('alertdialog');
  const password = page.getByLabel('Password', { exact: true });
  const water = page.getByRole('button', { name: /^Water/ });

  cloud.mode('offline');
  await signIn(page, cloud);
  await alert.getByText('Network Error').waitFor();
  await alert.getByRole('button', { name: 'OK' }).click();
  cloud.mode('normal');
  cloud.mode('500', { match: 'sign-in', times: 1 });
  await password.press('Enter');
  await alert.getByText('Sorry about that!').waitFor();
  await alert.getByRole('button', { name: 'OK' }).click();

  cloud.mode('500', { match: 'GET /v1/accounts', times: 1 });
  await password.press('Enter');
  await alert.getByText('Error occurred fetching account info').waitFor();
  await alert.getByRole('button', { name: 'OK' }).click();
  cloud.mode('500', { match: 'app-config', times: 1 });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByText('Sorry about that!').waitFor();
  cloud.mode('500', { match: 'GET /v1/track-tiles/trackers', times: 1 });
  await page.getByRole('button', { name: 'Try Again' }).click();
  const retries = page.getByRole('button', { name: 'Try Again' });
  await retries.nth(1).waitFor();
  await retries.last().click();
  await water.waitFor();

  cloud.mode('500', { match: 'UpdateObservation' });
  await water.click();
  await page.getByRole('button', { name: 'Increment tracker value' }).waitFor();
  await page.evaluate(() => Reflect.get(globalThis, 'serviceCalls').splice(0));
  await page.getByRole('button', { name: 'Increment tracker value' }).click();
  await alert.getByText('Sorry about that!').waitFor();
  const calls: { operation: string }[] = await page.evaluate(() => Reflect.get(globalThis, 'serviceCalls'));
  assert.equal(calls.filter(({ operation }) => operation === 'notify').length, 1);
  const opened = openedAddress(page);
  await alert.getByRole('button', { name: 'Report' }).click();
  const mail = new URL(await opened);
  assert.equal(mail.protocol, 'mailto:');
  assert.match(mail.searchParams.get('body') ?? '', /Title: Sorry about that!/);
  await page.getByText('Not saved.').waitFor();
  await page.getByRole('button', { name: 'Go Back' }).click();
  await page.getByRole('button', { name: /^Water: 3 of/ }).waitFor();

  const files = '**/_expo/**';
  await page.route(files, (route) => route.abort());
  await page.getByRole('button', { name: 'Open Tracker Settings' }).click();
  await page.getByText('Network Error').waitFor();
  await page.unroute(files);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByText('Your active items').waitFor();
});

test("null and wrong types in a project's configuration count as absent", async (context) => {
  const { page, cloud, problems } = await openInTest(context);
  await page.route('**/app-config', (route) =>
    route.fulfill({
      json: {
        homeTab: { tiles: ['trackTile', null], circleTiles: [null], trackTileSettings: { title: {} } },
        wearables: null,
        brand: { id: 'doderaz-outcomes', components: { HomeScreen: { options: { title: {} } } }, theme: 7 },
      },
    }),
  );
  await signIn(page, cloud);
  await page.getByRole('button', { name: /^Water/ }).waitFor();
  await page.getByText('Patient Dashboard').waitFor();
  assert.deepEqual(problems, []);
});
