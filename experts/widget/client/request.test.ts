/*
 * Checks `request` against a mocked `fetch`: what it sends, how it reads a failed response and how
 * often it tries again. `respond` answers with a fixed body, and `check` sends a simple operation
 * with or without retries. The timeout test uses its own mock, which does not answer until it is
 * aborted.
 */
import { GetGroupSessions, GetInitializationData } from '../../widget.expert.generated';
import { ApolloError } from './errors';
import { request } from './request';

const sender = { apiHost: 'https://api.example', version: '4.0.0 (abc)', sessionId: 's' };
/**
 * Leaving out `retry` passes `undefined`, which selects the default of `request`, so retries are
 * on.
 */
const check = (retry?: boolean) =>
  request({ ...sender, document: GetInitializationData, variables: { account: 'a' }, retry });

/**
 * Builds a new `Response` for each call, because a body can be read just once and a retry reads it
 * again.
 */
const respond = (body: unknown, init?: ResponseInit) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(JSON.stringify(body), init));

afterEach(() => void jest.restoreAllMocks());

test('the account travels only as a header, and no cookie goes along', async () => {
  // An empty `errors` list beside a data object is a success, even though its one field is null.
  const fetched = respond({ data: { groupSessions: null }, errors: [] });
  // `undefined` vanishes when the body is turned into JSON, while `null` is sent.
  const variables = { account: 'a', first: 5, tags: undefined, directory: null };
  const { data } = await request({ ...sender, document: GetGroupSessions, variables });
  expect(data).toEqual({ groupSessions: null });
  const [url, init] = fetched.mock.lastCall ?? [];
  expect(url).toBe('https://api.example/v1/connect/open/graphql');
  expect(init).toMatchObject({ credentials: 'omit', headers: { 'Norvale-Account': 'a', 'Tovrik-Session': 's' } });
  const { query, variables: sent } = JSON.parse(String(init?.body));
  expect(sent).toEqual({ first: 5, directory: null });
  // A fragment defined twice would make the GraphQL document invalid.
  expect(query.match(/fragment AllPageInfo /g)).toHaveLength(1);
});

// In turn: an error with a message, a first error without one, no data at all, and an HTTP
// failure. The second case shows that the message of a later error is not used.
test.each([
  [{ data: {}, errors: [{ message: 'Declined', extensions: { code: 'DECLINED_EXPIRED' } }] }, 200, 'Declined'],
  [{ errors: [{}, { message: 'another' }] }, 200, 'Error when processing request'],
  [{ data: null }, 200, 'Error when processing request'],
  [{}, 503, 'Request failure Busy'],
])('%j with status %i fails after four attempts, or after the only one', async (body, status, message) => {
  const fetched = respond(body, { status, statusText: 'Busy' });
  await expect(check()).rejects.toThrow(message);
  // One first attempt and three retries make four; the single attempt below brings the total to
  // five.
  expect(fetched).toHaveBeenCalledTimes(4);
  await expect(check(false)).rejects.toThrow(message);
  expect(fetched).toHaveBeenCalledTimes(5);
});

test('an error keeps its code', async () => {
  respond({ errors: [{ message: 'No', extensions: { code: 'INVALID_PHONE_NUMBER' } }] });
  await expect(check(false)).rejects.toEqual(new ApolloError('No', 'INVALID_PHONE_NUMBER'));
});

test('a request that has timed out is not sent again', async () => {
  jest.useFakeTimers();
  const fetched = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, init) =>
      new Promise((_, reject) => {
        init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const failure = expect(check()).rejects.toThrow('Network Error');
  await jest.advanceTimersByTimeAsync(30_000);
  await failure;
  expect(fetched).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
