import { createHash } from 'node:crypto';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import axios from 'axios';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { startCloud, type TestCloud } from './testing';

let cloud: TestCloud;
afterEach(() => cloud.close());

/** An HTTP client that tells the status in place of rejecting. */
const clientOf = ({ address }: TestCloud, accessToken?: string, accountId = CONSUMER_ACCOUNT_ID) =>
  axios.create({
    baseURL: address,
    validateStatus: () => true,
    headers: accessToken ? { Authorization: `Bearer ${accessToken}`, 'Norvale-Account': accountId } : {},
  });

const createWeight = (value: number) => ({
  query: 'mutation Weigh($value: Float) { createObservation(observation: {valueQuantity: {value: $value}}) { id } }',
  variables: { value },
});
const weights = { query: '{ patient { observationsConnection { edges { node { id valueQuantity { value } } } } } }' };

describe('the data folder', () => {
  let folder: string;
  beforeEach(() => {
    folder = mkdtempSync(join(tmpdir(), 'cloud-'));
  });
  afterEach(() => rmSync(folder, { recursive: true }));

  test('a restart keeps data, session and password; a write cut short loses nothing', async () => {
    cloud = await startCloud({ folder });
    const { password } = cloud;
    const { accessToken } = cloud.signIn();
    const { data } = await clientOf(cloud, accessToken).post('/v1/graphql', createWeight(71.5));
    await cloud.close();
    writeFileSync(join(folder, 'cloud-2.json.new'), '{"people":[{"id"');

    cloud = await startCloud({ folder });
    expect(cloud.password).toBe(password);
    const answer = await clientOf(cloud, accessToken).post('/v1/graphql', weights);
    expect(answer.data.data.patient.observationsConnection.edges).toContainEqual({
      node: { id: data.data.createObservation.id, valueQuantity: { value: 71.5 } },
    });
  });

  test('a second server over the same folder overwrites nothing', async () => {
    cloud = await startCloud({ folder });
    const second = await startCloud({ folder });
    second.data.settings.put({ id: 'early', value: '' });
    second.data.save();
    cloud.data.settings.put({ id: 'late', value: '' });
    expect(() => cloud.data.save()).toThrow('Another server has written');
    await second.close();
  });
});

test('an expired token is refused until it is refreshed; a refused refresh ends the session', async () => {
  cloud = await startCloud();
  const signedIn = await clientOf(cloud).post('/idp/sign-in', { username: cloud.username, password: cloud.password });
  expect(signedIn.status).toBe(200);
  const { accessToken, refreshToken } = signedIn.data;
  const refresh = () =>
    clientOf(cloud).post(
      '/v1/oauth/token',
      new URLSearchParams({ grant_type: 'refresh_token', client_id: 'quorid-app', refresh_token: refreshToken }),
    );
  const statusWith = async (token: string) => (await clientOf(cloud, token).get('/v1/user')).status;

  expect(await statusWith(accessToken)).toBe(200);
  cloud.expireTokens();
  expect(await statusWith(accessToken)).toBe(401);
  const { data } = await refresh();
  expect(await statusWith(data.access_token)).toBe(200);

  expect((await clientOf(cloud, data.access_token).get('/v1/user/global-logout')).status).toBe(200);
  expect(await statusWith(data.access_token)).toBe(401);
  expect(await refresh()).toMatchObject({ status: 400, data: { error: 'invalid_grant' } });

  const noted = JSON.stringify(cloud.requests());
  for (const secret of [cloud.password, accessToken, refreshToken]) expect(noted).not.toContain(secret);
});

