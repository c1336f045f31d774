/*
 * Tries to lose or double a tracker value by combining taps with lost responses, slow saves,
 * reloads and changes from elsewhere. `openHome` signs in and returns helpers that act on the page
 * or read the server's tables, and each entry of `cases` becomes a test with its own start. The
 * amounts all follow from that start: a tap adds 1 glass or 10 minutes, and Cardio adds 15. Checks
 * on the screen show what the user sees, `total` shows what was really stored.
 */
import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { addDays, differenceInMinutes, isSameDay, startOfDay, subSeconds } from 'date-fns';
import type { TestCloud } from '../cloud/testing';
import { settled, signIn } from './app';
import { expect, test } from './test';

test.use({ allowsFailedRequests: true });

/** The demo user's home screen. Today holds 3 glasses of water and 20 minutes of activity. */
async function openHome(page: Page, cloud: TestCloud) {
  // Both tiles must show their starting amounts before a case begins, as later sums rely on them.
  await signIn(page, cloud);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await expect(button(/^Water: 3 of 8/)).toBeVisible();
  await expect(button(/^Activity: 20 of/)).toBeVisible();
  const { observations, procedures, installs, trackers } = cloud.data;

  return {
    page,
    cloud,
    button,
    back: () => page.getByRole('button', { name: 'Go Back' }).click(),
    plus: () => button('Increment tracker value').click(),
    tapPillar: () => button('Add 10 Minutes to Activity').click(),
    saved: () => expect(page.getByText('Saved', { exact: true })).toBeVisible(),
    received: (operation: string, count = 1) => expect.poll(() => cloud.requests(operation)).toHaveLength(count),

    /** A day's total on the server; durations in minutes. */
    total(name: string, day = new Date()) {
      // Reads the table anew on each call, so it can be polled.
      const quantities = observations.all().map(({ code, effectiveDateTime, valueQuantity }) => {
        return { code, date: effectiveDateTime, value: valueQuantity?.value ?? 0 };
      });
      // A duration counts in full on the day on which it ends. Without a period it is 0 minutes
      // long and matches no current day.
      const durations = procedures.all().map(({ code, performedPeriod: period }) => {
        return { code, date: period?.end, value: differenceInMinutes(period?.end ?? 0, period?.start ?? 0) };
      });
      return [...quantities, ...durations]
        .filter(({ code, date }) => code?.coding?.at(-1)?.display === name && isSameDay(date ?? 0, day))
        .reduce((sum, { value }) => sum + value, 0);
    },
    // Gives undefined fields while Water isn't installed, instead of throwing. It doesn't use
    // `this` and can be handed to `poll` as it is.
    waterInstall() {
      const { target, order } = installs.all().find(({ metricId }) => trackers.get(metricId)?.name === 'Water') ?? {};
      return { target, order };
    },
  };
}

