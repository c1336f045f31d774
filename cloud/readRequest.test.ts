/** @jest-environment node */
import { request } from 'node:http';
import { startCloud, type TestCloud } from './testing';

let cloud: TestCloud;
// All tests share this one server, so rows such as messages pile up from test to test. That is why
// counts are compared before and after a request instead of with fixed numbers.
beforeAll(async () => {
  cloud = await startCloud({ appOrigins: ['http://localhost:8081'], hosts: ['laptop.test'] });
});
afterAll(() => cloud.close());

type Sent = { headers?: Record<string, string>; body?: string };

/** Unlike `fetch`, this sends any path and any Host header. */
const send = (path: string, { headers, body }: Sent = {}) =>
  new Promise<{ status?: number; text: string }>((resolve, reject) => {
    const method = body === undefined ? 'GET' : 'POST';
    // Each request signs in anew. The caller's headers are spread after these, so a form can
    // replace the JSON content type, provided it spells the name the same way.
    const usual = { 'Content-Type': 'application/json', Authorization: `Bearer ${cloud.signIn().accessToken}` };
    // The `path` option goes out as written, whereas `fetch` would first normalise it through a
    // URL parser.
    request(cloud.origin, { path, method, headers: { ...usual, ...headers } }, async (response) => {
      let text = '';
      for await (const chunk of response) text += chunk;
      resolve({ status: response.statusCode, text });
    })
      .on('error', reject)
      .end(body);
  });

// The optional third value is the status of the later GET, where it differs from the form's.
// `Origin: null` with `no-cors` gives 403 for the POST but 200 for the GET, because only a GET
// skips the origin check. A foreign host fails both, as the host is checked first.
test.each<[Record<string, string>, number, number?]>([
  [{ Host: 'evil.example' }, 403],
  [{ Host: 'localhost.evil.example:4000' }, 403],
  [{ Origin: 'http://evil.example' }, 403],
  [{ Origin: 'http://localhost:3000' }, 403],
  [{ Origin: 'null' }, 403],
  // Browsers send this when a page without an origin loads a script.
  [{ Origin: 'null', 'Sec-Fetch-Mode': 'no-cors' }, 403, 200],
  [{ Host: 'evil.example', 'Sec-Fetch-Mode': 'no-cors' }, 403],
  [{ Origin: 'http://localhost:8081' }, 200],
  [{ Host: 'laptop.test:4000', Origin: 'http://laptop.test:4000' }, 200],
])('a form with %j gets %i', async (headers, status, statusOfGet = status) => {
  const messages = cloud.data.messages.all().length;
  const form = { headers: { ...headers, 'Content-Type': 'application/x-www-form-urlencoded' }, body: 'username=jonas' };
  expect((await send('/idp/forgot-password', form)).status).toBe(status);
  // A refused form must also have no effect: the message is stored only when the status is 200.
  expect(cloud.data.messages.all().length > messages).toBe(status === 200);
  expect((await send('/outbox', { headers })).status).toBe(statusOfGet);
});

test.each([
  ['/outbox', 'no-store'],
  ['/surveys', 'no-store'],
  ['/v1/user', 'no-store'],
  ['/v1/missing', 'no-store'],
  ['/pictures/people/maya', 'public, max-age=86400'],
  ['/videos/walk.mp4', 'public, max-age=86400'],
])('%s is kept by the browser as %s says, and shown in frames only by the app', async (path, caching) => {
  const { headers } = await fetch(cloud.origin + path, {
    headers: { Authorization: `Bearer ${cloud.signIn().accessToken}` },
  });
  expect(headers.get('Cache-Control')).toBe(caching);
  // The order matters, since the header is compared as one string: the request's own host, the
  // loopback names, then the app's origins. The request's host is itself a loopback origin, and
  // appears only once.
  const origins = [cloud.origin, cloud.origin.replace('127.0.0.1', 'localhost'), 'http://localhost:8081'];
  expect(headers.get('Content-Security-Policy')).toBe(`frame-ancestors ${origins.join(' ')}`);
});

test('URLs in a response use the host of the request', async () => {
  const body = JSON.stringify({ query: '{ user(userId: "jonas") { profile { picture } } }' });
  const { text } = await send('/v1/graphql', { headers: { Host: 'laptop.test:4000' }, body });
  expect(text).toContain('"http://laptop.test:4000/pictures/');
});

test('the e-mails in the outbox open the web app, and on a phone the installed one', async () => {
  await send('/idp/forgot-password', { body: JSON.stringify({ username: 'jonas' }) });
  const linksFor = async (browser: string) => {
    const { text } = await send('/outbox', { headers: { Host: 'laptop.test:4000', 'User-Agent': browser } });
    return [...text.matchAll(/href="([^"]+)\?forgot-password/g)].map(([, start]) => start);
  };
  // The outbox can hold several such e-mails, also from earlier tests, so a set reduces equal link
  // starts to one. It also fails if no link was found.
  expect(new Set(await linksFor('Linux x86_64'))).toEqual(new Set(['http://laptop.test:4000/']));
  expect(new Set(await linksFor('Linux; Android 16'))).toEqual(new Set(['kw-qd://open', 'http://laptop.test:4000/']));
});

const longEmail = { username: 'u', givenName: 'N', familyName: 'N', password: 'p', email: '@'.repeat(80_000) };
/**
 * Three million days are about 8,200 years, so the range reaches back from 9999 to about 1785.
 * Work done for each day would show up in the CPU time.
 */
const ages = '{ rollingAverageOvrapointsForUser(userId: "jonas", date: "9999-01-01", days: 3000000) { average } }';
/**
 * With its quotes this is 3,000,002 bytes: over the 2,000,000 for parsed bodies, but far below the
 * limit for uploads.
 */
const tooLarge = JSON.stringify('a'.repeat(3_000_000));

// The nested query is a single string within shallow JSON, so the depth check on the body doesn't
// catch it. The chunked body has no Content-Length, so it is refused while being counted, not up
// front.
test.each<[string, number, string, Sent]>([
  ['two slashes', 400, '//', {}],
  ['a broken escape', 400, '/%E0%A4%A.js', {}],
  ["an object's own property as a video", 404, '/videos/constructor', {}],
  ['the same as a document', 404, '/cdn/language/en/constructor/index.html', {}],
  ['deeply nested JSON', 400, '/v1/graphql', { body: '['.repeat(50_000) + ']'.repeat(50_000) }],
  ['a deeply nested query', 400, '/v1/graphql', { body: JSON.stringify({ query: '{a'.repeat(50_000) }) }],
  ['an object as the query', 400, '/v1/graphql', { body: '{"query":{"toString":1}}' }],
  ['a very long e-mail address', 400, '/auth/v1/api/signup', { body: JSON.stringify(longEmail) }],
  ['the points of millions of days', 200, '/v1/graphql', { body: JSON.stringify({ query: ages }) }],
  ['a body over the limit', 413, '/v1/graphql', { body: tooLarge }],
  ['the same in chunks', 413, '/v1/graphql', { body: tooLarge, headers: { 'Transfer-Encoding': 'chunked' } }],
])('%s gets %i at once', async (_, status, path, sent) => {
  const before = process.cpuUsage();
  // `user` is in microseconds, so the division gives milliseconds and the limit is two seconds.
  expect((await send(path, sent)).status).toBe(status);
  // CPU time, so that a busy machine doesn't fail the test.
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(2000);
});
