import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  type DocumentNode,
  executeSync,
  GraphQLError,
  type GraphQLSchema,
  isObjectType,
  parse,
  validate,
} from 'graphql';
import type { Cloud } from './cloud';
import { badRequest, type Call } from './routes';
import type { Person } from './rows';

export type Context = { cloud: Cloud; person: Person; accountId: string };

/** A field without a resolver reads the parent object's property of the same name. */
export type Resolvers<Shared = Context> = Record<
  string,
  Record<string, (source: never, args: never, context: Shared) => unknown>
>;

/** Builds a service from the schema files that the app's client is generated from. */
export function makeGraphqlService<Shared = Context>(schemaName: string, resolvers: Resolvers<Shared>[]) {
  let schema: GraphQLSchema | undefined;
  const documents = new Map<string, DocumentNode | readonly GraphQLError[]>();

  function run(
    { query, variables, operationName }: ReturnType<typeof readOperation>,
    contextValue: Shared | undefined,
  ) {
    schema ??= buildWithResolvers(schemaName, resolvers);
    const document = documents.get(query) ?? prepare(schema, query);
    documents.set(query, document);
    if (!('kind' in document)) return { errors: document };
    // Synchronous, so that a request's changes are never mixed with another one's.
    return executeSync({ schema, document, contextValue, variableValues: variables, operationName });
  }

  /** Runs one operation, or a batch whose results are returned in the same order. */
  return ({ list, fields }: Call, context?: Shared) =>
    list.length
      ? list.map(readOperation).map((operation) => run(operation, context))
      : run(readOperation(fields), context);
}

function readOperation(operation: unknown) {
  const { query, variables, operationName } = Object(operation);
  if (typeof query !== 'string') throw badRequest('query must be a string');
  return {
    query,
    variables: Object(variables),
    operationName: typeof operationName === 'string' ? operationName : undefined,
  };
}

function prepare(schema: GraphQLSchema, query: string): DocumentNode | readonly GraphQLError[] {
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    return errors.length ? errors : document;
  } catch (failure) {
    if (failure instanceof GraphQLError) return [failure];
    // The recursive parser overflows the stack on a deeply nested query.
    if (failure instanceof RangeError) throw badRequest('The query is nested too deeply');
    throw failure;
  }
}

function buildWithResolvers<Shared>(name: string, resolvers: Resolvers<Shared>[]): GraphQLSchema {
  const folder = join(__dirname, '../graphql/schema', name);
  const texts = readdirSync(folder).map((file) => readFileSync(join(folder, file), 'utf8'));
  const schema = buildSchema(texts.join('\n'));
  for (const [typeName, fields] of resolvers.flatMap(Object.entries<Resolvers<Shared>[string]>)) {
    const type = schema.getType(typeName);
    for (const [fieldName, resolve] of Object.entries(fields)) {
      const field = isObjectType(type) ? type.getFields()[fieldName] : undefined;
      if (!field) throw new Error(`The schema ${name} has no ${typeName}.${fieldName}`);
      // The casts are safe: the schema has validated the arguments, and the source comes from the parent resolver.
      field.resolve = (source, args, context) => resolve(source as never, args as never, context);
    }
  }
  // By default a root field without a resolver returns null, which would look like a valid empty result.
  for (const root of [schema.getQueryType(), schema.getMutationType()]) {
    for (const field of Object.values(root?.getFields() ?? {})) {
      field.resolve ??= () => {
        throw new GraphQLError(`The stand-in doesn't serve ${field.name}`, { extensions: { code: 'NOT_SERVED' } });
      };
    }
  }
  return schema;
}
