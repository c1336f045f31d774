/*
 * Checks the requests that `WearablesSyncConfig` sends and how it treats the responses. The
 * adapter in `service` adds each request's config to the shared `sent` and answers with the given
 * status and data. The tests look at `sent[0]` after a single call, so `beforeEach` has to empty
 * the array first.
 */
import axios, { type InternalAxiosRequestConfig } from 'axios';
import { WearablesSyncConfig } from './WearablesSyncConfig';

const sent: InternalAxiosRequestConfig[] = [];
const logger = { error: jest.fn(), info: jest.fn() };

function service(status = 200, data?: unknown, baseURL = 'https://api.example/v1') {
  const client = axios.create({
    baseURL,
    adapter: async (config) => {
      sent.push(config);
      return { status, data, config, statusText: '', headers: {} };
    },
  });
  return new WearablesSyncConfig({ client, logger });
}

beforeEach(() => {
  sent.length = 0;
  logger.error.mockClear();
});

test.each([
  ['https://api.example/v1', 'https://api.example/v1/wearables?include='],
  ['https://api.example', 'https://api.example/v1/wearables?include='],
  ['https://api.example/v1/', 'https://api.example/v1/v1/wearables?include='],
])('lists the integrations with the base URL %s', async (baseURL, url) => {
  await service(200, undefined, baseURL).getWearableIntegrations();
  // The empty `include` list joins to an empty string, which axios keeps in the query, while it
  // leaves out the undefined `appId` and `appVersionNumber`.
  expect(axios.getUri(sent[0])).toBe(url);
});

const now = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/);
/**
 * Subtracting from 0 gives 0 in UTC, where a unary minus would give -0. The sent body has been
 * through JSON, which writes -0 as 0, and `toEqual` tells the two apart.
 */
const timezoneOffset = 0 - new Date().getTimezoneOffset();
test.each<[string, (config: WearablesSyncConfig) => Promise<unknown>, string, unknown]>([
  [
    'turns on',
    (config) => config.toggleWearableIntegration('a/b', true, { appId: 'app' }),
    '/wearables/a%2Fb',
    { enabled: true, meta: { syncBeginTimestamp: now, timezoneOffset, appId: 'app' } },
  ],
  [
    'turns on from a given time',
    (config) => config.toggleWearableIntegration('a', true, { syncBeginTimestamp: 'then' }),
    '/wearables/a',
    { enabled: true, meta: { syncBeginTimestamp: 'then', timezoneOffset } },
  ],
  ['turns off', (config) => config.toggleWearableIntegration('a', false), '/wearables/a', { enabled: false }],
  [
    'records a sync',
    (config) => config.setLastSync('a', 'then'),
    '/wearables/a',
    { lastSync: 'then', status: 'SYNCING' },
  ],
  [
    'records a failed sync',
    (config) => config.setLastSync('a', 'then', 'API_RATE_LIMIT'),
    '/wearables/a',
    { lastSync: 'then', status: 'FAILURE', failureCode: 'API_RATE_LIMIT' },
  ],
])('%s', async (_, call, url, body) => {
  await call(service());
  expect(sent[0]?.url).toBe(url);
  // JSON drops undefined fields, so turning off sends no `meta`, and a successful sync no
  // `failureCode`.
  expect(JSON.parse(sent[0]?.data)).toEqual(body);
});

test('an integration keeps only the fields that the app knows', async () => {
  const known = { ehrId: 'a', ehrType: 'oura', name: 'Oura', enabled: true, supportedSyncTypes: [], syncTypes: [] };
  const response = { items: [{ ...known, failureCode: 'AUTH_FAILURE' }] };
  // `toEqual` ignores undefined properties, so the copied but absent `status`, `lastSync` and
  // `meta` make no difference.
  expect(await service(200, response).getWearableIntegrations()).toEqual({ items: [known] });
});

test('an unexpected status is logged and then thrown', async () => {
  const config = service(202);
  await expect(config.toggleWearableIntegration('a', true)).rejects.toThrow(
    'Unexpected status code from toggling wearable: 202',
  );
  expect(logger.error).toHaveBeenCalledWith('Error occurred toggling wearable', expect.any(Error), 'a');
  // Toggling accepts 204 as well as 200, and a response without data resolves to undefined.
  await expect(service(204).toggleWearableIntegration('a', true)).resolves.toBeUndefined();
});
