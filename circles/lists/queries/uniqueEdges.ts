type Edge = { node: { id: string } | null };

const hasNode = <Each extends Edge>(edge: Each): edge is Each & { node: object } => edge.node !== null;

/** The server can repeat a circle on a later page. It keeps its first position and takes its last edge. */
export function uniqueEdges<Each extends Edge>(edges: readonly Each[] = []) {
  return [...new Map(edges.filter(hasNode).map((edge) => [edge.node.id, edge])).values()];
}
