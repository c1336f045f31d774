/*
 * Sends one recognisable secret through each of the listed requests, lets them fail in three ways
 * and then looks for it wherever it could linger: the store, the recorded service calls, the
 * console and the browser's storage. The search is for plain text in their JSON.
 */
import { KWError, presentKWError } from '@/core/errors';
import { restApiClient } from '@/core/rest';
import { useAuthorizer } from '@/core/session';
import { store } from '@/core/store';
import { serviceCalls } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { openHook } from '@/testing';
import { usePendingInvitation } from './invitations/PendingInvitationContext';

// Use the web variant, because it writes to session storage.
jest.mock('@/platform/services/authentication', () => jest.requireActual('@/platform/services/authentication.web'));

/**
 * Must contain no character that JSON escapes, such as a quote, or the search would miss it.
 */
const secret = 'Hidden1!secret';
const username = 'maya';

/** The requests that the forms send, all with wrong credentials. */
function useAttempts(): (() => Promise<unknown>)[] {
  const authorizer = useAuthorizer();
  const { evcSignup } = usePendingInvitation();
  const invitation = { id: 'none', email: 'ida@example.org', account: 'lab', accountName: 'Lab' };
  // Wrapped in functions, so that nothing is sent before the test has set the server's mode.
  return [
    () => authorizer.signIn(username, secret),
    () => authorizer.signUp('Ida', 'Falk', username, 'no address', secret),
    () => authorizer.confirmSignUp(username, secret),
    () => authorizer.confirmPasswordReset(username, secret, secret),
    () => evcSignup(invitation, secret, 'ida', secret),
    () => restApiClient.verifyChallengeCode({ username, session: secret, code: secret }),
  ];
}

test.each([
  ['refuses', 'normal'],
  ['fails', '500'],
  ['does not respond', 'offline'],
] as const)('typed credentials are never stored or logged when the server %s', async (_, mode) => {
  // Set up before the hook is opened, so that whatever is logged from then on is caught.
  const written = (['log', 'warn', 'error'] as const).map((level) => jest.spyOn(console, level).mockImplementation());
  const { cloud, result } = await openHook(useAttempts, { as: null });
  const attempts = result.current;
  cloud.mode(mode);
  for (const attempt of attempts) {
    // An attempt that succeeds yields no `Error`, so the next line also proves that each one
    // fails.
    const failure = await attempt().catch((error) => error);
    expect(failure).toBeInstanceOf(Error);
    void presentKWError(new KWError(failure));
  }
  // One dialog per attempt shows that each failure was also presented before the search begins.
  expect(shownDialogs).toHaveLength(attempts.length);
  const kept = { ...localStorage, ...sessionStorage };
  const places = { state: store.getState(), calls: serviceCalls, written: written.map(({ mock }) => mock.calls), kept };
  // The place is part of the comparison, so a failing test names where the secret was found.
  for (const [place, content] of Object.entries(places))
    expect([place, JSON.stringify(content).includes(secret)]).toEqual([place, false]);
});
