/** @jest-environment node */

import { setImmediate } from 'node:timers/promises';
import { type ApolloClient, gql, type TypedDocumentNode } from '@apollo/client';
import { KWError } from '@/core/errors';
import { isOutcomeUnknown } from '@/core/errors/isOutcomeUnknown';
import { errorClient } from '@/core/monitoring';
import { REQUEST_TIME_LIMIT, restApiClient } from '@/core/rest';
import { getAuthUserId, reset, store } from '@/core/store';
import { goToBackground } from '@/platform/device/appState.fake';
import type { CrashReport } from '@/platform/services/crashReporter';
import { callsTo } from '@/platform/services/serviceCalls';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { settled } from '@/testing/settled';
import { OvraDataDocument } from '../healthProfileDocuments.generated';
import {
  GetAccountsQueryDocument,
  GetIncompleteActivitiesCountDocument,
  GetProgramEnrollmentsDocument,
  GetSortedByDateObservationConnectionsByTypeQueryDocument,
  UserQueryDocument,
} from '../mainApiDocuments.generated';
import { ovraDataCodes } from '../observationFragments';
import { createClient, GraphQlEndpoint, getApollo, setApolloClient } from '.';

let cloud: AppCloud;
let client: ApolloClient;
beforeEach(async () => {
  cloud = await openCloud();
  restApiClient.setRefreshAuthHandler(() => cloud.openSession());
  client = createClient();
});

afterEach(() => jest.useRealTimers());

const reports = () => callsTo('crashReporter', 'notify').map(([report]) => report as CrashReport);
const batches = () => cloud.requests().map(({ operations }) => operations);

describe('queries issued together', () => {
  const three = (context?: object) =>
    Promise.all([
      client.query({ query: GetAccountsQueryDocument }),
      client.query({ query: GetIncompleteActivitiesCountDocument, context }),
      client.query({ query: GetProgramEnrollmentsDocument }),
    ]);

  test('are sent as one request', async () => {
    await three();
    expect(batches()).toEqual([['GetAccountsQuery', 'GetIncompleteActivitiesCount', 'GetProgramEnrollments']]);
  });

  test('are batched except for one with noBatch', async () => {
    await three({ noBatch: true });
    expect(batches()).toHaveLength(2);
    expect(batches()).toContainEqual(['GetIncompleteActivitiesCount']);
  });

  test('are batched except for one in another account, even when it is retried', async () => {
    cloud.expireTokens();
    await three({ owningAccountId: 'lakeside' });
    const accounts = cloud.requests().map(({ headers, operations }) => [headers['norvale-account'], operations.length]);
    expect(accounts.sort()).toEqual([
      ['lakeside', 1],
      ['lakeside', 1],
      ['norvaleovra', 2],
      ['norvaleovra', 2],
    ]);
  });

  test('fail together, and each is reported', async () => {
    cloud.mode('401');
    const failure = await three().catch((refusal) => refusal);
    await settled();
    expect(reports()).toHaveLength(3);
    // A screen that shows the failure must not report it again.
    errorClient.notify(failure);
    expect(reports()).toHaveLength(3);
  });
});

test('in the background, queries need no timer to be sent', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  goToBackground();
  await client.query({ query: GetAccountsQueryDocument });
  expect(batches()).toEqual([['GetAccountsQuery']]);
});

test.each([
  ['Marketplace', 'omit', '/api/v1/marketplace/graphql'],
  ['MarketplaceAuthed', 'include', '/api/v1/marketplace/authenticated/graphql'],
  ['Based', 'include', '/v1/graphql'],
] as const)('%s has its own URL and cookies', async (endPoint, credentials, path) => {
  const sent = jest.spyOn(globalThis, 'fetch');
  const context = { endPoint: GraphQlEndpoint[endPoint] };
  await client.query({ query: GetAccountsQueryDocument, context }).catch(() => {}); // the marketplace has no accounts
  expect(sent).toHaveBeenCalledWith(`${cloud.origin}${path}`, expect.objectContaining({ credentials }));
  expect(cloud.requests()[0]?.headers.authorization).toBeDefined();
  sent.mockRestore();
});

