/*
 * Checks that a secret typed into a form is not left behind when the request fails. beforeAll
 * starts a cloud, loads the app's modules and collects the calls that the forms make in attempts.
 * For each kind of failure, the test runs them all, presents their errors as dialogs and then
 * searches the store, the recorded service calls, the console output and the browser's storage for
 * the secret.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { serviceCalls } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, startAppCloud } from '@/testing/startAppCloud';

// Puts the web implementation in place, so that the attempts run through its code.
jest.mock('@/platform/services/authentication', () => jest.requireActual('@/platform/services/authentication.web'));

const secret = 'Hidden1!secret';
const username = 'maya';

let cloud: AppCloud;
/** What the forms send; nothing of it is right. */
let attempts: (() => Promise<unknown>)[];
/**
 * These are types only and load nothing. The values are assigned in beforeAll, as static imports
 * would load the modules before the cloud has started.
 */
let present: typeof import('@/core/errors').presentKWError;
let KWError: typeof import('@/core/errors').KWError;
let store: typeof import('@/core/store').store;

beforeAll(async () => {
  // The page of Jest goes on timing a request that was cut off, and keeps Jest from ending.
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { set() {} });
  cloud = await startAppCloud();
  const { Authorizer, PendingInvitationContextProvider, usePendingInvitation } = await import('.');
  const { AuthorizerProvider } = await import('@/core/shared');
  const { restApiClient } = await import('@/core/rest');
  ({ presentKWError: present, KWError } = await import('@/core/errors'));
  ({ store } = await import('@/core/store'));

  const authorizer = new Authorizer();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AuthorizerProvider authorizer={authorizer}>
      <PendingInvitationContextProvider>{children}</PendingInvitationContextProvider>
    </AuthorizerProvider>
  );
  // evcSignup comes from a context, so the hook has to be rendered inside both providers.
  const { evcSignup } = renderHook(usePendingInvitation, { wrapper }).result.current;
  const invitation = { id: 'none', email: 'ida@example.org', account: 'lab', accountName: 'Lab' };
  attempts = [
    () => authorizer.signIn(username, secret),
    () => authorizer.signUp('Ida', 'Falk', username, 'no address', secret),
    () => authorizer.confirmSignUp(username, secret),
    () => authorizer.confirmPasswordReset(username, secret, secret),
    () => evcSignup(invitation, secret, 'ida', secret),
    () => restApiClient.verifyChallengeCode({ username, session: secret, code: secret }),
  ];
});
afterAll(() => cloud.close());

test.each([
  ['refuses', 'normal'],
  ['fails', '500'],
  ['does not answer', 'offline'],
] as const)('what somebody types to get in is kept and told nowhere when the server %s', async (_, mode) => {
  const written = (['log', 'warn', 'error'] as const).map((level) => jest.spyOn(console, level).mockImplementation());
  cloud.mode('normal');
  cloud.mode(mode);
  for (const attempt of attempts) {
    // Turns a rejection into a value. An attempt that succeeds by mistake yields no Error and
    // fails the next check.
    const failure = await attempt().catch((error) => error);
    expect(failure).toBeInstanceOf(Error);
    void present(new KWError(failure));
  }
  // One dialog for each of the six attempts. splice also empties the list, so the next row starts
  // from zero.
  expect(shownDialogs.splice(0)).toHaveLength(attempts.length);
  const kept = { ...localStorage, ...sessionStorage };
  const places = { state: store.getState(), calls: serviceCalls, written: written.map(({ mock }) => mock.calls), kept };
  // The place is part of the comparison, so that a failure tells where the secret was found.
  for (const [place, content] of Object.entries(places))
    expect([place, JSON.stringify(content).includes(secret)]).toEqual([place, false]);
});
