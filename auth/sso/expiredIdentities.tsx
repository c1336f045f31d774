import { first } from 'rxjs';
import { CONSUMER_ACCOUNT_ID } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { getAuthUserId, isAuthorizedObservable$ } from '@/core/store';

/** Reminds the user to relink an account whose linked identity has expired. */
export async function checkForExpiredIdentities() {
  const userId = getAuthUserId();
  try {
    const identities = (await restApiClient.getIdentities()).data.items;
    const expired = identities.filter(({ expiresAt }) => expiresAt && Date.parse(expiresAt) < Date.now());
    if (!expired.length) return;

    const { accounts } = (await restApiClient.getAccounts()).data;
    const issuers = await Promise.all(
      accounts
        .filter(({ id }) => id !== CONSUMER_ACCOUNT_ID)
        .map(async (account) => ({ account, issuer: await issuerOf(account.id) })),
    );
    const match = issuers.find(({ issuer }) => issuer && expired.some((identity) => identity.issuer === issuer));
    if (!match) return;
    const [{ toastHost }, { RelinkIdentityToast }] = await Promise.all([
      import('@/common/toast'),
      import('./RelinkIdentityToast'),
    ]);
    if (getAuthUserId() !== userId) return;
    // The issuer is the id, so that there is never more than one toast per issuer.
    const id = toastHost.add(<RelinkIdentityToast account={match.account} />, { id: match.issuer });
    // Remove it on sign-out, so that the next user doesn't see it.
    isAuthorizedObservable$.pipe(first((isAuthorized) => !isAuthorized)).subscribe(() => toastHost.remove(id));
  } catch {
    errorClient.leaveBreadcrumb('Failed to check for expired identities');
  }
}

/** The account's OpenID Connect issuer, or undefined if it uses another kind of sign-in or none. */
async function issuerOf(accountId: string) {
  try {
    const { customIdentityProvider } = (await restApiClient.getCustomAuthClient(accountId)).data;
    return customIdentityProvider?.type === 'OIDC' ? customIdentityProvider.oidcIssuer : undefined;
  } catch {
    return undefined;
  }
}
