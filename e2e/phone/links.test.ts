import { test } from './test';

test('links in e-mails open an invitation and the reset of a password', async ({ phone }) => {
  await phone.see('Invitation required');
  phone.openLink('https://health.example/?invitationID=invitation-robin.hale%40example.org&evc=HARBOR_2047');
  await phone.see('Create a password');
  phone.openLink('kw-qd://open?forgot-password&username=jonas&resetCode=123456');
  await phone.see('123456');
});
