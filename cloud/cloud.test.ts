/*
 * Runs the server through `startCloud`, sends it requests over HTTP and compares the responses
 * with the rows in `cloud.data`. A test puts its server into the shared variable `cloud`, where
 * the helpers and the closing hook find it; a restart is a `close` followed by another
 * `startCloud` with the same folder. The first group gives the server a temporary folder and
 * checks what ends up on disk, and the tests after it cover sign-in, access rights, single sign-on
 * and paging. Rows are also put into the tables directly where a state would be slow or impossible
 * to reach by requests.
 */
import { createHash } from 'node:crypto';
import fs, {
  appendFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  realpathSync,
  rmSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import axios from 'axios';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { tableNames } from './rows';
import { jonasId, mayaId } from './seeds/people';
import { harbor, lakeside } from './seeds/projects';
import { lockPort } from './store/folderLock';
import { startCloud, type TestCloud } from './testing';

let cloud: TestCloud;
// A test whose start is refused leaves an earlier server in `cloud`, one that has been closed
// already, so `close` has to bear a second call.
afterEach(() => cloud.close());

/** An HTTP client that resolves with any status instead of rejecting. */
const clientOf = ({ origin }: TestCloud, accessToken?: string, accountId = CONSUMER_ACCOUNT_ID) =>
  axios.create({
    baseURL: origin,
    validateStatus: () => true,
    headers: accessToken ? { Authorization: `Bearer ${accessToken}`, 'Norvale-Account': accountId } : {},
  });

/**
 * The observation has a value but no code; `weightsOf` relies on that to tell these rows from
 * seeded ones.
 */
const createWeight = (value: number) => ({
  query: 'mutation Weigh($value: Float) { createObservation(observation: {valueQuantity: {value: $value}}) { id } }',
  variables: { value },
});

/**
 * Used both for accounts that `signUp` creates and as the new password in the reset test.
 */
const ownPassword = 'My-own-password-1';
/**
 * Sends the same address unless told otherwise, so a test that signs up twice has to pass a second
 * one. Resolves with the whole response, whatever its status.
 */
const signUp = (username: string, email = 'new@example.org') =>
  clientOf(cloud).post('/auth/v1/api/signup', {
    username,
    email,
    givenName: 'N',
    familyName: 'N',
    password: ownPassword,
  });
/** The error code of a failed sign-in, or undefined on success. */
const refusalOfSignIn = async (username: string, password: string) =>
  (await clientOf(cloud).post('/idp/sign-in', { username, password })).data.code;

describe('the data folder', () => {
  let folder: string;
  let file: string;
  // Only the folder is created here. The name must be the one the store uses, because the tests
  // read, cut, touch and remove this file behind the server's back.
  beforeEach(() => {
    folder = mkdtempSync(join(tmpdir(), 'cloud-'));
    file = join(folder, 'cloud-4.json');
  });
  // Jest runs this hook before the outer one, so the folder is gone by the time the server closes.
  // The mocks have to go too, or a silenced `console.error` or a failing `fsyncSync` would leak
  // into the next test.
  afterEach(() => {
    jest.restoreAllMocks();
    rmSync(folder, { recursive: true });
  });

  /** Saves a weight as the demo user. Resolves with the response's status and error message. */
  async function weigh(value: number) {
    // A new sign-in per call keeps the helper usable after a restart, when `cloud` is another
    // server.
    const { accessToken } = cloud.signIn();
    const { status, data } = await clientOf(cloud, accessToken).post('/v1/graphql', createWeight(value));
    return { status, message: data.message };
  }
  // One array of rows per table, in the order of `tableNames`, so two snapshots can be compared
  // with `toEqual` even if they come from different servers.
  const rowsOf = ({ data }: TestCloud) => tableNames.map((name) => data[name].all());
  /** The values that `weigh` has saved: only they have no code. */
  const weightsOf = ({ data }: TestCloud) =>
    data.observations.all().flatMap(({ code, valueQuantity }) => (code ? [] : valueQuantity?.value));

  // Uses three servers on one folder: the first writes, the second starts from a file with a torn
  // end, and the third shows that the second left a readable file.
  test('data, sessions and passwords survive a restart, and a write that was cut off is dropped', async () => {
    cloud = await startCloud({ folder });
    const { password } = cloud;
    const { accessToken } = cloud.signIn();
    await weigh(61);
    await weigh(62);
    const rows = rowsOf(cloud);
    await cloud.close();
    // The file holds one JSON object per line. This is the start of such a line without its end,
    // as a crash in the middle of a write leaves it.
    appendFileSync(file, '{"people":[{"id"');

    cloud = await startCloud({ folder });
    expect(cloud.password).toBe(password);
    expect(rowsOf(cloud)).toEqual(rows);
    expect((await clientOf(cloud, accessToken).get('/v1/user')).status).toBe(200);
    // If the fragment were merely skipped and stayed in the file, this write would be joined to
    // it, and the next start couldn't read 63.
    await weigh(63);
    await cloud.close();

    cloud = await startCloud({ folder });
    expect(weightsOf(cloud)).toEqual([61, 62, 63]);
  });

  test('a file of an earlier version, which lacks the line break, is kept', async () => {
    // From the second round on, the first start reads a file without its final line break and then
    // appends to it. In round 2 the file holds 61, the server adds 62, and the restart must find
    // two weights.
    for (const value of [1, 2, 3]) {
      cloud = await startCloud({ folder });
      await weigh(60 + value);
      await cloud.close();
      cloud = await startCloud({ folder });
      expect(weightsOf(cloud)).toHaveLength(value);
      await cloud.close();
      // The last line stays complete JSON. That distinguishes it from the torn line in the test
      // above, which is dropped.
      writeFileSync(file, readFileSync(file, 'utf8').trimEnd());
    }
  });

  test("a supplied password is not saved, and doesn't replace that of a user who signed up", async () => {
    cloud = await startCloud({ folder });
    await signUp('newcomer');
    await cloud.close();

    const password = 'Given-password-2';
    cloud = await startCloud({ folder, password });
    // The supplied password opens the demo user's account but not that of the newcomer, who keeps
    // the one chosen at sign-up.
    expect(await refusalOfSignIn(cloud.username, password)).toBeUndefined();
    expect(await refusalOfSignIn('newcomer', password)).toBe('NotAuthorizedException');
    expect(readFileSync(file, 'utf8')).not.toContain(password);
  });

  test("a deleted account leaves the user's posts and circles without their names, and what others wrote to them", async () => {
    cloud = await startCloud({ folder, seed: 'invitedMember' });
    const { people, circleInvitations, circleMembers, posts, circles, observations } = cloud.data;
    // Read before the deletion, because these values are searched for in the file afterwards.
    const { email = '', familyName = '' } = people.get(mayaId) ?? {};
    const maya = clientOf(cloud, cloud.signIn().accessToken);
    const elena = clientOf(cloud, cloud.signIn('elena').accessToken);
    await maya.put(`/v1/users/${mayaId}/picture`, 'picture');
    expect(readdirSync(join(folder, 'uploads'))).toHaveLength(1);
    const write = (message: string) => ({
      query: `mutation { createPrivatePost(input: {userIds: ["${mayaId}", "elena"], post: {message: "${message}"}}) { post { id } } }`,
    });
    await maya.post('/v1/graphql', write('A secret'));
    await elena.post('/v1/graphql', write('An answer'));
    const comment =
      'mutation { createPost(input: {post: {message: "Mine", parentId: "post-3", parentType: POST}}) { post { id } } }';
    await maya.post('/v1/graphql', { query: comment });
    await maya.post('/v1/graphql', {
      query: 'mutation { requestEmailChange(email: "new@example.org") { __typename } }',
    });
    // These rows go straight into the tables, so it takes the `save` below to bring them into the
    // file that `traces` reads.
    circles.put({ id: 'diary', type: 'private', name: 'My diary', description: '', ownerId: mayaId });
    circleMembers.put({ id: `diary ${mayaId}`, circleId: 'diary', userId: mayaId, joinedAt: '' });
    // The invitation spells the address in capitals, so the deletion has to find it regardless of
    // case.
    circleInvitations.put({ id: 'invitation', circleId: 'circle-sleep', email: email.toUpperCase(), asAdmin: true });
    cloud.data.save();

    const secrets = [mayaId, email, email.toUpperCase(), familyName, 'new@example.org', 'A secret', 'My diary'];
    // Elena's messages stay, and so does the key of the conversation, which contains Maya's id.
    // `traces` cuts that key out, so the id counts only where it occurs elsewhere.
    const conversation = `${mayaId} elena`;
    const traces = () =>
      secrets.filter((secret) => readFileSync(file, 'utf8').replaceAll(conversation, '').includes(secret));
    // Each secret must be in the file first; otherwise the empty list after the deletion would
    // prove nothing.
    expect(traces()).toEqual(secrets);
    await maya.delete('/v1/user');
    // The search covers the whole file, so appending a line about the deletion isn't enough: the
    // earlier lines with the secrets have to disappear as well.
    expect(traces()).toEqual([]);
    expect(posts.where({ message: 'Mine' })).toHaveLength(1);
    // Elena can still ask for the conversation by the id of the deleted user, and finds her own
    // answer in it.
    const { data } = await elena.post('/v1/graphql', {
      query: `{ privatePosts(userIds: ["elena", "${mayaId}"], filter: {order: NEWEST}) { edges { node { ... on ActivePost { message } } } } }`,
    });
    expect(data.data.privatePosts.edges).toContainEqual({ node: { message: 'An answer' } });
    expect(readdirSync(join(folder, 'uploads'))).toEqual([]);
    // Guards against a deletion that reaches its goal by emptying whole tables.
    expect([posts, circles, observations].map((table) => table.all().length > 0)).toEqual([true, true, true]);
  });

  test('a second server is refused until the first one has closed', async () => {
    cloud = await startCloud({ folder });
    // Both servers run in the test's process, so the process named as the holder of the lock is
    // this one. The failed start assigns nothing, and `cloud` remains the first server.
    await expect(startCloud({ folder })).rejects.toThrow(`(process ${process.pid}) uses the data folder ${folder}`);
    await cloud.close();
    cloud = await startCloud({ folder });
  });

  test("another program on the port of the folder's lock doesn't prevent the start", async () => {
    // The port is derived from the folder's path. The path is resolved first because the system's
    // temporary folder may lie behind a symbolic link, and the unresolved spelling could lead to a
    // different port.
    const other = createServer((_, response) => response.end()).listen(lockPort(realpathSync(folder)), '127.0.0.1');
    cloud = await startCloud({ folder });
    other.close();
  });

  test('a request that fails takes back nothing of a write that arrived together with it', async () => {
    cloud = await startCloud();
    // The row refers to a bundled picture that can't be delivered, which makes the second request
    // end with status 500.
    cloud.data.files.put({ id: 'lost', userId: mayaId, type: 'image/jpeg', bundled: 'lost.jpg' });
    const { accessToken } = cloud.signIn();
    cloud.data.save();
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    const { host, port } = new URL(cloud.origin);
    // One body with two mutations. `Content-Length` below may use the string's length because the
    // text is pure ASCII, with one byte per character.
    const body = JSON.stringify([createWeight(61), createWeight(62)]);
    // A raw socket can send both requests in one write, which an HTTP client wouldn't do. The GET
    // follows the JSON without a separator, since `Content-Length` marks where the body ends.
    const socket = connect(Number(port), '127.0.0.1');
    socket.write(
      [
        `POST /v1/graphql HTTP/1.1\r\nHost: ${host}\r\nAuthorization: Bearer ${accessToken}`,
        `Content-Type: application/json\r\nContent-Length: ${body.length}\r\n\r\n${body}GET /v1/files/lost HTTP/1.1`,
        `Host: ${host}\r\nConnection: close\r\n\r\n`,
      ].join('\r\n'),
    );
    let responses = '';
    // The loop ends when the server closes the connection, which the second request asks for with
    // `Connection: close`.
    for await (const chunk of socket) responses += chunk;
    expect(responses.match(/(?<=^HTTP\/1.1 )\d+/gm)).toEqual(['200', '500']);
    // Undoing the failed GET must not reach back to the weights, which were answered with 200
    // before it.
    expect(weightsOf(cloud)).toEqual([61, 62]);
  });

  test('on a full disk, writes are refused and undone, while reading and signing in go on', async () => {
    cloud = await startCloud({ folder });
    const { accessToken } = cloud.signIn();
    await weigh(61);
    // Taken before the disk fails, to show later that the refused deletion of the account left the
    // people as they were.
    const people = cloud.data.people.all();
    jest.spyOn(console, 'error').mockImplementation(() => {});
    // Replaces the function on the module object, hence the default import of `fs` beside the
    // named ones. Just the flush to disk fails; reading the file still works.
    const disk = jest.spyOn(fs, 'fsyncSync').mockImplementation(() => {
      throw Object.assign(new Error('no space left on device'), { code: 'ENOSPC' });
    });

    const refused = { status: 500, message: expect.stringContaining(`${file} can't be used (ENOSPC)`) };
    expect(await weigh(62)).toEqual(refused);
    const maya = clientOf(cloud, accessToken);
    expect((await maya.delete('/v1/user')).status).toBe(500);
    expect((await maya.put(`/v1/users/${mayaId}/picture`, 'picture')).status).toBe(500);
    expect(cloud.data.people.all()).toEqual(people);
    // The refused picture must not stay behind as an upload that no row refers to.
    expect(readdirSync(join(folder, 'uploads'))).toEqual([]);
    expect((await maya.get('/v1/user')).status).toBe(200);
    // This session begins while nothing can be flushed. Its token is used again after the restart
    // at the end, so the session has to reach the file once the disk works again.
    const { data } = await clientOf(cloud).post('/idp/sign-in', { username: cloud.username, password: cloud.password });

    disk.mockRestore();
    expect((await weigh(63)).status).toBe(200);
    const rows = rowsOf(cloud);
    await cloud.close();
    cloud = await startCloud({ folder });
    expect(rowsOf(cloud)).toEqual(rows);
    // 62 was refused, so it must be missing from the file too and not return with the restart,
    // while 63 shows that one failure doesn't block later writes.
    expect(weightsOf(cloud)).toEqual([61, 63]);
    expect((await clientOf(cloud, data.accessToken).get('/v1/user')).status).toBe(200);
  });

  test('a touched file is still written; a removed one is not, and the response says so', async () => {
    cloud = await startCloud({ folder });
    // Changes the timestamps but not the content, so a changed modification time alone must not
    // count as someone else's edit.
    utimesSync(file, 0, 0);
    expect((await weigh(70)).status).toBe(200);

    rmSync(file);
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    expect(await weigh(71)).toEqual({
      status: 500,
      message: expect.stringContaining(`${file} was changed or removed`),
    });
    // The refused write must not create the file anew either.
    expect(existsSync(file)).toBe(false);
  });

  test.each([
    ['{"people":[{"id":"a', 1],
    ['', 1],
    ['null', 1],
    ['{"people":[null]}', 1],
    ['{"people":[]}\n{"posts":[{"i\n{"posts":[]}\n', 2],
  ])('the damaged file %j is named in the error and left untouched', async (content, line) => {
    writeFileSync(file, content);
    await expect(startCloud({ folder })).rejects.toThrow(`${file} is damaged in line ${line}`);
    expect(readFileSync(file, 'utf8')).toBe(content);
  });

  test('a folder in place of the data file is named in the error', async () => {
    mkdirSync(file);
    await expect(startCloud({ folder })).rejects.toThrow(`${file} can't be used (EISDIR). It is a folder`);
  });
});

test('the app stays complete while a later build replaces its files; nothing is built if the port is taken', async () => {
  const web = mkdtempSync(join(tmpdir(), 'web-'));
  writeFileSync(join(web, 'lazy.js'), 'old');
  cloud = await startCloud({ web });
  // With the folder gone, the answer below can only come from a copy that the server took when it
  // started.
  rmSync(web, { recursive: true });
  expect((await clientOf(cloud).get('/lazy.js')).data).toBe('old');

  const build = jest.fn();
  // Asks for the port of the server that is still running. The mock shows the order: the port has
  // to be claimed before the build begins.
  await expect(startCloud({ port: Number(new URL(cloud.origin).port), build })).rejects.toThrow('EADDRINUSE');
  expect(build).not.toHaveBeenCalled();
});

// Four wrong guesses leave the code usable, so the fifth request succeeds and has no error code.
// After five, the right code is refused like a wrong one.
test.each([
  [4, undefined],
  [5, 'CodeMismatchException'],
])('after %i wrong guesses the right code gives the error %s', async (guesses, error) => {
  cloud = await startCloud();
  const client = clientOf(cloud);
  const reset = (code?: string) =>
    client.post('/idp/confirm-password-reset', { username: 'jonas', password: ownPassword, code });
  await client.post('/idp/forgot-password', { username: 'jonas' });
  // The code is read from its table, in place of the message that a user would get.
  const [sent] = cloud.data.codes.all();
  for (let guess = 0; guess < guesses; guess += 1) await reset('000000');
  expect((await reset(sent?.code)).data.code).toBe(error);
});

test('fast and points are shown only to those who can meet the user in a circle; only members react', async () => {
  cloud = await startCloud();
  const { circleMembers, fasts } = cloud.data;
  // Clears the seeded fasts, so that the one added next, which has a start and no end, is the one
  // the query can find.
  for (const { id } of fasts.where({ userId: mayaId })) fasts.remove(id);
  fasts.put({ id: 'running', userId: mayaId, start: new Date().toISOString() });
  await signUp('stranger');
  const ask = async (name: string, query: string) =>
    (await clientOf(cloud, cloud.signIn(name).accessToken).post('/v1/graphql', { query })).data;
  const progress = `{
    user(userId: "${mayaId}") { fast { id } totalOvrapoints { total } }
    totalOvrapointsForUser(userId: "${mayaId}", date: "${new Date().toISOString()}") { total }
  }`;
  const points = { total: expect.any(Number) };
  const shown = { user: { fast: { id: 'running' }, totalOvrapoints: points }, totalOvrapointsForUser: points };
  const hidden = { user: { fast: null, totalOvrapoints: null }, totalOvrapointsForUser: null };

  const react = 'mutation { createReaction(input: {postId: "post-3", type: "👍"}) { reaction { type } } }';
  expect((await ask('stranger', react)).errors).toMatchObject([{ message: 'Only members can react' }]);
  expect((await ask(mayaId, react)).errors).toBeUndefined();

  // The stranger belongs to none of Maya's circles but could still meet her in one. Once she is
  // left with `circle-lakeside` alone, the stranger sees nulls while Jonas still sees the values.
  // When she leaves that one too, he loses them as well, and she alone sees her progress.
  expect((await ask('stranger', progress)).data).toEqual(shown);
  for (const { id, circleId } of circleMembers.where({ userId: mayaId })) {
    if (circleId !== 'circle-lakeside') circleMembers.remove(id);
  }
  expect((await ask('stranger', progress)).data).toEqual(hidden);
  expect((await ask(jonasId, progress)).data).toEqual(shown);
  // The id of a membership is the circle's id, a space and the user's id.
  circleMembers.remove(`circle-lakeside ${mayaId}`);
  expect((await ask(jonasId, progress)).data).toEqual(hidden);
  expect((await ask(mayaId, progress)).data).toEqual(shown);
});

test('an expired token is refused until it is refreshed; a sign-out everywhere ends the session', async () => {
  cloud = await startCloud();
  const signedIn = await clientOf(cloud).post('/idp/sign-in', { username: cloud.username, password: cloud.password });
  expect(signedIn.status).toBe(200);
  const { accessToken, refreshToken } = signedIn.data;
  // Both calls send the refresh token of the first sign-in: once after the access token has
  // expired, and once after the sign-out.
  const refresh = () =>
    clientOf(cloud).post(
      '/v1/oauth/token',
      new URLSearchParams({ grant_type: 'refresh_token', client_id: 'quorid-app', refresh_token: refreshToken }),
    );
  const statusWith = async (token: string) => (await clientOf(cloud, token).get('/v1/user')).status;

  expect(await statusWith(accessToken)).toBe(200);
  // Affects tokens issued so far; the one that `refresh` obtains next is accepted.
  cloud.expireTokens();
  expect(await statusWith(accessToken)).toBe(401);
  const { data } = await refresh();
  expect(await statusWith(data.access_token)).toBe(200);

  expect((await clientOf(cloud, data.access_token).get('/v1/user/global-logout')).status).toBe(200);
  expect(await statusWith(data.access_token)).toBe(401);
  expect(await refresh()).toMatchObject({ status: 400, data: { error: 'invalid_grant' } });

  // Searches the whole log of requests as text, so a secret would be found in whatever field it
  // was noted.
  const noted = JSON.stringify(cloud.requests());
  for (const secret of [cloud.password, accessToken, refreshToken]) expect(noted).not.toContain(secret);
});

test("a user cannot access another user's records or accounts", async () => {
  cloud = await startCloud();
  const maya = clientOf(cloud, cloud.signIn().accessToken);
  const jonas = clientOf(cloud, cloud.signIn('jonas').accessToken);
  const { data } = await maya.post('/v1/graphql', createWeight(64));
  const { id } = data.data.createObservation;

  const remove = { query: 'mutation D($id: String!) { deleteObservation(id: $id) }', variables: { id } };
  // Deleting a record of someone else gives `false`, not an error.
  expect((await jonas.post('/v1/graphql', remove)).data.data.deleteObservation).toBe(false);
  const patientId = cloud.data.observations.get(id)?.patientId;
  const read = { query: 'query P($id: String) { patient(id: $id) { id } }', variables: { id: patientId } };
  expect((await jonas.post('/v1/graphql', read)).data.data.patient).toBeNull();
  // The third argument becomes the `Norvale-Account` header; an account that Jonas doesn't belong
  // to gives 403.
  expect((await clientOf(cloud, cloud.signIn('jonas').accessToken, 'elsewhere').get('/v1/user')).status).toBe(403);
  // `true` shows that the record still existed, so the attempt by Jonas had really changed
  // nothing.
  expect((await maya.post('/v1/graphql', remove)).data.data.deleteObservation).toBe(true);
});

test("a sign-up cannot take another user's id or e-mail address", async () => {
  cloud = await startCloud();
  const maya = cloud.data.people.get(mayaId);
  // Here the username is Maya's id. If new people were stored under their username, this would
  // overwrite her row.
  await signUp(mayaId);
  expect(cloud.data.people.get(mayaId)).toEqual(maya);
  expect(await refusalOfSignIn(cloud.username, cloud.password)).toBeUndefined();
  // The address sent is a new one, but the username is Maya's e-mail address, and that is taken as
  // well.
  expect((await signUp(maya?.email ?? '', 'other@example.org')).data.code).toBe('UsernameExistsException');
});

test('an unconfirmed e-mail address or an expired invitation gives no access', async () => {
  // The server's password equals the one that `signUp` sends, so a difference between the two
  // can't be why the newcomer is turned away.
  cloud = await startCloud({ seed: 'invitedMember', password: ownPassword });
  await signUp('newcomer');
  const loginPage = `${cloud.origin}/hosted/login/harbor?redirect_uri=kw-qd://signin`;
  expect(await cloud.signInOnPage(loginPage)).toMatch(/^kw-qd:/);
  expect(await cloud.signInOnPage(loginPage, 'newcomer')).toBe('');

  const [invitation] = cloud.data.invitations.all();
  if (invitation) cloud.data.invitations.put({ ...invitation, expiresAt: '2020-01-01T00:00:00Z' });
  const maya = clientOf(cloud, cloud.signIn().accessToken);
  await maya.patch(`/v1/invitations/${invitation?.id}`, { status: 'ACCEPTED' });
  // Looks for the membership itself, whatever the response to the PATCH was.
  expect(cloud.data.memberships.where({ userId: mayaId, accountId: harbor.accountId })).toEqual([]);
});

// Each case has a label, a request and a text to look for. A string is a path to GET, an object is
// the body of a GraphQL request.
test.each([
  ['an e-mail address', `/v1/users/${mayaId}`, '@example.org'],
  ["a study's trackers", `/v1/track-tiles/trackers?project=${lakeside.projectId}`, 'Water'],
  ["a study's survey", `/v1/survey/projects/${lakeside.projectId}/surveys/survey-weekly`, 'Weekly Check-in'],
  [
    'who reacted in a private circle',
    { query: '{ reactions(postId: "p", type: "👍") { edges { node { userId } } } }' },
    jonasId,
  ],
])('%s is hidden from a stranger', async (_, request, secret) => {
  cloud = await startCloud();
  const { posts, reactions, circleMembers } = cloud.data;
  const circleId = 'circle-lakeside';
  // These rows build the private-circle case, with a reaction by Jonas to a post in a circle that
  // Maya belongs to. The other cases don't need them, but they do no harm there.
  circleMembers.put({ id: `${circleId} ${mayaId}`, circleId, userId: mayaId, joinedAt: '' });
  posts.put({
    id: 'p',
    parentId: circleId,
    circleId,
    priority: 'STANDARD',
    message: '',
    authorId: mayaId,
    createdAt: '',
  });
  reactions.put({ id: 'r', postId: 'p', userId: jonasId, type: '👍' });
  await signUp('stranger');
  // Without an account id, `clientOf` falls back to the consumer account.
  const responseTo = async (name: string, accountId?: string) => {
    const client = clientOf(cloud, cloud.signIn(name).accessToken, accountId);
    const { data } = await (typeof request === 'string' ? client.get(request) : client.post('/v1/graphql', request));
    return JSON.stringify(data);
  };
  // The same request must reveal the text to Maya. Otherwise a mistyped path would pass as hidden
  // from the stranger.
  expect(await responseTo(cloud.username, lakeside.accountId)).toContain(secret);
  expect(await responseTo('stranger')).not.toContain(secret);
});

test.each([
  ['OIDC', 'lakeside'],
  ['SAML', 'harbor'],
])("single sign-on by %s with the organisation's own page", async (type, account) => {
  cloud = await startCloud();
  const client = clientOf(cloud);
  const { data: custom } = await client.get(`/auth/v1/api/client-id?subDomain=${account}`);
  // A provider may bring its own client id; if it doesn't, that of the organisation applies.
  // `oidcIssuer` decides the route: with it, the endpoints come from the issuer's configuration,
  // without it from the hosted pages.
  const { clientId = custom.clientId, oidcIssuer } = custom.customIdentityProvider;
  expect(custom.customIdentityProvider.type).toBe(type);
  const provider = oidcIssuer ? (await client.get(`${oidcIssuer}/.well-known/openid-configuration`)).data : undefined;

  // The code challenge is the SHA-256 hash of this verifier, and the exchange of the code later
  // sends the verifier itself. 43 characters is the shortest length that PKCE permits.
  const verifier = 'a'.repeat(43);
  const query = new URLSearchParams({
    client_id: clientId,
    identity_provider: account,
    redirect_uri: 'kw-qd://signin',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  });
  const authorize = provider?.authorization_endpoint ?? `${cloud.origin}/hosted/oauth2/authorize`;
  // The app follows the authorization URL's redirect before it opens a page.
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
  // A code works once: the same request again is refused.
  expect((await exchange(verifier)).status).toBe(400);
  // An issuer of its own hands out an identity token, which has to be traded for an access token
  // of the API. The hosted endpoint returns the access token directly.
  const accessToken = provider
    ? (await client.post('/v1/tokens', { identityToken: tokens.id_token, targetNorvaleClientId: 'quorid-app' })).data
        .accessToken
    : tokens.access_token;
  expect((await clientOf(cloud, accessToken).get('/v1/user')).data.profile.givenName).toBe('Jonas');
});

test('notification pages have no gaps or duplicates while rows are added and removed', async () => {
  cloud = await startCloud({ seed: 'manyNotifications' });
  const { accessToken, userId } = cloud.signIn();
  const query =
    'query Page($after: String) { notificationsForUser(after: $after) { edges { node { id } } pageInfo { endCursor hasNextPage } } }';
  const page = async (after: string | null) => {
    const { data } = await clientOf(cloud, accessToken).post('/v1/graphql', { query, variables: { after } });
    const { edges, pageInfo } = data.data.notificationsForUser;
    return { ids: edges.map(({ node }: { node: { id: string } }) => node.id), ...pageInfo };
  };
  // The expected order is fixed before any row changes. It therefore includes the row that is
  // removed after being delivered, and leaves out the one that arrives between the pages.
  const newestFirst = cloud.data.notifications
    .where({ userId })
    .sort((a, b) => Date.parse(b.time) - Date.parse(a.time))
    .map(({ id }) => id);

  const first = await page(null);
  // Removes the last row of the first page, so fetching the second page must not depend on that
  // row still existing.
  cloud.data.notifications.remove(first.ids.at(-1));
  const news = {
    id: 'news',
    userId,
    __typename: 'HomeScreenNotification',
    fullText: 'New',
    time: new Date().toISOString(),
  };
  // The newest row belongs before the first page, so it must neither show up in the later pages
  // nor push a row into them twice.
  cloud.data.notifications.put(news);
  const second = await page(first.endCursor);
  const third = await page(second.endCursor);
  expect([...first.ids, ...second.ids, ...third.ids]).toEqual(newestFirst);
  expect(third).toMatchObject({ endCursor: null, hasNextPage: false });
});
