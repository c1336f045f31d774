import { type FieldPolicy, isReference, type Reference, type StoreObject } from '@apollo/client';

type Edge = { node?: Reference | StoreObject | null; cursor?: string | null };
type Connection = {
  edges?: readonly Edge[] | null;
  pageInfo?: { endCursor?: string | null; hasNextPage?: boolean | null } | null;
};

/** With `keyArgs: []`, Apollo would still store a field with arguments separately from the same field without any. */
const keyedBy = (names: string[]) => names.length > 0 && names;

/**
 * The field policy of a paginated list, cached once per combination of the named arguments. Apollo's
 * `relayStylePagination` replaces the final null cursor with the last cursor it has seen, so a screen would fetch the
 * last page forever. This policy keeps the server's `pageInfo`.
 */
export const pagedList = (...keyArgs: string[]): FieldPolicy<Connection | null> => ({
  keyArgs: keyedBy(keyArgs),
  read: (list, { canRead, readField }) =>
    list && { ...list, edges: list.edges?.filter((edge) => canRead(readField('node', edge))) },
  merge(stored, page, { args }) {
    if (!page) return stored ?? page;
    if (!page.edges) return { ...stored, ...page, edges: stored?.edges };
    const after = (args?.pageOptions ?? args)?.after;
    if (stored && !continues(stored, after)) return stored;
    const endCursor = page.pageInfo?.endCursor;
    const last = page.edges.length - 1;
    const added = page.edges.map((edge, index) =>
      index === last && endCursor ? { ...edge, cursor: endCursor } : edge,
    );
    const kept = edgesUpTo(stored?.edges ?? [], after);
    // If the cursor is an offset, a page repeats an item when another one was added above it.
    const known = new Set(kept.map(refOf));
    const further = added.filter((edge) => !refOf(edge) || !known.has(refOf(edge)));
    const list = { ...stored, ...page, edges: [...kept, ...further] };
    return after === null ? withLaterPages(list, stored) : list;
  },
});

const refOf = ({ node }: Edge) => (isReference(node) ? node.__ref : undefined);

/**
 * Variables that load the first page of a list again without dropping its cached later pages, so that a screen keeps its
 * place. Without `after`, the first page replaces the whole list.
 */
export const keepLaterPages = { after: null };

/** Adds the cached rows that follow the last one of a new first page. If that one isn't cached, there would be a gap. */
function withLaterPages(first: Connection, stored: Connection | null | undefined) {
  const { endCursor, hasNextPage = true } = first.pageInfo ?? {};
  if (!first.edges?.length || !stored?.edges || !endCursor || !hasNextPage) return first;
  const ids = first.edges.map(refOf);
  const overlap = stored.edges.map(refOf).indexOf(ids.at(-1));
  const later = overlap < 0 ? [] : stored.edges.slice(overlap + 1).filter((edge) => !ids.includes(refOf(edge)));
  return later.length ? { ...first, edges: [...first.edges, ...later], pageInfo: stored.pageInfo } : first;
}

/** False for a late page of a list that has since been reloaded from its start. Appending it would leave a gap. */
function continues({ edges, pageInfo }: Connection, cursor: string | null | undefined) {
  const end = pageInfo?.endCursor;
  return !cursor || end === undefined || cursor === end || edges?.some((edge) => edge.cursor === cursor);
}

/** The cached edges that precede the page after `cursor`: none for a first page, all for an unknown cursor. */
function edgesUpTo(edges: readonly Edge[], cursor: string | null | undefined) {
  if (!cursor) return [];
  const index = edges.findIndex((edge) => edge.cursor === cursor);
  return index < 0 ? edges : edges.slice(0, index + 1);
}

/**
 * A circle's members. Ranks can change between two requests, so a page can repeat a member, and a new first page replaces
 * the whole list: those who have left it for a later page would otherwise be missing.
 */
export const memberList: FieldPolicy<Connection | null> = {
  keyArgs: (args) => keyedBy(['activeUsersOnly', 'activeFastersOnly', 'sort', 'date'].filter((name) => args?.[name])),
  merge(stored, page, { args, readField }) {
    if (!args?.after || !stored?.edges) return page;
    if (!page?.edges || !continues(stored, args.after)) return stored;
    const userIdOf = (edge: Edge) => edge.node && readField('userId', edge.node);
    const known = new Set(stored.edges.map(userIdOf));
    return { ...page, edges: [...stored.edges, ...page.edges.filter((edge) => !known.has(userIdOf(edge)))] };
  },
};

/** The user's accounts. A response adds to the cached list and never removes from it. */
export const accountList: FieldPolicy<readonly (Reference | StoreObject)[] | null> = {
  merge(stored, incoming, { readField }) {
    if (!stored || !incoming) return incoming ?? stored ?? null;
    const known = new Set(stored.map((account) => readField('id', account)));
    return [...stored, ...incoming.filter((account) => !known.has(readField('id', account)))];
  },
};

/**
 * A patient's addresses, of which most documents select only a part. The cache would drop the other fields, and every
 * open query that selects them would load again. Only an address that has changed replaces the stored one.
 */
export const addressList: FieldPolicy<readonly StoreObject[] | null> = {
  merge: (stored, incoming) =>
    incoming?.map((address, index) => {
      const known = stored?.[index];
      const hasChanged = Object.entries(address).some(
        ([field, value]) => known?.[field] !== undefined && known[field] !== value,
      );
      return hasChanged ? address : { ...known, ...address };
    }) ?? incoming,
};
