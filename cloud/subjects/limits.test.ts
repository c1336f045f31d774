/*
 * Checks the limits that the cloud sets on what a user may store, by sending GraphQL mutations to
 * one test cloud that the whole run shares. A refused mutation comes back from runGraphql as a
 * message, while an accepted one comes back as data. The table at the top covers entries that must
 * be refused, and the last two tests cover large entries that are accepted but earn a capped
 * number of points. Because the store is shared, the points test relies on nothing before it
 * having earned points for its date.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { roots } from '../ontology';
import { runGraphql, startCloud, type TestCloud } from '../testing';

let cloud: TestCloud;
beforeAll(async () => {
  cloud = await startCloud();
});
afterAll(() => cloud.close());

const record = (servings: number) =>
  runGraphql(cloud, 'mutation ($observation: ObservationIn!) { createObservation(observation: $observation) { id } }', {
    observation: {
      resourceType: 'Observation',
      code: { coding: [{ system: codeSystems.nutrition, code: roots.food }] },
      effectiveDateTime: '2020-05-01T12:00:00Z',
      valueQuantity: { value: servings },
    },
  });

const long = 'a'.repeat(2000);
const period = (start: string, end: string) =>
  `createProcedure(procedure: {resourceType: Procedure, performedPeriod: {start: "${start}", end: "${end}"}}) { id }`;
/**
 * The end is fixed and valid, so a refusal can only come from the start that is passed in.
 */
const fast = (start: string) => `createFast(fast: {start: "${start}", end: "2020-05-01T12:00:00Z"}) { id }`;
/**
 * The content is spliced in as GraphQL source, so callers pass whole fields with their names and
 * quotes.
 */
const post = (content: string) =>
  `createPost(input: {post: {parentId: "circle-lakeside", parentType: CIRCLE, ${content}}}) { post { id } }`;
const picture = '{type: IMAGE, subType: "s3", externalId: "a"}';
const tooLong = 'This text is too long';

// What one user stores, all the others load, and their leaderboards add it up.
test.each([
  ['an entry that lasts two days', period('2020-05-01', '2020-05-03'), 'not possible'],
  ['an entry that ends before it starts', period('2020-05-03', '2020-05-01'), 'not possible'],
  ['an entry without a valid date', period('some day', '2020-05-03'), 'not possible'],
  ['a fast without a valid date', fast('some day'), 'in the future'],
  ['a long post', post(`message: "${long}"`), tooLong],
  ['a post with two pictures', post(`attachmentsV2: [${picture}, ${picture}]`), 'one attachment'],
  ['a long name', `updateUser(userId: "demo", userIn: {profile: {givenName: "${long}"}}) { userId }`, tooLong],
  ['a long bio', `updateUser(userId: "demo", userIn: {profile: {userSummary: "${long}"}}) { userId }`, tooLong],
  ['a circle with a long name', `createNewCircle(input: {type: public, name: "${long}"}) { circle { id } }`, tooLong],
])('%s is refused', async (_, mutation, reason) => {
  // toMatch needs a string, so a mutation that is wrongly accepted fails here too, as it returns
  // an object.
  expect(await runGraphql(cloud, `mutation { ${mutation} }`)).toMatch(reason);
});

test('an impossible number of servings is refused, and one above the limit of the nutrition screen earns no more', async () => {
  // 1e308 is still a finite number and survives JSON, but multiplying it by the points of a
  // serving would overflow to Infinity.
  expect(await record(1e308)).toMatch('not possible');
  const points = async () => {
    const query = '{ totalOvrapointsForUser(userId: "demo", date: "2020-05-02") { total } }';
    return (await runGraphql(cloud, query)).total;
  };
  // A total of 0 also shows that the refused entry was not stored.
  expect(await points()).toBe(0);
  await record(20);
  expect(await points()).toBe(8000);
  await record(20);
  // The first 20 servings earned 8000 points, which is 400 each. Another 20 would make 16,000, but
  // the total stops at 10,000, the worth of 25 servings.
  expect(await points()).toBe(10_000);
});

test('a fast that takes longer than a week earns the points of a week', async () => {
  await runGraphql(cloud, 'mutation { createFast(fast: {start: "1990-01-01", end: "2020-02-01"}) { id } }');
  const query = '{ totalOvrapointsForUser(userId: "demo", date: "2020-02-01") { total } }';
  // The fast lasts about thirty years, yet it counts as 7 days of 24 hours at 100 points an hour,
  // which is 16,800 points.
  expect((await runGraphql(cloud, query)).total).toBe(7 * 24 * 100);
});
