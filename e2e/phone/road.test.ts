/*
 * Leads one phone through a whole visit: signing in, saving an amount, answering a comment,
 * booking a coach and signing out. Each step starts on the screen where the last one ended, so
 * steps can't be reordered or dropped freely. What reaches the server or the device later is
 * polled, and the rest is read from the screen.
 */
import { expect, test } from './test';

test('from the landing screen to signing out again', async ({ phone, cloud }) => {
  await phone.tap('Sign In');
  await phone.tap('Support');
  await expect.poll(() => phone.device.openedUrls.join()).toMatch(/^mailto:/);
  await phone.type(/^username/i, cloud.username);
  await phone.type('Password', 'Wrong1!password');
  await phone.tap('Sign In');
  await phone.see('Invalid Credentials');
  await phone.type('Password', cloud.password.slice(0, -1));
  // The password is completed and submitted in one busy stretch, so signing in works only if the
  // app submits the latest text and not the one that lacks a character.
  await phone.whileBusy(async () => (await phone.type('Password', cloud.password)).submit());

  await phone.see('My Trackers');
  // A second refusal would block notifications for good.
  expect(phone.device.notificationPrompts).toBe(1);

  await phone.tap(/^Fruit/);
  const amount = await phone.type(/^Tracker value/, '3');
  amount.submit();
  await phone.see('Saved');
  phone.back();
  await phone.view(/^Fruit: 3 of/);

  await phone.tap('notificationstab-button');
  await phone.doubleTap('notification-item-row-touchable-notification-reply-to-comment');
  await phone.tap('View Post');
  await phone.see('earlier comments');
  await phone.type('Add a comment', 'Hello from a phone');
  await phone.tap('Post');
  // Exactly one post also rules out that the comment was sent twice.
  await expect.poll(() => cloud.data.posts.where({ message: 'Hello from a phone' })).toHaveLength(1);
  phone.back();
  await phone.see('Replies to your comment');
  phone.back();
  await phone.loaded('View Post');

  await phone.tap('Home');
  await phone.tap('Everyday Habits');
  await phone.see('Eleven floors');
  phone.back();

  await phone.tap('Talk to a Coach');
  await phone.tap('Talk Now', 0);
  await phone.type('Name', 'Maya');
  await phone.type('Email', 'maya@example.org');
  await phone.type('Phone', '+1 202 555 0143');
  await phone.tap('Connect Now');
  await phone.see('All Set!');
  expect(cloud.data.expertBookings.all()).toHaveLength(1);
  phone.back();

  await phone.tap('Settings');
  await phone.tap('Log Out');
  await phone.see('Invitation required');
  expect(phone.device.secrets.get('session')).toBe('');
  expect(phone.device.hasCookies).toBe(false);
});

test.describe(() => {
  test.use({ locale: 'ar-EG', isSignedIn: true });
  // The amount 4,200 has to appear in Arabic digits with the Arabic separator.
  test('an Arabic phone starts in Arabic', async ({ phone }) => {
    await phone.see('٤٬٢٠٠');
  });
});
