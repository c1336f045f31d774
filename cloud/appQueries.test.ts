/*
 * Sends every GraphQL query found in the project's documents to a test cloud with demo data, one
 * test per query. The documents are read from disk at load time, because `test.each` needs the
 * list before any test runs. Each query is joined with the fragments it uses and sent with
 * variables picked by name. A test fails on errors other than `NOT_SERVED`, and for documents
 * under `graphql/` also on empty fields.
 */
import { readdirSync, readFileSync } from 'node:fs';
import axios, { type AxiosInstance } from 'axios';
import {
  type DefinitionNode,
  type FragmentDefinitionNode,
  type GraphQLFormattedError,
  Kind,
  type OperationDefinitionNode,
  parse,
  print,
  visit,
} from 'graphql';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { ovraDataCodes } from '@/graphql/ovraDataCodes';
import { jonasId, mayaId as userId } from './seeds/people';
import { startCloud, type TestCloud } from './testing';

/**
 * Paths are relative to the working directory, which must therefore be the project's root. Names
 * ending in `.marketplace.graphql` or `.expert.graphql` are left out, as is the schema itself.
 */
const files = readdirSync('.', { withFileTypes: true })
  .filter((entry) => entry.isDirectory() && !/^(\.|node_modules$|dist$|data$)/.test(entry.name))
  .flatMap(({ name }) => readdirSync(name, { recursive: true, encoding: 'utf8' }).map((file) => `${name}/${file}`))
  .filter((file) => /(?<!\.marketplace|\.expert)\.graphql$/.test(file) && !file.startsWith('graphql/schema/'));

// Apollo resolves `@client` fields locally, so the server never sees them.
const withoutLocalFields = (definition: DefinitionNode): DefinitionNode =>
  visit(definition, {
    // In `visit`, null deletes the field together with its selections, and undefined leaves it as
    // it is.
    Field: ({ directives }) => (directives?.some(({ name }) => name.value === 'client') ? null : undefined),
  });
const definitions = files.map((file) => ({
  file,
  nodes: parse(readFileSync(file, 'utf8')).definitions.map(withoutLocalFields),
}));
/**
 * Fragments are looked up by name across all files, so a query can use one defined elsewhere.
 * Names must be unique, since a later duplicate would replace the earlier one.
 */
const fragments = new Map(
  definitions
    .flatMap(({ nodes }) => nodes)
    .filter((node): node is FragmentDefinitionNode => node.kind === Kind.FRAGMENT_DEFINITION)
    .map((node) => [node.name.value, node]),
);

function withFragments(operation: OperationDefinitionNode): string {
  const needed = new Set<DefinitionNode>([operation]);
  // A set also iterates over the items added during the loop, so fragments used by other fragments
  // are found too. If the query spreads A and A spreads B, the set grows to the query, A and B.
  // Each is printed once, however often it is spread.
  for (const node of needed) {
    visit(node, {
      FragmentSpread: ({ name }) => {
        const fragment = fragments.get(name.value);
        if (fragment) needed.add(fragment);
      },
    });
  }
  return [...needed].map(print).join('\n');
}

const queries = definitions.flatMap(({ file, nodes }) =>
  nodes
    .filter((node): node is OperationDefinitionNode => node.kind === Kind.OPERATION_DEFINITION)
    .filter(({ operation }) => operation === 'query')
    .map((node) => ({ file, name: node.name?.value ?? '', query: withFragments(node) })),
);

/**
 * Lists the paths of null values and empty lists. `{ user: { name: null, posts: [] } }` gives
 * `.user.name` and `.user.posts`. Items of a list share its path, without an index. Zero, false
 * and empty strings count as filled.
 */
const emptyFields = (value: unknown, path = ''): string[] => {
  if (value === null) return [path];
  if (Array.isArray(value)) return value.length ? value.flatMap((item) => emptyFields(item, path)) : [path];
  if (typeof value !== 'object') return [];
  return Object.entries(Object(value)).flatMap(([name, item]) => emptyFields(item, `${path}.${name}`));
};

const now = new Date().toISOString();

/** Variables by name. A name that differs between operations is keyed by the operation first. */
const variables: Record<string, unknown> = {
  ...ovraDataCodes,
  userId,
  user: userId,
  users: [userId],
  userIds: [userId, jonasId],
  id: 'circle-plants',
  circleId: 'circle-plants',
  sourceCircleId: 'circle-plants',
  postId: 'post-1',
  date: now,
  currentDate: now,
  from: new Date(Date.now() - 28 * 86_400_000).toISOString(),
  since: new Date(Date.now() - 86_400_000).toISOString(),
  until: now,
  windowSize: 7 * 86_400,
  dataset: ovraDataCodes.projectCode,
  project: ovraDataCodes.projectCode,
  type: ovraDataCodes.weightCode,
  coding: '29463-7',
  code: '000',
  questionCode: ovraDataCodes.tobaccoQuestionCode,
  system: ovraDataCodes.tobaccoSystem,
  includeWellness: true,
  codeBelow: '000',
  relationship: 'SPECIALIZES',
  timeZone: 'Europe/Berlin',
  feature: 'PrivateMessages',
  filter: {},
  terms: 'plants',
  sort: 'zqp',
  weekStart: now,
  includeOvraPoints: true,
};
/**
 * Overrides by operation name, for queries where a common name needs another value. `id` is
 * normally a circle, for example, but a post in `PostDetailsPost`.
 */
const special: Record<string, Record<string, unknown>> = {
  OvraData: { date: `lt${now}` },
  GetSortedByDateObservationConnectionsByTypeQuery: { date: `lt${now}` },
  GetObservationsRangeQuery: { codeBelow: '453091d6-3c20-467a-8a41-c555fd62920e' },
  EducationContentQuery: { type: 'all' },
  RecentEducationContent: { type: 'all' },
  ReactionList: { type: '👍' },
  Post: { id: 'post-1' },
  PostDetailsPost: { id: 'post-1' },
  PostDetailsHeaderPost: { id: 'post-1' },
  FetchMoreReplies: { id: 'post-1' },
};

let cloud: TestCloud;
let client: AxiosInstance;
// All queries share one cloud and one signed-in user.
beforeAll(async () => {
  cloud = await startCloud();
  const headers = { Authorization: `Bearer ${cloud.signIn().accessToken}`, 'Norvale-Account': CONSUMER_ACCOUNT_ID };
  client = axios.create({ baseURL: `${cloud.origin}/v1`, headers });
});
afterAll(() => cloud.close());

test.each(queries)('$file $name', async ({ file, name, query }) => {
  const { data } = await client.post('/graphql', {
    operationName: name,
    query,
    variables: { ...variables, ...special[name] },
  });
  // A response without errors may lack the `errors` key altogether.
  const errors: GraphQLFormattedError[] = data.errors ?? [];
  expect(errors.filter(({ extensions }) => extensions?.code !== 'NOT_SERVED')).toEqual([]);
  // The shared documents query everything a user can have, so the demo data must fill every field.
  // Only some of a question's answers have an equivalent in another terminology.
  const mayBeEmpty = /endCursor$|educationContent$|fast.end$|Options.edges.node.relationshipConnection.edges$/i;
  // If the whole result is null, its path is the empty string, which the pattern doesn't excuse,
  // so the test fails.
  if (file.startsWith('graphql/')) expect(emptyFields(data.data).filter((path) => !mayBeEmpty.test(path))).toEqual([]);
});
