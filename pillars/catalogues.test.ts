/*
 * Tests that the three pillar catalogues survive on the device and return to the Apollo cache
 * without a request. Each new client stands for a start of the app: its memory is empty, while the
 * fake storage keeps what an earlier client stored. `restore` has to run on a client before its
 * queries, as it also sets up the storing of later results.
 */
import { type ApolloClient, gql } from '@apollo/client';
import { createClient } from '@/graphql/client';
import { getHash } from '@/health/local-cache/initializeCachedQuery';
import { initializeCache } from '@/health/local-cache/useLocalCache';
import { storage } from '@/platform/device/storage.fake';
import { openCloud } from '@/testing/openCloud';
import {
  initializeActivityScreenCache,
  initializeMindfulScreenCache,
  initializeNutritionScreenCache,
  SEARCH_ACTIVITY_VARS,
  SEARCH_MINDFUL_VARS,
  SEARCH_NUTRITION_VARS,
} from './catalogues';
import { SearchCodingsQueryDocument as query } from './codingSearch.generated';

const catalogues = [SEARCH_ACTIVITY_VARS, SEARCH_NUTRITION_VARS, SEARCH_MINDFUL_VARS];
const restore = (client: ApolloClient) =>
  initializeCache(client, [
    initializeActivityScreenCache,
    initializeNutritionScreenCache,
    initializeMindfulScreenCache,
  ]);
/**
 * Undefined if the cache can't answer the whole query, but an empty array for a cached catalogue
 * without entries. The tests rely on this difference.
 */
const titles = (client: ApolloClient, variables = SEARCH_ACTIVITY_VARS) =>
  client.readQuery({ query, variables })?.searchCodings?.edges.map(({ node }) => node.display);
/**
 * Complete but without entries, so it can be told apart from the server's catalogue.
 */
const empty = { searchCodings: { __typename: 'RelationshipEntriesConnection' as const, edges: [] } };

test('after a restart and after a log-out, all catalogues are cached before the server has responded', async () => {
  const cloud = await openCloud();
  const firstRun = createClient();
  await restore(firstRun);
  // Restoring reads only the device. On the first run nothing is stored there, so the cache stays
  // empty too.
  expect(cloud.requests()).toEqual([]);
  expect(titles(firstRun)).toBeUndefined();
  await Promise.all(catalogues.map((variables) => firstRun.query({ query, variables })));
  const loaded = catalogues.map((variables) => titles(firstRun, variables));
  expect(loaded).toEqual([
    expect.arrayContaining(['Cardio']),
    expect.arrayContaining(['Fruits']),
    expect.arrayContaining(['Breathing']),
  ]);
  // Forgets the requests of the first run, so that the last check covers only the restart and the
  // log-out.
  cloud.clear();

  const secondRun = createClient();
  await restore(secondRun);
  expect(catalogues.map((variables) => titles(secondRun, variables))).toEqual(loaded);

  // Empties the client's cache, as a log-out does. The stored copies must outlast it for the
  // second restore to work.
  await secondRun.resetStore();
  expect(titles(secondRun)).toBeUndefined();
  await restore(secondRun);
  expect(catalogues.map((variables) => titles(secondRun, variables))).toEqual(loaded);
  expect(cloud.requests()).toEqual([]);
});

test('a newer catalogue that arrives while the stored one is being read stays, and is stored', async () => {
  const cloud = await openCloud();
  const firstRun = createClient();
  await restore(firstRun);
  await firstRun.query({ query, variables: SEARCH_ACTIVITY_VARS });

  const secondRun = createClient();
  // Deliberately not awaited: the write below has to happen while the stored catalogue is still
  // being read.
  const restored = restore(secondRun);
  secondRun.writeQuery({ query, variables: SEARCH_ACTIVITY_VARS, data: empty });
  await restored;
  expect(titles(secondRun)).toEqual([]);

  // Shows that the newer, empty catalogue also replaced the stored one, not just the one in the
  // second client's memory.
  const thirdRun = createClient();
  await restore(thirdRun);
  expect(titles(thirdRun)).toEqual([]);
  // The one request is the first client's query.
  expect(cloud.requests()).toHaveLength(1);
});

test('a partly loaded catalogue is not stored, and an unreadable stored one is ignored', async () => {
  // The key depends on both the query and its variables, so the test finds the entry that the
  // activity catalogue uses.
  const key = getHash(query, SEARCH_ACTIVITY_VARS);
  const client = createClient();
  // Cut off in the middle, so it can't be parsed as JSON.
  await storage.setItem(key, '{"searchCod');
  await restore(client);
  expect(titles(client)).toBeUndefined();

  // Asks for the same field with the same arguments but only for the IDs. The cache then holds the
  // catalogue's entry without the titles that the full query needs.
  const partial = gql`
    query ($project: String!, $code: String, $relationship: RelationshipType!, $sort: String) {
      searchCodings(project: $project, code: $code, relationship: $relationship, sort: $sort) { edges { node { id } } }
    }
  `;
  const node = { __typename: 'RelationshipEntry', id: 'act-1' };
  const data = { searchCodings: { ...empty.searchCodings, edges: [{ __typename: 'RelationshipEntryEdge', node }] } };
  client.writeQuery({ query: partial, variables: SEARCH_ACTIVITY_VARS, data });
  // The broken text is still there, which proves that the partial result wasn't written over it.
  expect(await storage.getItem(key)).toBe('{"searchCod');
});