test('an expired token is refreshed silently', async () => {
  cloud.expireTokens();
  const { data } = await client.query({ query: GetAccountsQueryDocument });
  expect(data?.accounts).not.toHaveLength(0);
  const ids = cloud.requests().map(({ headers }) => headers['norvale-correlation-id']);
  expect(new Set(ids).size).toBe(2);
  expect(reports()).toEqual([]);
});

test('a token refused twice fails the operation, with one report', async () => {
  cloud.mode('401');
  await expect(client.query({ query: GetAccountsQueryDocument })).rejects.toMatchObject({ statusCode: 401 });
  expect(cloud.requests()).toHaveLength(2);
  expect(reports().map(({ metadata }) => metadata)).toEqual([
    {
      request: expect.objectContaining({
        userId: getAuthUserId(),
        correlationId: cloud.requests()[1]?.headers['norvale-correlation-id'],
        client_id: 'quorid-app',
      }),
      response: expect.objectContaining({ status: 401 }),
    },
  ]);
});

test('an operation issued before the first sign-in waits for it', async () => {
  store.dispatch(reset());
  const query = client.query({ query: GetAccountsQueryDocument });
  await settled();
  expect(cloud.requests()).toEqual([]);
  const { userId } = cloud.openSession('jonas');
  await query;
  expect(cloud.requests()).toMatchObject([{ userId }]);
});

test('the report of a rejected mutation contains neither e-mail address nor weight', async () => {
  const message =
    'Variable "$weight" got invalid value 82.5 for maya@example.org (d41c7a2e-0000-4000-8000-00000000000a)';
  const mutation = gql`mutation Weigh($weight: Float, $email: String) { createGoal(weight: $weight, email: $email) }`;
  const sent = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json([{ errors: [{ message }] }]));
  const variables = { weight: 82.5, email: 'maya@example.org' };
  await expect(client.mutate({ mutation, variables })).rejects.toThrow(message);
  sent.mockRestore();
  const [report, ...others] = reports();
  expect(others).toEqual([]);
  expect(report).toMatchObject({ failure: { message: 'Weigh operation failed' }, groupingHash: 'Weigh' });
  expect(report?.metadata.graphql).toMatchObject({
    operation: expect.stringContaining('mutation Weigh'),
    errors: [{ message: 'Variable <text> got invalid value <number> for <e-mail> (<id>)' }],
  });
  expect(JSON.stringify(report)).not.toMatch(/82\.5|maya@|Bearer/);
});

test.each([
  [
    'an empty list of errors',
    () => Response.json([{ data: { accounts: [] }, errors: [] }]),
    ['request response graphql'],
  ],
  [
    'an error status with GraphQL errors',
    () => Response.json({ errors: [{ message: 'No' }] }, { status: 400 }),
    ['request response', 'request response graphql'],
  ],
  ['an HTML page instead of results', () => new Response('<html>'), ['request response']],
])('%s is reported', async (_, createResponse, sections) => {
  const sent = jest.spyOn(globalThis, 'fetch').mockResolvedValue(createResponse());
  await Promise.allSettled([client.query({ query: GetAccountsQueryDocument })]);
  sent.mockRestore();
  expect(reports().map(({ metadata }) => Object.keys(metadata).join(' '))).toEqual(sections);
});

