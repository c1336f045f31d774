import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { buildSchema, type FragmentDefinitionNode, type OperationDefinitionNode, parse } from 'graphql';
import { selectionTypes } from './selectionTypes';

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
const typeOf = selectionTypes(schema, fragments, true);

test.each([
  ['user { ...Name ...Friends }', 'NameFragment & FriendsFragment'],
  ['user { ...Name id }', "NameFragment & { __typename: 'User'; id: string }"],
  ['user { ...Name @include(if: $on) }', "{ __typename: 'User'; name?: string | null }"],
  // `Friends & { friends: Array<{ id }> }` would hide the ids from `friends.map`.
  [
    'user { ...Friends friends { id } }',
    "{ __typename: 'User'; friends: Array<{ __typename: 'User'; name: string | null; id: string }> }",
  ],
  [
    'post { ...Byline ... on DeletedPost { deletedAt } }',
    "BylineFragment & ({ __typename: 'ActivePost' } | { __typename: 'DeletedPost'; deletedAt: string })",
  ],
])('%s has the type %s', (selection, type) => {
  const [query] = parse(`{ ${selection} }`).definitions as [OperationDefinitionNode];
  const text = typeOf(query).replace(/\s+/g, ' ').replaceAll('; }', ' }');
  expect(text).toBe(`{ ${selection.split(' ')[0]}: ${type} }`);
});

test('a wrong field in a query is reported with its file and line', () => {
  const project = mkdtempSync(join(tmpdir(), 'codegen-'));
  cpSync('graphql/schema', join(project, 'graphql/schema'), { recursive: true });
  writeFileSync(join(project, 'graphql/wrong.graphql'), 'query Wrong {\n  curentUser {\n    userId\n  }\n}\n');
  const loader = pathToFileURL(require.resolve('tsx')).href;
  const { status, stderr } = spawnSync(process.execPath, ['--import', loader, resolve('tools/codegen.ts'), '--check'], {
    cwd: project,
    encoding: 'utf8',
  });
  expect(status).toBe(1);
  expect(stderr).toMatch(/^Cannot query field "curentUser".*\s+graphql\/wrong\.graphql:2:3\n/);
  expect(stderr).not.toContain('codegen.ts');
});
