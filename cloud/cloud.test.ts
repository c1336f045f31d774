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
    writeFileSync(join(folder, 'cloud.json.new'), '{"people":[{"id"');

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
