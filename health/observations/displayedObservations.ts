/*
 * Orders a connection's observations for display and picks the newest as the current one. A
 * missing connection gives undefined for the list, and a missing or empty one gives null for the
 * current observation.
 */
import { observationTime } from '@/graphql/profile';

type Edge = { readonly node: { readonly id: string; readonly effectiveDateTime: string | null } };
type Connection<One extends Edge> = { readonly edges: readonly One[] };

function compareDates(a: Edge, b: Edge) {
  const [first, second] = [observationTime(a.node), observationTime(b.node)];
  // Equal times are handled first, because subtracting equal infinite numbers would give NaN.
  return first === second ? 0 : second - first;
}

/** Sorts observations, those without a date last, and drops repeated ones. */
export function newestFirst<One extends Edge, List extends Connection<One>>(connection: List & Connection<One>) {
  const seen = new Set<string>();
  // The copy keeps `sort` from changing the caller's array. `add` returns the set, which is
  // truthy, so the first edge with an id stays.
  const edges = [...connection.edges].sort(compareDates).filter(({ node: { id } }) => !seen.has(id) && seen.add(id));
  return { ...connection, edges };
}

export const displayedObservations = <One extends Edge, List extends Connection<One>>(
  connection: (List & Connection<One>) | null | undefined,
) => (connection ? newestFirst<One, List>(connection) : undefined);

export const currentObservation = <One extends Edge>(connection: Connection<One> | null | undefined) =>
  displayedObservations(connection)?.edges[0] ?? null;
