/*
 * Walks through the booking dialog on a phone-sized page, once by pointer and once by keyboard.
 * Both tests sign in, pick an expert and move on with the footer button, running `passTapGuard` in
 * the page before each press of it. The first pays twice, with a refused card and then an accepted
 * one, and ends by counting the stored bookings. The second follows the focus from step to step
 * and then goes back to look for the chosen time.
 */
import type { Locator } from '@playwright/test';
import { passTapGuard } from '../testing/passTapGuard';
import { signIn } from './app';
import { expect, test } from './test';

test.use({ viewport: { width: 360, height: 844 } });

test('a user books a video call from the home screen, after a first card was refused', async ({ page, cloud }) => {
  const next = async () => {
    await page.evaluate(passTapGuard);
    await page.getByTestId('dialog-footer-next-button').click();
  };
  async function payWith(card: string) {
    const number = page.getByLabel('Credit Card');
    await number.fill(card);
    // Text wider than the field makes `scrollWidth` exceed `clientWidth`, so a difference of 0
    // means that all digits are in view at a page width of 360.
    expect(await number.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
    await page.getByLabel('MM / YY').fill('1240');
    await page.getByLabel('CVC').fill('123');
    await next();
  }
  await signIn(page, cloud);
  await page.getByText('Talk to a Coach').click();
  // The second expert, who takes cards. The first is free.
  await page.getByRole('button', { name: 'Talk Now' }).nth(1).click();
  await page.getByLabel('Name').fill('Maya');
  await page.getByLabel('Email').fill('maya@example.org');
  await next();
  await payWith('4000 0000 0000 0001');
  await expect(page.getByText('Your card was declined due to insufficient funds.')).toBeVisible();
  await page.getByText('Retry').click();
  // Not awaited here: the listener must exist before the payment that opens the window.
  const videoPage = page.waitForEvent('popup');
  await payWith('4242 4242 4242 4242');
  await expect((await videoPage).getByText('This local server connects no calls')).toBeVisible();
  await page.bringToFront();
  await page.getByText('Open again').waitFor();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Two payments were submitted, but one booking may exist.
  expect(cloud.data.expertBookings.all()).toHaveLength(1);
});

test('by keyboard, each step starts at its heading, and going back keeps the chosen time', async ({ page, cloud }) => {
  const heading = (name: string) => page.getByRole('heading', { name });
  // A locator is looked up anew at each use, so this finds the slot as drawn after a return.
  const chosen = page.getByRole('button', { pressed: true });
  async function press(button: Locator) {
    await button.waitFor();
    await page.evaluate(passTapGuard);
    await button.press('Enter');
  }
  const next = () => press(page.getByTestId('dialog-footer-next-button'));
  const schedule = () => press(page.getByRole('button', { name: 'Schedule' }).nth(1));

  await signIn(page, cloud);
  await press(page.getByRole('button', { name: 'Talk to a Coach' }));
  await expect(heading('Our Experts')).toBeFocused();
  await schedule();
  await expect(heading('Pick your time')).toBeFocused();
  await press(page.getByTestId('paginator-next'));
  await page.getByTestId('time-slot-title').first().click();
  await next();
  await expect(heading('Your Information')).toBeFocused();
  await page.getByLabel('Name').fill('Maya');
  await page.getByLabel('Email').fill('maya@example.org');
  await next();
  // This step has no title.
  await expect(heading('$2.50 USD/min')).toBeFocused();

  await page.keyboard.press('Escape');
  await expect(heading('Your Information')).toBeVisible();
  await page.goBack();
  await expect(chosen).toBeVisible();
  await page.keyboard.press('Escape');
  await schedule();
  await expect(chosen).toBeVisible();
});
