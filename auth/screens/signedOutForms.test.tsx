/*
 * Tests the forms used without a session: sign-in, confirmation, password reset and sign-up by
 * invitation. Each test opens a route on a newly seeded cloud, fills in fields by their labels and
 * checks the dialogs, the store or the requests. Codes that a user would get by e-mail are read
 * from the cloud's data, and links arrive through receiveLink. Where a special response is needed,
 * the service call is mocked instead.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import type { RouteTuple } from '@/common/navigation';
import { store } from '@/core/store';
import { receiveLink } from '@/platform/device/links.fake';
import { AuthenticationError, authManager } from '@/platform/services/authentication';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, navigation, openCloud, openScreens, passTapGuard, settled } from '@/testing';
import { ConfirmSignUpRouteMap, InviteCodeSignUpRouteMap } from '../routeMaps';
import {
  confirmSignUpRoute,
  forgotPasswordRoute,
  inviteCodeSignUpRoute,
  loginRoute,
  passwordResetRoute,
} from '../routes';

const password = 'Secret1!word';
let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud({ seed: 'unconfirmedAccount', as: null });
});

const open = (route: RouteTuple) => openScreens([ConfirmSignUpRouteMap, InviteCodeSignUpRouteMap], route, { cloud });

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, value: string) => fireEvent.change(field(label), { target: { value } });

/**
 * Reads the table at the time of the call, so call it only after the step that creates the code.
 * Without any code the result is empty.
 */
const newestCode = () => cloud.data.codes.all().at(-1)?.code ?? '';

/**
 * Submits with the Enter key, so it works the same for forms whose buttons have different titles.
 */
async function submit(label: string, value: string) {
  type(label, value);
  await act(async () => fireEvent.keyDown(field(label), { key: 'Enter' }));
}

test('the next sign-in attempt hides the banner, and one without a session re-enables the form', async () => {
  // The first attempt is refused, and all later ones succeed without giving a session. The third
  // submit shows that the form can be used again after such an answer.
  const signIn = jest
    .spyOn(authManager, 'signIn')
    .mockRejectedValueOnce(new AuthenticationError('Incorrect username or password.', 'NotAuthorizedException'))
    .mockResolvedValue({ state: 'SignedOut' });
  await open(loginRoute({ username: 'ana\t' }));
  await submit('Password', password);
  screen.getByText('Invalid Credentials');
  await submit('Password', password);
  expect(screen.queryByText('Invalid Credentials')).toBeNull();
  await submit('Password', password);
  // The route passed "ana" with a tab at the end, which must not reach the service.
  expect(signIn.mock.calls).toEqual(Array(3).fill(['ana', password]));
  expect(shownDialogs).toEqual([]);
});

test('a wrong confirmation code can be reported from the second time on', async () => {
  await open(confirmSignUpRoute({ username: 'robin', password, resendAutomatically: false, fromScreen: 'Login' }));
  for (const code of ['12345', '123456']) await submit('Confirmation Code', code);
  await waitFor(() => expect(shownDialogs).not.toEqual([]));
  await submit('Confirmation Code', '654321');
  await waitFor(() => expect(shownDialogs.length).toBeGreaterThan(1));
  // Three submits lead to two dialogs: the entry with five digits gives none and doesn't count as
  // a wrong code. "Report" is offered with the second dialog, not the first.
  expect(shownDialogs.map(({ title, texts }) => [title, ...texts])).toEqual([
    ['Invalid Code', 'OK'],
    ['Invalid Code', 'Report', 'OK'],
  ]);
});

test('the confirmation screen sends the e-mail silently, and its link signs in', async () => {
  const username = 'robin';
  await open(
    confirmSignUpRoute({ username, password: cloud.password, resendAutomatically: true, fromScreen: 'Login' }),
  );
  // Wait for the address to be shown before newestCode() reads the code for the link.
  await screen.findByText(/^r.*@e/);
  await act(async () => receiveLink(`https://app.test/?confirm-signup&username=${username}&code=${newestCode()}`));
  await waitFor(() => expect(store.getState().appState.authStatus.state).toBe('SignedIn'));
  // toMatchObject also compares the length of an array, so this proves that there was a single
  // sign-in request.
  expect(cloud.requests('/idp/sign-in')).toMatchObject([{ body: { username }, status: 200 }]);
  expect(shownDialogs).toEqual([]);
});

test('a rejected request for a reset code does not reveal that there is no such account', async () => {
  // The service says plainly that the user doesn't exist. The form has to answer with the same
  // neutral sentence as for a real account, and without a dialog.
  const refusal = new AuthenticationError('No', 'UserNotFoundException');
  const resetRequest = jest.spyOn(authManager, 'forgotPassword').mockRejectedValue(refusal);
  await open(forgotPasswordRoute());
  await submit('Username or Email', 'nobody ');
  await screen.findByText(/^If you have a valid account we have sent a password reset code by email/);
  expect(shownDialogs).toEqual([]);

  // Whoever leaves before the response stays away.
  act(() => navigation.goBack());
  fireEvent.keyDown(field('Username or Email'), { key: 'Enter' });
  act(() => navigation.goBack());
  await settled();
  expect([resetRequest.mock.calls.length, currentRouteName()]).toEqual([2, 'app']);
});

