import {
  assertCompositeType,
  type ExecutableDefinitionNode,
  type FieldNode,
  type FragmentDefinitionNode,
  type FragmentSpreadNode,
  type GraphQLCompositeType,
  type GraphQLNamedType,
  type GraphQLObjectType,
  type GraphQLSchema,
  type GraphQLType,
  isAbstractType,
  isCompositeType,
  isListType,
  isNonNullType,
  type SelectionNode,
  typeFromAST,
} from 'graphql';

type Selections = readonly SelectionNode[];
export type Row = [name: string, type: string, isOptional?: boolean];

const scalars: Record<string, string> = {
  ...{ ID: 'string', String: 'string', Int: 'number', Float: 'number', Boolean: 'boolean' },
  ...{ Date: 'string', Emoji: 'string', JSON: 'unknown', Timezone: 'string' },
};
const leaf = ({ name }: GraphQLNamedType) => scalars[name] ?? `Types.${name}`;

/** The TypeScript type of a GraphQL type, whose named type `textOf` converts. */
export function typeText(type: GraphQLType, textOf = leaf): string {
  const some = isNonNullType(type) ? type.ofType : type;
  const text = isListType(some) ? `Array<${typeText(some.ofType, textOf)}>` : textOf(some);
  return isNonNullType(type) ? text : `${text} | null`;
}

/** Fields in braces, on lines of their own where one line would be too long to read. */
export function block(fields: string[], separator: string) {
  const line = `{ ${fields.join(`${separator} `)} }`;
  const isShort = line.length < 100 && !line.includes('\n');
  return isShort ? line : `{\n${fields.join(`${separator}\n`).replace(/^/gm, '  ')}${separator}\n}`;
}

/** An object type. */
export const record = (rows: Row[]) =>
  block(
    rows.map(([name, type, isOptional]) => `${name}${isOptional ? '?' : ''}: ${type}`),
    ';',
  );

/** `SharedUIPost_Post` is `SharedUiPost_Post` in code. */
export const pascal = (name: string) =>
  (name.charAt(0).toUpperCase() + name.slice(1)).replace(
    /[A-Z]+(?![a-z])/g,
    (run) => run.charAt(0) + run.slice(1).toLowerCase(),
  );
export const fragmentType = (name: string) => `${pascal(name)}Fragment`;

/** Returns a function that computes the TypeScript result type of an operation or fragment. */
export function selectionTypes(schema: GraphQLSchema, fragments: FragmentDefinitionNode[], typename: boolean) {
  const keyOf = ({ alias, name }: FieldNode) => (alias ?? name).value;
  const fragmentOf = (spread: FragmentSpreadNode) => fragments.find(({ name }) => name.value === spread.name.value);
  const resolve = (selection: SelectionNode) =>
    selection.kind === 'FragmentSpread' ? fragmentOf(selection) : selection;

  type Fields = Map<string, { type: GraphQLType; inner: Selections; isOptional: boolean }>;

  function collect(type: GraphQLObjectType, selections: Selections, fields: Fields = new Map(), isConditional = false) {
    for (const selection of selections) {
      const isOptional =
        isConditional || !!selection.directives?.some(({ name }) => /^(include|skip)$/.test(name.value));
      const node = resolve(selection);
      const inner = node?.selectionSet?.selections ?? [];
      if (node?.kind === 'Field') {
        const key = keyOf(node);
        const field = type.getFields()[node.name.value];
        const earlier = fields.get(key);
        // `__typename` is no field of the type.
        if (field)
          fields.set(key, {
            type: field.type,
            inner: [...(earlier?.inner ?? []), ...inner],
            isOptional: isOptional && (earlier?.isOptional ?? true),
          });
      } else {
        const on = node?.typeCondition ? typeFromAST(schema, node.typeCondition) : type;
        if (on === type || (isAbstractType(on) && schema.isSubType(on, type))) collect(type, inner, fields, isOptional);
      }
    }
    return [...fields];
  }

  /** The keys of a selection's fields that have fields of their own. */
  const objectKeys = (selections: Selections): string[] =>
    selections.flatMap((selection) => {
      const node = resolve(selection);
      if (!node?.selectionSet) return [];
      return node.kind === 'Field' ? keyOf(node) : objectKeys(node.selectionSet.selections);
    });

  /**
   * Whether a fragment's type can be joined by name: `NameFragment & { id: string }`. Where both sides select the same
   * list, `map` would only know the first side's fields, and without `__typename` the members of two unions would mix.
   */
  function isJoinable(spread: FragmentSpreadNode, type: GraphQLCompositeType, selections: Selections) {
    if (fragmentOf(spread)?.typeCondition.name.value !== type.name || spread.directives?.length) return false;
    const others = selections.filter((other) => other !== spread);
    if (others.length && isAbstractType(type) && !typename) return false;
    const keys = objectKeys(others);
    return !objectKeys([spread]).some((key) => keys.includes(key));
  }

  function object(type: GraphQLCompositeType, selections: Selections): string {
    const spreads = selections.filter((selection) => selection.kind === 'FragmentSpread');
    const joined = spreads.filter((spread) => isJoinable(spread, type, selections));
    const names = joined.map(({ name }) => fragmentType(name.value));
    const rest = selections.filter((selection) => selection.kind !== 'FragmentSpread' || !joined.includes(selection));
    if (!rest.length) return names.join(' & ');
    // Concrete types that yield the same fields share one member of the union.
    const members = new Map<string, { types: string[]; rows: Row[] }>();
    for (const member of isAbstractType(type) ? schema.getPossibleTypes(type) : [type]) {
      const rows = collect(member, rest).map(
        ([key, { type, inner, isOptional }]): Row => [
          key,
          typeText(type, (named) => (isCompositeType(named) ? object(named, inner) : leaf(named))),
          isOptional,
        ],
      );
      const text = record(rows);
      members.set(text, { rows, types: [...(members.get(text)?.types ?? []), `'${member.name}'`] });
    }
    const hasName = typename && type !== schema.getQueryType() && type !== schema.getMutationType();
    const own = [...members.values()]
      .map(({ types, rows }) => record(hasName ? [['__typename', types.join(' | ')], ...rows] : rows))
      .join(' | ');
    return [...names, names.length && members.size > 1 ? `(${own})` : own].join(' & ');
  }

  return (node: ExecutableDefinitionNode) => {
    const type =
      node.kind === 'FragmentDefinition' ? typeFromAST(schema, node.typeCondition) : schema.getRootType(node.operation);
    return object(assertCompositeType(type), node.selectionSet.selections);
  };
}
