import { posix } from 'node:path';
import {
  assertInputType,
  type ExecutableDefinitionNode,
  type FragmentDefinitionNode,
  type GraphQLInputType,
  type GraphQLNamedType,
  type GraphQLSchema,
  isEnumType,
  isInputObjectType,
  isNonNullType,
  type OperationDefinitionNode,
  print,
  typeFromAST,
  visit,
} from 'graphql';
import { block, fragmentType, pascal, type Row, record, selectionTypes, typeText } from './selectionTypes';

type Service = {
  schema: GraphQLSchema;
  sources: { path: string; nodes: ExecutableDefinitionNode[] }[];
  /** The path of the module with the schema types. */
  types: string;
  plain?: boolean;
  namesWithoutDocument?: Record<string, string[]>;
};

const unique = (values: string[]) => [...new Set(values)];
const isFragment = (node: ExecutableDefinitionNode) => node.kind === 'FragmentDefinition';
const nameOf = (node: ExecutableDefinitionNode) => node.name?.value ?? '';
/** A variable or input field may be left out if it can be null or has a default. */
const inputRow = (name: string, type: GraphQLInputType, defaultValue: unknown): Row => [
  name,
  typeText(type),
  !isNonNullType(type) || defaultValue !== undefined,
];

/** The modules of one service as paths and lines: its schema types, and one for each file of queries and fragments. */
export function graphqlModules({ schema, sources, types, plain = false, namesWithoutDocument = {} }: Service) {
  const nodes = sources.flatMap((source) => source.nodes);
  const typeOf = selectionTypes(schema, nodes.filter(isFragment), !plain);
  const fragmentConstant = (name: string) => (plain ? pascal(name) : `${pascal(name)}FragmentDoc`);

  function schemaType(type: GraphQLNamedType) {
    const { name } = type;
    if (isInputObjectType(type)) {
      const rows = Object.values(type.getFields()).map((field) => inputRow(field.name, field.type, field.defaultValue));
      return `export type ${name} = ${record(rows)};`.replaceAll('Types.', '');
    }
    if (!isEnumType(type) || name.startsWith('__')) return [];
    const members = type.getValues().map(({ name }) => `${plain ? pascal(name).replaceAll('_', '') : name}: '${name}'`);
    return [
      `export const ${name} = ${block(members, ',')} as const;`,
      `export type ${name} = (typeof ${name})[keyof typeof ${name}];`,
    ];
  }

  function namedOperations() {
    const groups = ['Query', 'Mutation', 'Fragment'].map((kind) => {
      const own = nodes.filter((node) => (isFragment(node) ? 'Fragment' : pascal(node.operation)) === kind);
      const names = unique([...own.map(nameOf), ...(namesWithoutDocument[kind] ?? [])]);
      const members = names.map((name) => `${name}: '${name}'`);
      return `${kind}: ${block(members, ',')}`;
    });
    return `export const namedOperations = ${block(groups, ',')} as const;`;
  }

  function document(constant: string, type: string, node: ExecutableDefinitionNode) {
    const spreads: string[] = [];
    visit(node, { FragmentSpread: ({ name }) => void spreads.push(fragmentConstant(name.value)) });
    const text = print(node).replace(/[\\`]|\$(?={)/g, '\\$&');
    return `export const ${constant} = document<${type}>(\`\n${text}\`, () => [${unique(spreads).join(', ')}]);`;
  }

  function fragment(node: FragmentDefinitionNode) {
    const type = fragmentType(node.name.value);
    const constant = fragmentConstant(node.name.value);
    return [`export type ${type} = ${typeOf(node)};`, document(constant, `${type}, unknown`, node)];
  }

  function operation(node: OperationDefinitionNode) {
    const name = pascal(nameOf(node));
    const result = name + pascal(node.operation);
    const constant = plain ? name : `${name}Document`;
    const variables = (node.variableDefinitions ?? []).map(({ variable, type, defaultValue }) =>
      inputRow(variable.name.value, assertInputType(typeFromAST(schema, type)), defaultValue),
    );
    return [
      `export type ${result} = ${typeOf(node)};`,
      `export type ${result}Variables = ${variables.length ? record(variables) : 'Record<string, never>'};`,
      document(constant, `${result}, ${result}Variables`, node),
      plain ? [] : `export const use${result} = ${node.operation}Hook(${constant});`,
      plain || node.operation !== 'query' ? [] : `export const use${name}LazyQuery = lazyQueryHook(${constant});`,
    ].flat();
  }

  const importable = [
    { path: 'graphql/document', names: ['document'] },
    { path: 'graphql/hooks', names: ['queryHook', 'lazyQueryHook', 'mutationHook'] },
    ...sources.map(({ path, nodes }) => ({
      path,
      names: nodes
        .filter(isFragment)
        .flatMap(({ name }) => [`type ${fragmentType(name.value)}`, fragmentConstant(name.value)]),
    })),
  ];
  const modules = sources.map(({ path, nodes }) => {
    const body = nodes.flatMap((node) => (isFragment(node) ? fragment(node) : operation(node)));
    const words = new Set(body.join('\n').match(/\w+/g));
    const from = (target: string) => `from '${posix.relative(posix.dirname(path), target).replace(/^(?!\.)/, './')}';`;
    const imports = importable.flatMap((other) => {
      const names = other.path === path ? [] : other.names.filter((name) => words.has(name.replace('type ', '')));
      return names.length ? `import { ${names.join(', ')} } ${from(other.path)}` : [];
    });
    if (words.has('Types')) imports.push(`import type * as Types ${from(types)}`);
    return { path, lines: [...imports, ...body] };
  });

  const schemaTypes = Object.values(schema.getTypeMap()).flatMap(schemaType);
  return [{ path: types, lines: [...schemaTypes, ...(plain ? [] : [namedOperations()])] }, ...modules];
}
