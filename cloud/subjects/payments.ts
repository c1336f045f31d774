import { randomUUID } from 'node:crypto';
import type { Resolvers } from '../graphql';
import { layout } from '../pages/layout';
import { whole } from '../paging';
import { type Call, open, type Route, redirect } from '../routes';
import { t } from '../texts';

// The accounts into which the members' fees are paid, and the pages on which owners of circles set them up.

export const resolvers: Resolvers = {
  Query: {
    // Asking for another user's accounts gives an empty list and not an error.
    getStripeConnectAccounts: (_: unknown, { userId }: { userId: string }, { cloud, person }) =>
      whole(userId === person.id ? cloud.store.paymentsAccounts.where({ userId }) : []),
  },
  Mutation: {
    createCircleOwnerOnboardingLink: (_: unknown, _input: unknown, { cloud, person }) => {
      const { paymentsAccounts } = cloud.store;
      const [account] = paymentsAccounts.where({ userId: person.id });
      const linkCode = randomUUID();
      // The order of the spread matters. An existing account replaces the new id and the status
      // RESTRICTED with its own, so asking for another link neither adds an account nor resets it.
      // The link code comes last, so it replaces the earlier one and only the newest link works.
      paymentsAccounts.put({ id: randomUUID(), userId: person.id, status: 'RESTRICTED', ...account, linkCode });
      return { url: `${cloud.origin}/connect-account/onboarding/${linkCode}` };
    },
  },
};

const accountOf = ({ cloud, params }: Call) => cloud.store.paymentsAccounts.where({ linkCode: params.code })[0];

const path = '/connect-account/onboarding/:code';

export const routes: Route[] = [
  open(`GET ${path}`, (call) =>
    accountOf(call)
      ? layout(
          t('Get paid for your Circle'),
          `<form method="post"><article>
<p>${t('This page stands in for the payments provider. No real account is opened.')}</p>
<p><button name="outcome" value="COMPLETE">${t('Finish')}</button></p>
<p><button name="outcome" value="PENDING" class="quiet">${t('Finish, and wait for the review')}</button></p>
<p><a class="button quiet" href="/connect-account/return">${t('Leave without finishing')}</a></p>
<p><a class="button quiet" href="/connect-account/refresh">${t('Let this link expire')}</a></p>
</article></form>`,
        )
      : redirect('/connect-account/refresh'),
  ),
  open(`POST ${path}`, (call) => {
    const account = accountOf(call);
    if (!account) return redirect('/connect-account/refresh');
    // Any outcome other than COMPLETE, including a missing one, counts as PENDING.
    const status = call.fields.outcome === 'COMPLETE' ? 'COMPLETE' : 'PENDING';
    call.cloud.store.paymentsAccounts.put({ ...account, status, lastFour: '4242', linkCode: undefined });
    return redirect('/connect-account/return');
  }),
  open('GET /connect-account/return', () => layout(t('Thank you'), `<p>${t('You can go back to the app.')}</p>`)),
  open('GET /connect-account/refresh', () =>
    layout(t('This link has expired'), `<p>${t('The app requests a new one.')}</p>`),
  ),
];