test('a reporter that throws does not change what the caller receives', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  client = createClient(() => {
    throw new Error('No reports today');
  });
  cloud.mode('500');
  await expect(client.query({ query: GetAccountsQueryDocument })).rejects.toMatchObject({ statusCode: 500 });
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test('a list ends after its last page, and its posts open without a request', async () => {
  type Posts = { postsV2: { edges: { node: { id: string } }[]; pageInfo: { endCursor: string | null } } };
  const query: TypedDocumentNode<Posts, { after?: string }> = gql`
    query Posts($after: String) {
      postsV2(filter: { parentId: "circle-lakeside" }, first: 2, after: $after) {
        edges { node { id ... on ActivePost { message } } }
        pageInfo { endCursor }
      }
    }
  `;
  await client.query({ query });
  const list = client.watchQuery({ query });
  const watch = list.subscribe(() => {});
  const cursor = () => client.readQuery({ query })?.postsV2.pageInfo.endCursor;
  for (let after = cursor(); after; after = cursor()) await list.fetchMore({ variables: { after } });
  const edges = client.readQuery({ query })?.postsV2.edges ?? [];
  const posts = cloud.data.posts.where({ parentId: 'circle-lakeside' });
  expect(edges).toHaveLength(posts.length);
  expect(cloud.requests()).toHaveLength(Math.ceil(posts.length / 2));

  cloud.clear();
  const post = gql`query Post($id: ID!) { post(id: $id) { id ... on ActivePost { message } } }`;
  await client.query({ query: post, variables: { id: edges[1]?.node.id } });
  expect(cloud.requests()).toEqual([]);
  watch.unsubscribe();
});

const date = 'lt2100-01-01';
const healthProfile = (userId: string) => ({
  query: OvraDataDocument,
  variables: { ...ovraDataCodes, userId, date },
});

test('loading the record of a user leaves their cached health profile complete', async () => {
  const userId = getAuthUserId();
  await client.query(healthProfile(userId));
  await client.query({ query: UserQueryDocument, variables: { userId } });
  expect(client.readQuery(healthProfile(userId))).not.toBeNull();
});

test('a weight written through its own list shows in the health profile', async () => {
  const profile = healthProfile(getAuthUserId());
  const weights = {
    query: GetSortedByDateObservationConnectionsByTypeQueryDocument,
    variables: { type: ovraDataCodes.weightCode, date },
  };
  await client.query(profile);
  await client.query(weights);
  cloud.clear();
  client.cache.updateQuery(weights, (data) => {
    const list = data?.patient?.observationsConnection;
    const [edge] = list?.edges ?? [];
    if (!data?.patient || !list || !edge) throw new Error('The seed has no weight');
    const added = { ...edge, node: { ...edge.node, id: 'today' } };
    return {
      ...data,
      patient: { ...data.patient, observationsConnection: { ...list, edges: [added, ...list.edges] } },
    };
  });
  const { data } = await client.query(profile);
  expect(data?.user?.patient?.weight?.edges[0]?.node.id).toBe('today');
  expect(cloud.requests()).toEqual([]);
});

test('getApollo resolves once the client has been created', async () => {
  const early = getApollo();
  setApolloClient(client);
  expect(await early).toBe(client);
  expect(await getApollo()).toBe(client);
});

test.each([
  ['lost', true],
  ['504', true],
  ['401', false],
] as const)('after "%s", whether the operation may have been carried out is %s', async (mode, isUnknown) => {
  restApiClient.setRefreshAuthHandler(() => cloud.openSession());
  cloud.mode(mode);
  expect(await client.query({ query: GetAccountsQueryDocument }).catch(isOutcomeUnknown)).toBe(isUnknown);
});

describe('an operation without a whole response is reported as a lost connection', () => {
  const title = async () => {
    return client.query({ query: GetAccountsQueryDocument }).catch((failure) => new KWError(failure).title);
  };

  test('when the server is unreachable', async () => {
    cloud.mode('offline');
    expect(await title()).toBe('Network Error');
  });

  test('when its response breaks off', async () => {
    const sent = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('[{"data":{"acc'));
    expect(await title()).toBe('Network Error');
    sent.mockRestore();
  });

  test('when the server takes too long', async () => {
    jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    cloud.mode('slow', { delay: 1000 });
    const shown = title();
    while (cloud.requests().length === 0) await setImmediate();
    jest.advanceTimersByTime(REQUEST_TIME_LIMIT);
    expect(await shown).toBe('Network Error');
  });
});