test("nobody reaches another person's records or accounts", async () => {
  cloud = await startCloud();
  const maya = clientOf(cloud, cloud.signIn().accessToken);
  const jonas = clientOf(cloud, cloud.signIn('jonas').accessToken);
  const { data } = await maya.post('/v1/graphql', createWeight(64));
  const { id } = data.data.createObservation;

  const remove = { query: 'mutation D($id: String!) { deleteObservation(id: $id) }', variables: { id } };
  expect((await jonas.post('/v1/graphql', remove)).data.data.deleteObservation).toBe(false);
  const patientId = cloud.data.observations.get(id)?.patientId;
  const read = { query: 'query P($id: String) { patient(id: $id) { id } }', variables: { id: patientId } };
  expect((await jonas.post('/v1/graphql', read)).data.data.patient).toBeNull();
  expect((await clientOf(cloud, cloud.signIn('jonas').accessToken, 'elsewhere').get('/v1/user')).status).toBe(403);
  expect((await maya.post('/v1/graphql', remove)).data.data.deleteObservation).toBe(true);
});

test.each([
  ['OIDC', 'lakeside'],
  ['SAML', 'harbor'],
])("single sign-on by %s with the organisation's own page", async (type, account) => {
  cloud = await startCloud();
  const client = clientOf(cloud);
  const { data: custom } = await client.get(`/auth/v1/api/client-id?subDomain=${account}`);
  const { clientId = custom.clientId, oidcIssuer } = custom.customIdentityProvider;
  expect(custom.customIdentityProvider.type).toBe(type);
  const provider = oidcIssuer ? (await client.get(`${oidcIssuer}/.well-known/openid-configuration`)).data : undefined;

  const verifier = 'a'.repeat(43);
  const query = new URLSearchParams({
    client_id: clientId,
    identity_provider: account,
    redirect_uri: 'kw-qd://signin',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  });
  const authorize = provider?.authorization_endpoint ?? `${cloud.address}/hosted/oauth2/authorize`;
  // The app looks where the authorization address leads before it opens a page.
  const { request } = await client.get(`${authorize}?${query}`);
  const returned = new URL(await cloud.signInOnPage(request.responseURL, 'jonas'));
  expect(returned.protocol).toBe('kw-qd:');

  const code = returned.searchParams.get('code') ?? '';
  const exchange = (codeVerifier: string) =>
    client.post(
      provider?.token_endpoint ?? '/hosted/oauth2/token',
      new URLSearchParams({
        grant_type: 'authorization_code',
        client_id: clientId,
        redirect_uri: 'kw-qd://signin',
        code,
        code_verifier: codeVerifier,
      }),
    );
  const { data: tokens } = await exchange(verifier);
  expect((await exchange(verifier)).status).toBe(400);
  const accessToken = provider
    ? (await client.post('/v1/tokens', { identityToken: tokens.id_token, targetNorvaleClientId: 'quorid-app' })).data
        .accessToken
    : tokens.access_token;
  expect((await clientOf(cloud, accessToken).get('/v1/user')).data.profile.givenName).toBe('Jonas');
});

test('pages of notifications have no gap and no row twice while rows come and go', async () => {
  cloud = await startCloud({ seed: 'manyNotifications' });
  const { accessToken, userId } = cloud.signIn();
  const query =
    'query Page($after: String) { notificationsForUser(after: $after) { edges { node { id } } pageInfo { endCursor hasNextPage } } }';
  const page = async (after: string | null) => {
    const { data } = await clientOf(cloud, accessToken).post('/v1/graphql', { query, variables: { after } });
    const { edges, pageInfo } = data.data.notificationsForUser;
    return { ids: edges.map(({ node }: { node: { id: string } }) => node.id), ...pageInfo };
  };
  const newestFirst = cloud.data.notifications
    .where({ userId })
    .sort((a, b) => Date.parse(b.time) - Date.parse(a.time))
    .map(({ id }) => id);

  const first = await page(null);
  cloud.data.notifications.remove(first.ids.at(-1));
  const news = {
    id: 'news',
    userId,
    __typename: 'HomeScreenNotification',
    fullText: 'New',
    time: new Date().toISOString(),
  };
  cloud.data.notifications.put(news);
  const second = await page(first.endCursor);
  const third = await page(second.endCursor);
  expect([...first.ids, ...second.ids, ...third.ids]).toEqual(newestFirst);
  expect(third).toMatchObject({ endCursor: null, hasNextPage: false });
});
