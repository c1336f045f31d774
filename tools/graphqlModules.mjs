import { posix } from 'node:path';
import { isEnumType, isInputObjectType, isNonNullType, print, typeFromAST, visit } from 'graphql';
import { block, inputType, record, selectionTypes } from './selectionTypes.mjs';

const unique = (values) => [...new Set(values)];
const isFragment = ({ kind }) => kind === 'FragmentDefinition';
/** `SharedUIPost_Post` is `SharedUiPost_Post` in code. */
const pascal = (name) =>
  (name[0].toUpperCase() + name.slice(1)).replace(/[A-Z]+(?![a-z])/g, (run) => run[0] + run.slice(1).toLowerCase());
/** The row of a variable or input field, which may be left out if it can be null or has a default. */
const inputRow = (name, type, defaultValue) => [
  name,
  inputType(type),
  !isNonNullType(type) || defaultValue !== undefined,
];

/** The modules of one service as paths and lines: its schema types, and one for each file of queries and fragments. */
export function graphqlModules({ schema, sources, types, plain = false, namesWithoutDocument = {} }) {
  const nodes = sources.flatMap((source) => source.nodes);
  const fragments = new Map();
  for (const node of nodes.filter(isFragment)) {
    const name = pascal(node.name.value);
    const constant = plain ? name : `${name}FragmentDoc`;
    fragments.set(node.name.value, { ...node, typeName: `${name}Fragment`, constant });
  }
  const typeOf = selectionTypes(schema, fragments, !plain);

  function schemaType(type) {
    const { name } = type;
    if (isInputObjectType(type)) {
      const rows = Object.values(type.getFields()).map((field) => inputRow(field.name, field.type, field.defaultValue));
      return `export type ${name} = ${record(rows)};`.replaceAll('Types.', '');
    }
    const members = type.getValues().map(({ name }) => `${plain ? pascal(name).replaceAll('_', '') : name}: '${name}'`);
    return [
      `export const ${name} = ${block(members, ',')} as const;`,
      `export type ${name} = (typeof ${name})[keyof typeof ${name}];`,
    ];
  }

  function namedOperations() {
    const groups = ['Query', 'Mutation', 'Fragment'].map((kind) => {
      const own = nodes.filter(({ operation = 'fragment' }) => operation === kind.toLowerCase());
      const names = unique([...own.map(({ name }) => name.value), ...(namesWithoutDocument[kind] ?? [])]);
      const members = names.map((name) => `${name}: '${name}'`);
      return `${kind}: ${block(members, ',')}`;
    });
    return `export const namedOperations = ${block(groups, ',')} as const;`;
  }

  function document(constant, type, node) {
    const spreads = [];
    visit(node, { FragmentSpread: ({ name }) => void spreads.push(fragments.get(name.value).constant) });
    const text = print(node).replace(/[\\`]|\$(?={)/g, '\\$&');
    return `export const ${constant} = document<${type}>(\`\n${text}\`, () => [${unique(spreads).join(', ')}]);`;
  }

  function fragment(node) {
    const { typeName, constant } = fragments.get(node.name.value);
    const type = typeOf(typeFromAST(schema, node.typeCondition), node.selectionSet.selections);
    return [`export type ${typeName} = ${type};`, document(constant, `${typeName}, unknown`, node)];
  }

  function operation(node) {
    const name = pascal(node.name.value);
    const result = name + pascal(node.operation);
    const constant = plain ? name : `${name}Document`;
    const variables = node.variableDefinitions.map(({ variable, type, defaultValue }) =>
      inputRow(variable.name.value, typeFromAST(schema, type), defaultValue),
    );
    return [
      `export type ${result} = ${typeOf(schema.getRootType(node.operation), node.selectionSet.selections)};`,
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
      names: nodes.filter(isFragment).flatMap(({ name }) => {
        const { typeName, constant } = fragments.get(name.value);
        return [`type ${typeName}`, constant];
      }),
    })),
  ];
  const modules = sources.map(({ path, nodes }) => {
    const body = nodes.flatMap((node) => (isFragment(node) ? fragment(node) : operation(node)));
    const words = new Set(body.join('\n').match(/\w+/g));
    const from = (target) => `from '${posix.relative(posix.dirname(path), target).replace(/^(?!\.)/, './')}';`;
    const imports = importable.flatMap((other) => {
      const names = other.path === path ? [] : other.names.filter((name) => words.has(name.replace('type ', '')));
      return names.length ? `import { ${names.join(', ')} } ${from(other.path)}` : [];
    });
    if (words.has('Types')) imports.push(`import type * as Types ${from(types)}`);
    return { path, lines: [...imports, ...body] };
  });

  const schemaTypes = Object.values(schema.getTypeMap())
    .filter((type) => isInputObjectType(type) || (isEnumType(type) && !type.name.startsWith('__')))
    .flatMap(schemaType);
  return [{ path: types, lines: [...schemaTypes, ...(plain ? [] : [namedOperations()])] }, ...modules];
}