test('a pasted reset code loses its blank, and the link in the e-mail fills in the code on an open screen', async () => {
  await open(passwordResetRoute({ username: 'ana', type: 'email' }));
  type('Code', '1 ');
  expect(field('Code').value).toBe('1');
  // The link names the user of the open screen, so its code replaces the typed "1".
  await act(async () => receiveLink('https://app.test/?forgot-password&username=ana&resetCode=654321'));
  await screen.findByText('Enter your new password in the form below.');
  expect(field('Code').value).toBe('654321');
});

test('an unconfirmed sign-up shows an error, and the next attempt uses another user name', async () => {
  // The request itself succeeds; only the flag in the response says that the account was not
  // confirmed.
  const signUp = jest.spyOn(axios, 'post').mockResolvedValue({ data: { userConfirmed: false } });
  const invitation = { id: 'one', email: 'ida@example.org', account: 'lab', accountName: 'Lab' };
  await open(inviteCodeSignUpRoute({ invitation, evc: 'CODE' }));
  // Four submits, but just two requests: the empty and the weak password are stopped in the form.
  for (const typed of ['', 'weak', password, password]) await submit('Password', typed);
  const names = signUp.mock.calls.map(([, body]) => Object(body).username);
  // The user name is generated, not typed: seven hexadecimal digits for each request. The anchors
  // also make sure that there are exactly two.
  expect(names.join()).toMatch(/^[0-9a-f]{7},[0-9a-f]{7}$/);
  expect(names[0]).not.toBe(names[1]);
  expect(shownDialogs.at(-1)?.title).toBe('Error Confirming User Signup');
});

test('a confirmation link that is opened twice succeeds twice, and leaves the sign-in to the user', async () => {
  await open(loginRoute());
  await authManager.resendConfirmation('robin');
  const code = newestCode();
  // The same code is used both times, as when somebody taps the link in the e-mail again.
  for (const expected of [1, 2]) {
    await act(async () => receiveLink(`https://app.test/?confirm-signup&username=robin&code=${code}`));
    await waitFor(() => expect(shownDialogs).toHaveLength(expected));
  }
  expect(shownDialogs.map(({ title }) => title)).toEqual(['You can now login!', 'You can now login!']);
  expect(await authManager.authStatus()).toEqual({ state: 'SignedOut' });
  // Confirming returns tokens, and confirmSignUp doesn't wait for their revocation. The session
  // may therefore disappear a little later than the dialog shows up.
  await waitFor(() => expect(cloud.data.sessions.where({ userId: 'robin' })).toEqual([]));
});

describe('after a lost response the same input signs in, because it has been stored', () => {
  const newPassword = 'Another1!word';
  // The routes are functions because the table is built while the tests are being collected, when
  // beforeEach has not yet assigned the cloud. They run inside the test, where they can create a
  // code or an invitation first.
  const forms: Record<string, { request: string; label: string; button: string; route: () => Promise<RouteTuple> }> = {
    'a new password': {
      request: 'confirm-password-reset',
      label: 'New Password',
      button: 'Change Password',
      async route() {
        await authManager.forgotPassword('jonas');
        // The blank after the name is deliberate input: the sign-in that follows has to work in
        // spite of it.
        return passwordResetRoute({ username: 'jonas ', type: 'email', code: newestCode() });
      },
    },
    'a sign-up by invitation': {
      request: 'api/signup',
      label: 'Password',
      button: 'Set Password',
      async route() {
        const invitation = { id: 'one', email: 'ida@example.org', code: 'CODE', accountId: 'lab', projectId: 'sleep' };
        // Here the request reaches the cloud, so the invitation must exist there, be unused and
        // not have expired.
        cloud.data.invitations.put({ ...invitation, accepted: false, expiresAt: '2999-01-01' });
        return inviteCodeSignUpRoute({
          invitation: { ...invitation, account: 'lab', accountName: 'Lab' },
          evc: 'CODE',
        });
      },
    },
  };

  test.each(Object.entries(forms))('%s', async (_, { request, label, button, route }) => {
    await open(await route());
    // The server handles the request, but its response is lost. With times: 1 this affects the
    // first press only, so the second meets a server that has already stored the input.
    cloud.mode('lost', { match: request, times: 1 });
    type(label, newPassword);
    const press = async () => fireEvent.click(await screen.findByText(button));
    await press();
    await waitFor(() => expect(shownDialogs).toHaveLength(1));
    act(() => shownDialogs[0]?.press('OK'));
    passTapGuard();
    await press();
    await waitFor(() => expect(store.getState().appState.authStatus.state).toBe('SignedIn'));
    // The count is still one: the repeated request raised no error of its own.
    expect(shownDialogs).toHaveLength(1);
  });
});
