export type PageArguments = { first?: number | null; after?: string | null };

type Connection<Node> = {
  edges: { node: Node }[];
  pageInfo: { endCursor: string | null; hasNextPage: boolean };
};

const everything = Number.MAX_SAFE_INTEGER;

function connect<Node>(nodes: Node[], size: number, cursorOf: (last: Node) => string): Connection<Node> {
  const shown = nodes.slice(0, size);
  const last = nodes.length > shown.length ? shown.at(-1) : undefined;
  return {
    edges: shown.map((node) => ({ node })),
    pageInfo: { endCursor: last ? cursorOf(last) : null, hasNextPage: last !== undefined },
  };
}

export const whole = <Node>(nodes: Node[]) => connect(nodes, everything, String);

/** Offset pagination, for a list that is sorted again on each request. */
export function pageByPlace<Node>(nodes: Node[], { first, after }: PageArguments, size = 10): Connection<Node> {
  const start = Number(after || 0);
  const length = first ?? size;
  return connect(nodes.slice(start), length, () => String(start + length));
}

/** Cursor pagination of a list in ascending order of its keys. Removing a listed item makes the next page skip none. */
export function pageByKey<Node>(
  nodes: Node[],
  keyOf: (node: Node) => string,
  { first, after }: PageArguments,
  size = 10,
) {
  return connect(after ? nodes.filter((node) => keyOf(node) > after) : nodes, first ?? size, keyOf);
}

/**
 * Cursor pagination, newest first. The cursor is a timestamp, so adding or removing rows causes no gaps or duplicates.
 */
export function pageByTime<Node extends { id: string }>(
  nodes: Node[],
  timeOf: (node: Node) => string,
  { first, after }: PageArguments,
  size = 10,
): Connection<Node> {
  const keyOf = (node: Node) => `${new Date(timeOf(node)).toISOString()} ${node.id}`;
  const sorted = nodes.map((node) => ({ node, key: keyOf(node) })).sort((a, b) => (a.key < b.key ? 1 : -1));
  const rest = after ? sorted.filter(({ key }) => key < after) : sorted;
  return connect(
    rest.map(({ node }) => node),
    first ?? size,
    keyOf,
  );
}

/** Cursor pagination, highest score first. Unlike with an offset, removing a listed row makes the next page skip none. */
export function pageByScore<Node extends { id: string }>(
  nodes: Node[],
  scoreOf: (node: Node) => number,
  { first, after }: PageArguments,
): Connection<Node> {
  type Rank = { score: number; id: string };
  const compare = (a: Rank, b: Rank) => b.score - a.score || a.id.localeCompare(b.id);
  const [score, id = ''] = after ? after.split(' ') : [];
  const rest = nodes
    .map((node) => ({ node, id: node.id, score: scoreOf(node) }))
    .filter((rank) => !after || compare(rank, { score: Number(score), id }) > 0)
    .sort(compare);
  return connect(
    rest.map(({ node }) => node),
    first ?? 10,
    (last) => `${scoreOf(last)} ${last.id}`,
  );
}
