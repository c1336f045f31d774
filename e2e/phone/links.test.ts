/*
 * Starts the app with an invitation link, then opens a second link while it runs, whose code must
 * appear.
 */
import { test } from './test';

test.use({ link: 'https://health.example/?invitationID=invitation-robin.hale%40example.org&evc=HARBOR_2047' });

test('an invitation starts the app, which then also opens the link that resets a password', async ({ phone }) => {
  await phone.see('Create a password');
  phone.openLink('kw-qd://open?forgot-password&username=jonas&resetCode=123456');
  await phone.see('123456');
});
