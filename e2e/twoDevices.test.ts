/*
 * Plays one account in two projects, then on two pages that share one cloud fixture. Each part
 * changes a value in one place and expects the other to build on it instead of restoring what it
 * loaded earlier. The amounts are cumulative, so the order of the steps matters.
 */
import assert from 'node:assert/strict';
import { signIn } from './app';
import { phone } from './browser';
import { type App, shortcuts, test } from './session';
import { expect } from './test';

test.use({ seed: 'twoProjects' });

test('projects and devices that share trackers agree on them, and none overwrites what another has changed', async ({
  app,
  cloud,
  browser,
}) => {
  const harbor = cloud.data.projects.where({ accountId: 'harbor' })[0];
  assert(harbor?.appConfig);
  // Copies each level down to the changed flag, so the other settings of the project stay as
  // seeded.
  const trackTileSettings = { ...harbor.appConfig.homeTab.trackTileSettings, useAccountFhirStore: false };
  const homeTab = { ...harbor.appConfig.homeTab, trackTileSettings };
  cloud.data.projects.put({ ...harbor, appConfig: { ...harbor.appConfig, homeTab } });
  // Looks the records up anew at each call, so polling sees a target that is stored later.
  const musicTarget = () => {
    const music = cloud.data.trackers.where({ name: 'Music' })[0];
    return cloud.data.installs.where({ metricId: music?.id })[0]?.target;
  };

  async function openProject({ page, button }: App, current: string, next: string) {
    await page.getByRole('tab', { name: /^Settings/ }).click();
    await button(new RegExp(`^${current}`)).click();
    await page.getByTestId(`select-account-${next}`).click();
    await page.getByRole('tab', { name: /^Home/ }).click();
  }
  async function add({ page, plus, goBack }: App, amount: number) {
    for (let taps = 0; taps < amount; taps++) await plus.click();
    // Leaving before the save is confirmed would let the next step read an old amount.
    await expect(page.getByText('Saved', { exact: true })).toBeVisible();
    await goBack();
  }

  await signIn(app.page, cloud);
  await expect(app.button(/^Reading: 10 of/)).toBeVisible();
  await openProject(app, 'Lakeside', 'harbor');
  await app.button(/^Reading/).click();
  await add(app, 2);
  await openProject(app, 'Harbor', 'lakeside');
  // 10 at the start and 2 added in the other project; one more makes 13.
  await app.button(/^Reading: 12 of/).click();
  await add(app, 1);
  await expect(app.button(/^Reading: 13 of/)).toBeVisible();

  const other = shortcuts(await browser.newPage({ ...phone, baseURL: cloud.origin }), cloud);
  await other.page.goto('/');
  await signIn(other.page, cloud);
  await other.water(3).click();
  await app.water(3).click();
  await add(app, 2);
  // This page still shows 3. Coming to the foreground must fetch the other's 2, giving 5, so that
  // its own tap leads to 6.
  await other.returnToForeground();
  await expect(other.page.getByLabel('Tracker value, 5')).toBeVisible();
  await add(other, 1);
  await expect(other.water(6)).toBeVisible();

  await app.button(/^Music/).click();
  await app.page.getByLabel('Target Input').fill('15');
  await app.goBack();
  await expect.poll(musicTarget).toBe(15);
  // This page does not know of the new target yet. Opening and leaving the tracker must keep the
  // 15.
  await other.button(/^Music\s*Track It!/).click();
  await other.goBack();
  await expect(other.button(/^Music: 0 of 15/)).toBeVisible();
  expect(musicTarget()).toBe(15);
  await other.page.close();
});