const cases: Record<string, (app: Awaited<ReturnType<typeof openHome>>) => Promise<void>> = {
  async 'a new value whose response is lost or a 504 is stored once and shows as saved'(app) {
    const { page, cloud, button, total } = app;
    // Only today keeps its values, so the earlier days open at 0 and their first amount has to be
    // created.
    for (const each of cloud.data.observations.all())
      if (!isSameDay(each.effectiveDateTime ?? 0, new Date())) cloud.data.observations.remove(each.id);
    await button(/^Water:/).click();
    // Each round goes one day further back: index 0 is yesterday with the lost response, index 1
    // the day before with the 504. A value stored twice would give 6 instead of 3.
    for (const [index, mode] of (['lost', '504'] as const).entries()) {
      await button('Go to previous day').click();
      await page.getByLabel('Tracker value, 0').fill('3');
      cloud.mode(mode, { match: 'CreateObservation' });
      await page.keyboard.press('Enter');
      await app.saved();
      expect(total('Water', addDays(new Date(), -1 - index))).toBe(3);
    }
  },

  async '"Try Again" stores nothing twice when the day could not be read after a lost response'(app) {
    const { page, cloud, button } = app;
    await button(/^Water:/).click();
    // Emptying the day first makes the next tap create a value rather than update the existing 3.
    await page.getByLabel('Tracker value, 3').fill('0');
    await page.keyboard.press('Enter');
    await app.saved();
    cloud.mode('lost', { match: 'CreateObservation' });
    // With the response lost and reading impossible, the app can't find out whether the value
    // arrived, so it has to ask the user. After Try Again, 2 would mean that it was stored twice.
    cloud.mode('offline', { match: 'GetObservations' });
    await app.plus();
    await button('OK').click();
    cloud.mode('normal');
    await button('Try Again').click();
    await app.saved();
    expect(app.total('Water')).toBe(1);
  },

  async 'a tap whose response is lost counts once, without an alert'(app) {
    app.cloud.mode('lost', { match: /Procedure$/, times: 1 });
    await app.tapPillar();
    await expect.poll(() => app.total('Activity')).toEqual(30);
    // An alert could come late, so its absence counts only after the page has settled.
    await settled(app.page);
    await expect(app.button('OK')).toBeHidden();
    // A further tap shows that the app's own amount is right as well: 20 + 10 + 10.
    await app.tapPillar();
    await expect.poll(() => app.total('Activity')).toEqual(40);
  },

  async 'a pull to refresh during a slow save keeps both taps'(app) {
    const { page, cloud } = app;
    cloud.mode('slow', { match: /Procedure$/, delay: 4000, times: 1 });
    await app.tapPillar();
    await app.received('Procedure');
    await page.mouse.move(8, 150);
    await page.mouse.down();
    await page.mouse.move(8, 400, { steps: 5 });
    // The refresh starts when the mouse is released. Clearing just before that leaves only its
    // requests to be checked below.
    cloud.clear();
    await page.mouse.up();
    await app.received('GET /v1/accounts');
    await expect(app.button(/^Activity: 30 of/)).toBeVisible();
    await app.tapPillar();
    await expect.poll(() => app.total('Activity')).toEqual(40);
    // The values of the day must not be read while a save is under way, since an answer from
    // before the save could undo the tap on the screen.
    expect(cloud.requests('GetObservations')).toEqual([]);
  },

  async 'a tap that waits behind a slow save adds to a quick add that is stored first'(app) {
    app.cloud.mode('slow', { match: /Procedure$/, delay: 4000, times: 1 });
    await app.tapPillar();
    await app.received('Procedure');
    // This tap waits for the first save, and the quick add is stored before it. It must be added
    // to the amount found then: 20 + 10 + 15 + 10 = 55. Writing a total worked out at the time of
    // the tap would drop the 15.
    await app.tapPillar();
    await app.button(/^Activity: 40 of/).click();
    await app.button('Add Cardio').click();
    await expect.poll(() => app.total('Activity')).toEqual(55);
    await app.back();
    await expect(app.button(/^Activity: 55 of/)).toBeVisible();
  },

  async 'taps on either side of midnight count on their own days'(app) {
    const tomorrow = startOfDay(addDays(new Date(), 1));
    // One second before midnight, then midnight itself. Only the page's clock is changed, so today
    // ends with 20 + 10 and tomorrow has 10.
    await app.page.clock.setFixedTime(subSeconds(tomorrow, 1));
    await app.tapPillar();
    await app.page.clock.setFixedTime(tomorrow);
    await app.tapPillar();
    await expect.poll(() => [app.total('Activity'), app.total('Activity', tomorrow)]).toEqual([30, 10]);
  },

  async 'a tracker that is reopened during its save goes on from the new amount'(app) {
    app.cloud.mode('slow', { match: 'UpdateObservation', delay: 4000, times: 1 });
    await app.button(/^Water:/).click();
    for (let taps = 0; taps < 3; taps++) await app.plus();
    await app.back();
    await app.button(/^Water: 3/).click();
    await expect(app.page.getByLabel('Tracker value, 6')).toBeVisible();
    // Proves that the tracker was reopened during the save: the screen shows 3 + 3 = 6 while the
    // server still has 3. The next tap must make 7, not 4.
    expect(app.total('Water')).toBe(3);
    await app.plus();
    await app.saved();
    expect(app.total('Water')).toBe(7);
  },

  async 'reordering keeps a target that is still being saved'(app) {
    const { page, cloud } = app;
    // Keeps the target's save unfinished while the order is changed. Saving the order with the old
    // target of 8 would undo the 12, so target and order are checked together.
    cloud.mode('slow', { match: 'PUT', delay: 3000 });
    await app.button(/^Water:/).click();
    await page.getByLabel('Target Input').fill('12');
    await app.back();
    await page.getByLabel('Open Tracker Settings').click();
    await page.getByLabel('Reorder trackers').click();
    await page
      .getByTestId(/^tracker-settings-row-/)
      .filter({ hasText: 'Water' })
      .press('ArrowDown');
    await page.getByLabel('Save tracker order').click();
    await expect(page.getByLabel('Reorder trackers')).toBeVisible();
    await expect.poll(app.waterInstall).toEqual({ target: 12, order: 1 });
    await app.back();
    await expect(app.button(/^Water: 3 of 12/)).toBeVisible();
  },

  async 'a reload loses neither a tap nor a target that is still being typed'(app) {
    await app.button(/^Water:/).click();
    await app.plus();
    // The field is neither left nor confirmed, so the reload has to save the target by itself.
    await app.page.getByLabel('Target Input').fill('12');
    await app.page.reload();
    await expect.poll(() => [app.total('Water'), app.waterInstall().target]).toEqual([4, 12]);
    expect(app.cloud.requests('CreateObservation'), 'the value of the day grows').toEqual([]);
  },

  async 'a reload loses no change that waits behind a slow save'(app) {
    // Slows down both trackers, so that each has one change on its way and another one waiting
    // when the page reloads. The results are 20 + 10 + 10 and 3 + 1 + 1.
    app.cloud.mode('slow', { match: /^(Create|Update)/, delay: 5000 });
    await app.tapPillar();
    await app.received('Procedure');
    await app.tapPillar();
    await app.button(/^Water:/).click();
    await app.plus();
    await app.received('UpdateObservation');
    await app.plus();
    await app.page.reload();
    await expect.poll(() => [app.total('Activity'), app.total('Water')]).toEqual([40, 5]);
  },

  async 'a reload loses no quick add that waits for the throttle'(app) {
    await app.button(/^Activity: 20 of/).click();
    // Two clicks 50 ms apart: the second falls into the throttle and is still waiting at the
    // reload. Both count, so 20 + 15 + 15 = 50.
    await app.button('Add Cardio').click({ clickCount: 2, delay: 50 });
    await app.page.reload();
    await expect.poll(() => app.total('Activity')).toEqual(50);
  },

  async 'a reload stores neither a half-typed amount nor an emptied target'(app) {
    await app.button(/^Water:/).click();
    const amount = app.page.getByLabel('Tracker value, 3');
    await amount.fill('1');
    // As Firefox does by itself.
    await amount.evaluate((field) => addEventListener('pagehide', () => field.blur()));
    await app.page.reload();
    await app.button(/^Water: 3 of 8/).click();
    await app.page.getByLabel('Target Input').fill('');
    await app.page.reload();
    await expect(app.button(/^Water: 3 of 8/)).toBeVisible();
  },

  async 'a reload right after returning to the app loses neither a tap nor what another device has added'(app) {
    const { page, cloud } = app;
    await app.button(/^Water:/).click();
    await expect(page.getByLabel('Tracker value, 3')).toBeVisible();
    const water = cloud.data.observations
      .all()
      .find(
        ({ code, effectiveDateTime: date }) =>
          code?.coding?.at(-1)?.display === 'Water' && isSameDay(date ?? 0, new Date()),
      );
    assert(water?.valueQuantity);
    // Plays the other device by changing the server directly to 5, while the open tracker still
    // shows 3.
    cloud.data.observations.put({ ...water, valueQuantity: { ...water.valueQuantity, value: 5 } });
    cloud.clear();
    cloud.mode('slow', { match: 'GetObservations', delay: 4000 });
    // Returning to the app starts a slow read, and the tap and the reload both happen before its
    // answer. The tap must be added to the server's amount: 5 + 1 = 6. A result of 4 would have
    // overwritten the other device, and 5 would have lost the tap.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await app.plus();
    await page.reload();
    await expect.poll(() => app.total('Water')).toBe(6);
  },

  async 'a reload right after leaving a tracker keeps its new target'(app) {
    const { page, cloud } = app;
    await app.button(/^Water:/).click();
    await page.getByLabel('Target Input').fill('12');
    cloud.clear();
    // Holds back the list of trackers for four seconds, so that the reload comes before an answer
    // that could confirm the new target.
    cloud.mode('slow', { match: 'GET /v1/track-tiles', delay: 4000 });
    await app.back();
    await expect(page.getByLabel('Target Input')).toBeHidden();
    await page.reload();
    await expect(app.button(/^Water: 3 of/)).toBeVisible();
    expect(app.waterInstall().target).toBe(12);
  },

  async 'a tracker that was removed while it was open stays removed'(app) {
    const { page, cloud } = app;
    await app.button(/^Water:/).click();
    await expect(page.getByLabel('Tracker value, 3')).toBeVisible();
    const install = cloud.data.installs
      .all()
      .find(({ metricId }) => cloud.data.trackers.get(metricId)?.name === 'Water');
    assert(install);
    // Removes the tracker on the server while its screen is open. Returning to the app lets it
    // notice, but the screen must stay usable.
    cloud.data.installs.remove(install.id);
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(page.getByLabel('Target Input')).toBeVisible();
    await settled(page);
    await app.back();
    await expect(app.button(/^Water\s*Track It!/)).toBeVisible();
    await settled(page);
    // Leaving the screen must not save the tracker's settings, because a PUT would install it
    // again.
    expect(cloud.requests('PUT')).toEqual([]);
  },

  async 'a tracker that cannot be installed is reported once'(app) {
    const { page, cloud } = app;
    cloud.mode('500', { match: 'PUT' });
    // Opening a tracker that isn't in use yet installs it, and this PUT fails. One OK must be
    // enough to get rid of the error.
    await app.button(/^Music\s*Track It!/).click();
    await app.back();
    await app.button('OK').click();
    await settled(page);
    await expect(app.button('OK')).toBeHidden();
  },

  async 'a quick add whose response is lost while the day is read again is stored once'(app) {
    const { page, cloud } = app;
    await app.button(/^Activity: 20 of/).click();
    await expect(app.button('Add Cardio')).toBeVisible();
    cloud.mode('slow', { match: 'GetObservations', delay: 2000, times: 3 });
    cloud.mode('lost', { match: 'CreateProcedure', times: 1 });
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await app.button('Add Cardio').click();
    // Depending on which answer comes first, the app either reports a failure or finds the entry
    // by itself. Both are accepted, and the locator waits for whichever shows up.
    await expect(app.button('OK').or(page.getByLabel('Tracker value, 35'))).toBeVisible();
    if (await app.button('OK').isVisible()) {
      await app.button('OK').click();
      await app.button('Add Cardio').click();
      // After the alert, the user adds Cardio again and a second request goes out. It must not
      // store another entry: 20 + 15 = 35 in both branches, whereas 50 would be a duplicate.
      await app.received('CreateProcedure', 2);
    }
    expect(app.total('Activity')).toBe(35);
  },
};

test.describe('no tracker value is lost or counted twice', () => {
  // The key of each case is the title of its test. Every test gets its own page and server, so no
  // case sees the changes of another.
  for (const [name, run] of Object.entries(cases))
    test(name, async ({ page, cloud }) => run(await openHome(page, cloud)));
});
