/*
 * Runs the e-mail link observer against a fake link source, the real store and a mocked navigation
 * container. Each test sets the auth status and the listeners, starts observing, then delivers a
 * link and checks which of confirming, navigating or showing a dialog took place. Where nothing
 * should happen, the test first lets pending work settle, because links are handled asynchronously
 * and an immediate check would pass too early.
 */
import { waitFor } from '@testing-library/react';
import { authExpiredSession, authSignIn, authSignOut, reset, store } from '@/core/store';
import { receiveLink, setInitialLink } from '@/platform/device/links.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { settled } from '@/testing/settled';
import { type ConfirmSignupLinkListener, observeEmailLinks } from './emailLinks';
import { navigationRef } from './navigationRef';

const confirmation = 'https://app.test/?confirm-signup&username=ana&code=123456';
const reset_ = 'https://app.test/?forgot-password&username=ana&resetCode=654321';

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
// The container counts as ready throughout, so navigation goes ahead without waiting for a ready
// event.
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
const confirm = jest.fn<Promise<void>, [string, string]>();
const listeners = new Set<ConfirmSignupLinkListener>();
/**
 * Does nothing until a test starts observing, so that the cleanup can always call it.
 */
let stop = () => {};

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing mocks removes recorded calls but keeps implementations, so the rejection set by the
  // failure test would otherwise carry over to later tests.
  confirm.mockResolvedValue();
  listeners.clear();
  setInitialLink(null);
  // Makes the auth status known with nobody signed in, which links need before they are followed.
  store.dispatch(authSignOut());
});
afterEach(() => stop());

const observe = () => {
  stop = observeEmailLinks(listeners, confirm);
};

test.each([
  ['web', confirmation],
  ['app', confirmation.replace('https://app.test/', 'kw-qd://open')],
])('a confirmation link for the %s confirms the account and navigates to sign-in', async (_, link) => {
  observe();
  receiveLink(link);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('onboarding/LoginScreen', { username: 'ana' }));
  expect(confirm).toHaveBeenCalledWith('123456', 'ana');
  expect(shownDialogs[0]).toMatchObject({
    title: 'You can now login!',
    message: 'The account for ana has been validated.',
  });
});

test('a screen that listens for the code receives it, and nothing else happens', async () => {
  const listener = jest.fn();
  listeners.add(listener);
  observe();
  receiveLink(confirmation);
  await waitFor(() => expect(listener).toHaveBeenCalledWith('123456'));
  await settled();
  expect(confirm).not.toHaveBeenCalled();
  expect(shownDialogs).toEqual([]);
});

test('a failed confirmation is shown', async () => {
  confirm.mockRejectedValue(Object.assign(new Error('no'), { code: 'CodeMismatchException' }));
  observe();
  receiveLink(confirmation);
  await waitFor(() => expect(shownDialogs[0]?.title).toBe('Invalid Code'));
  expect(navigate).not.toHaveBeenCalled();
});

test('a link that starts the app waits until it is known that nobody is signed in', async () => {
  // Returns the store to a state where the auth status is unknown, undoing the sign-out of the
  // setup. The link must be held until the sign-out below.
  store.dispatch(reset());
  setInitialLink(reset_);
  observe();
  await settled();
  expect(navigate).not.toHaveBeenCalled();
  store.dispatch(authSignOut());
  const params = { type: 'email', username: 'ana', code: '654321' };
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('onboarding/PasswordReset', params));
});

// A repeated code gives two values, 123456 and 000000, and is treated like a missing one. The last
// URL has valid parameters but neither of the two markers that select an action.
test.each([
  ['a parameter is missing', 'https://app.test/?confirm-signup&username=ana'],
  ['a parameter is empty', 'https://app.test/?forgot-password&username=ana&resetCode='],
  ['a parameter comes twice', `${confirmation}&code=000000`],
  ['it is another URL', 'https://app.test/?username=ana&code=123456'],
])('nothing happens when %s', async (_, url) => {
  observe();
  receiveLink(url);
  await settled();
  expect(confirm).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
});

// An expired session still has a user id, and it is the id that makes the observer ignore links.
test.each([
  ['signed in', authSignIn({ userId: 'ana' })],
  ['known from an expired session', authExpiredSession({ userId: 'ana' })],
])('links are ignored while the user is %s', async (_, action) => {
  store.dispatch(action);
  observe();
  receiveLink(confirmation);
  receiveLink(reset_);
  await settled();
  expect(confirm).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
});
