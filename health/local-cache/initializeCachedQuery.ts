import type { ApolloCache, ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { remember } from '@/core/remember';
import { setItemAsyncStorage } from '@/core/storage';
import { asRecord } from '@/core/validation/untrustedData';
import { storage } from '@/platform/device/storage';

/** FNV-1a, on from the hash of the text before. */
function hashOf(value: object, hash = 0x811c9dc5) {
  const text = JSON.stringify(value);
  for (let index = 0; index < text.length; index += 1) hash = Math.imul(hash ^ text.charCodeAt(index), 0x01000193);
  return hash;
}

/** The catalogues share one long query. */
const queryHash = remember((query: DocumentNode) => hashOf(query));

/**
 * The storage key of a query's result. It changes with the query's text and with each variable. The hash is enough to
 * tell a few queries apart, and SHA-256 takes a phone noticeably longer while the app starts.
 */
export const getHash = (query: DocumentNode, variables: OperationVariables) =>
  (hashOf(variables, queryHash(query)) >>> 0).toString(16);

/** Without a result, removes the stored one. */
export const saveData = (query: DocumentNode, variables: OperationVariables, result: unknown) =>
  result
    ? setItemAsyncStorage(getHash(query, variables), JSON.stringify(result))
    : storage.removeItem(getHash(query, variables));

/** The storage keys of the queries that each cache already watches. Watches survive the cache's reset at log-out. */
const watched = new WeakMap<ApolloCache, Set<string>>();

function saveEveryResult(query: DocumentNode, variables: OperationVariables, cache: ApolloCache, key: string) {
  const keys = watched.get(cache) ?? new Set();
  watched.set(cache, keys);
  if (keys.has(key)) return;
  keys.add(key);
  cache.watch({
    query,
    variables,
    optimistic: false,
    callback: ({ complete, result }) => {
      if (complete) void saveData(query, variables, result);
    },
  });
}

/**
 * Keeps the query's last complete result on the device, and puts it into the cache when the app starts. Resolves when
 * the stored result, if any, is in the cache. Sends no request.
 */
export async function initializeCachedQuery<Data, Variables extends OperationVariables>(
  typedQuery: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  client: ApolloClient,
) {
  const query: DocumentNode = typedQuery;
  const key = getHash(query, variables);
  saveEveryResult(query, variables, client.cache, key);
  try {
    const stored = await storage.getItem(key);
    const data = asRecord(stored && JSON.parse(stored));
    // If the server has responded while storage was being read, keep its newer data.
    if (data && !client.readQuery({ query, variables })) client.writeQuery({ query, variables, data });
  } catch {
    // Ignore the failure, because the screen loads the same query from the server.
  }
}
