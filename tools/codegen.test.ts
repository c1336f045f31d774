import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { buildSchema, type FragmentDefinitionNode, type OperationDefinitionNode, parse } from 'graphql';
import { selectionTypes } from './selectionTypes.mjs';

const schema = buildSchema(`
  type Query { user: User!, post: Post! }
  type User { id: ID!, name: String, friends: [User!]! }
  interface Post { author: User! }
  type ActivePost implements Post { author: User! }
  type DeletedPost implements Post { author: User!, deletedAt: String! }
`);
const fragments = parse(`
  fragment Name on User { name }
  fragment Friends on User { friends { name } }
  fragment Byline on Post { author { name } }
`).definitions as FragmentDefinitionNode[];
const typeOf = selectionTypes(
  schema,
  new Map(fragments.map((node) => [node.name.value, { ...node, typeName: node.name.value }])),
  true,
);

test.each([
  ['user { ...Name ...Friends }', 'Name & Friends'],
  ['user { ...Name id }', "Name & { __typename: 'User'; id: string }"],
  ['user { ...Name @include(if: $on) }', "{ __typename: 'User'; name?: string | null }"],
  // `Friends & { friends: Array<{ id }> }` would hide the ids from `friends.map`.
  [
    'user { ...Friends friends { id } }',
    "{ __typename: 'User'; friends: Array<{ __typename: 'User'; name: string | null; id: string }> }",
  ],
  [
    'post { ...Byline ... on DeletedPost { deletedAt } }',
    "Byline & ({ __typename: 'ActivePost' } | { __typename: 'DeletedPost'; deletedAt: string })",
  ],
])('%s has the type %s', (selection, type) => {
  const [query] = parse(`{ ${selection} }`).definitions as OperationDefinitionNode[];
  const text = typeOf(schema.getQueryType(), query?.selectionSet.selections);
  expect(text.replace(/\s+/g, ' ').replaceAll('; }', ' }')).toBe(`{ ${selection.split(' ')[0]}: ${type} }`);
});

test('a wrong field in a query is reported with its file and line', () => {
  const project = mkdtempSync(join(tmpdir(), 'codegen-'));
  cpSync('graphql/schema', join(project, 'graphql/schema'), { recursive: true });
  cpSync('graphql/namesWithoutDocument.json', join(project, 'graphql/namesWithoutDocument.json'));
  writeFileSync(join(project, 'graphql/wrong.graphql'), 'query Wrong {\n  curentUser {\n    userId\n  }\n}\n');
  const { status, stderr } = spawnSync(process.execPath, [resolve('tools/codegen.mjs'), '--check'], {
    cwd: project,
    encoding: 'utf8',
  });
  expect(status).toBe(1);
  expect(stderr).toMatch(/^Cannot query field "curentUser".*\s+graphql\/wrong\.graphql:2:3\n/);
  expect(stderr).not.toContain('codegen.mjs');
});
