/*
 * Exercises the passwordless login screen through its route map against a test cloud. The cases
 * are a missing user name, a corrected passcode, two overlapping e-mails, a failed account set-up
 * and a code that opens the screen. Outcomes are read from the cloud's recorded requests, the
 * tracked events, the dialogs and the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { restApiClient } from '@/core/rest';
import { store } from '@/core/store';
import { storage } from '@/platform/device/storage.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, navigation, openCloud, openScreens, passTapGuard, settled } from '@/testing';
import { PasswordlessLoginRouteMap } from '../routeMaps';
import { type PasswordlessLoginParams, passwordlessLoginRouteName } from '../routes';

let cloud: AppCloud;
beforeEach(async () => {
  // A new cloud for each test keeps one test's requests and passcodes out of the next.
  cloud = await openCloud({ as: null });
});

const open = (params: PasswordlessLoginParams) =>
  openScreens([PasswordlessLoginRouteMap], [passwordlessLoginRouteName, params], { cloud });

/**
 * Takes the first passcode in the order that all() returns, or an empty string if none has been
 * issued.
 */
const lastPasscode = () => cloud.data.codes.all().find(({ purpose }) => purpose === 'passcode')?.code ?? '';
/**
 * The $ leaves out passwordless-auth/verify, so that checking a passcode doesn't count as sending
 * an e-mail.
 */
const emails = () => cloud.requests(/passwordless-auth$/);
const next = () => screen.getByTestId('Next');

test('without a user name it goes back and sends no e-mail', async () => {
  await open({});
  await waitFor(() => expect(screen.queryByTestId('Next')).toBeNull());
  expect(emails()).toEqual([]);
});

test('a wrong passcode can be corrected', async () => {
  await open({ username: cloud.username });
  // Waiting for this event makes sure that the e-mail has been dealt with before a passcode is
  // entered.
  await waitFor(() => expect(callsTo('productAnalytics', 'track').flat()).toContain('Log In Email Sent'));
  const field = screen.getByLabelText('Passcode');
  fireEvent.change(field, { target: { value: '0' } });
  fireEvent.click(next());
  await screen.findByText('Invalid Passcode');
  fireEvent.change(field, { target: { value: lastPasscode() } });
  // The same button is pressed twice in quick succession, so the tap guard has to be passed before
  // the second press.
  passTapGuard();
  fireEvent.click(next());
  await waitFor(() => expect(store.getState().appState.authStatus.state).toBe('SignedIn'));
  // One set-up request, although the passcode was submitted twice.
  await waitFor(() => expect(cloud.requests('/auth/v1/setup')).toHaveLength(1));
});

test('a late response to the first e-mail does not replace the session of the second', async () => {
  // Keeps the first response back until respond() is called, while the request of the second visit
  // goes through.
  const respond = cloud.hold(/passwordless-auth$/);
  await open({ username: cloud.username });
  await waitFor(() => expect(emails()).toHaveLength(1));
  act(() => navigation.goBack());
  act(() => navigation.navigate(passwordlessLoginRouteName, { username: cloud.username }));
  // The first request is still without a status and the second has finished with 200. Calling
  // respond() now makes the older response arrive last.
  await waitFor(() => expect(emails().map(({ status }) => status)).toEqual([undefined, 200]));
  respond();
  await settled();
  fireEvent.change(screen.getByLabelText('Passcode'), { target: { value: lastPasscode() } });
  fireEvent.click(next());
  await waitFor(() => expect(store.getState().appState.authStatus.state).toBe('SignedIn'));
});

test('a failed account set-up shows an error, although the passcode was right', async () => {
  // The set-up fails once, while the check of the passcode is left to succeed.
  cloud.mode('500', { match: '/auth/v1/setup', times: 1 });
  await open({ username: cloud.username });
  await waitFor(() => expect(callsTo('productAnalytics', 'track').flat()).toContain('Log In Email Sent'));
  fireEvent.change(screen.getByLabelText('Passcode'), { target: { value: lastPasscode() } });
  fireEvent.click(next());
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(['Sorry about that!']));
  // The passcode was accepted, so the error must not be blamed on it.
  expect(screen.queryByText('Invalid Passcode')).toBeNull();
});

test('a code that opens the screen is checked against the session of its own e-mail', async () => {
  // Requests the e-mail outside the screen, then stores its user name and session, because the
  // route below brings nothing but the code.
  const { session } = await restApiClient.sendLoginEmail({ username: cloud.username, routeName: 'passcode' });
  await storage.multiSet([
    ['passwordless-username', cloud.username],
    ['passwordless-session', session],
  ]);
  // Forgets the requests made so far but not the issued codes, as lastPasscode still finds one
  // below.
  cloud.clear();
  await open({ challengeCode: lastPasscode() });
  // The code is submitted without a press, so the button is disabled already.
  expect(next().getAttribute('aria-disabled')).toBe('true');
  // Matching against an array of one entry also proves that the code was verified just once.
  await waitFor(() => expect(cloud.requests('passwordless-auth/verify')).toMatchObject([{ status: 200 }]));
});
