/*
 * Runs the check against a stubbed REST client and reads the outcome from a rendered `ToastHost`.
 * Before each test a user is signed in, four accounts are offered and all but one of them get an
 * identity provider. Each test then supplies only the identities, so a toast depends on their
 * expiry and issuer alone.
 */
import { act, render, screen } from '@testing-library/react';
import type { AxiosResponse } from 'axios';
import { restApiClient } from '@/core/rest';
import { authSignIn, authSignOut, store } from '@/core/store';
import { ToastHost } from '@/platform/views/toastHost';
import { checkForExpiredIdentities } from './expiredIdentities';

const response = <Data,>(data: Data) => ({ data }) as AxiosResponse<Data>;
const issuer = 'https://sign-in.lakeside.example';
const day = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

const identities = jest.spyOn(restApiClient, 'getIdentities');
const accounts = jest.spyOn(restApiClient, 'getAccounts');
const toasts = () => screen.queryAllByText(/login has expired/);

beforeEach(() => {
  store.dispatch(authSignIn({ userId: 'ana' }));
  accounts.mockResolvedValue(
    response({ accounts: ['norvaleovra', 'closed', 'clinic', 'lakeside'].map((id) => ({ id, name: id })) }),
  );
  jest.spyOn(restApiClient, 'getCustomAuthClient').mockImplementation(async (id) => {
    // One account whose lookup fails must not stop the search, because the check treats it as
    // having no issuer.
    if (id === 'closed') throw new Error('400');
    // The SAML account carries the same issuer and comes before `lakeside`. If its type were
    // ignored, the toast would name `clinic` instead.
    const type = id === 'clinic' ? 'SAML' : 'OIDC';
    return response({ clientId: id, customIdentityProvider: { type, clientId: id, oidcIssuer: issuer } });
  });
  render(<ToastHost />);
});

test('expired identities of one issuer show one toast, which is removed on sign-out', async () => {
  identities.mockResolvedValue(
    response({
      items: [
        { issuer, expiresAt: inDays(-1) },
        { issuer, expiresAt: inDays(-2) },
      ],
    }),
  );
  await act(checkForExpiredIdentities);
  // The second run adds its toast under the same id, the issuer, so there is still only one.
  await act(checkForExpiredIdentities);
  expect(toasts().map((toast) => toast.textContent)).toEqual([expect.stringContaining('Your lakeside login')]);
  act(() => void store.dispatch(authSignOut()));
  expect(toasts()).toEqual([]);
});

// An identity without `expiresAt` counts as still good.
test.each([
  ['are still good', [{ issuer, expiresAt: inDays(1) }, { issuer }]],
  ['belong to no account', [{ issuer: 'https://other.example', expiresAt: inDays(-1) }]],
])('identities that %s show no toast', async (_, items) => {
  identities.mockResolvedValue(response({ items }));
  await act(checkForExpiredIdentities);
  expect(toasts()).toEqual([]);
});
