import type { SearchCodingsQueryQuery } from '../codingSearch.generated';

type Catalogue = SearchCodingsQueryQuery['searchCodings'];
type FirstLevelNode = NonNullable<Catalogue>['edges'][number]['node'];

/** A food of the catalogue, or a category of foods. */
export type CatalogueNode = Omit<FirstLevelNode, 'relationshipConnection'> & {
  relationshipConnection?: { edges: { node: CatalogueNode }[] } | null;
};

export type SearchCodingNode = { node: CatalogueNode; parent?: SearchCodingNode; children: SearchCodingNode[] };

type Levels = readonly [SearchCodingNode?, SearchCodingNode?, SearchCodingNode?];

/** The foods, with the one that is selected. */
export type SearchCodingsTree = {
  firstLevelNodes: SearchCodingNode[];
  secondLevelNodes: SearchCodingNode[];
  thirdLevelNodes: SearchCodingNode[];
  selectedNode?: SearchCodingNode;
  /** The latest choice on each level. Unlike `selectedLevels`, it lacks what the user has skipped. */
  selectedNodePath: Levels;
};

function createNode(node: CatalogueNode, parent?: SearchCodingNode): SearchCodingNode {
  const created: SearchCodingNode = { node, parent, children: [] };
  created.children = (node.relationshipConnection?.edges ?? []).map((edge) => createNode(edge.node, created));
  return created;
}

const childrenOf = (nodes: SearchCodingNode[]) => nodes.flatMap(({ children }) => children);

export function createSearchCodingsTree(catalogue: Catalogue, selectedCode?: string): SearchCodingsTree {
  const firstLevelNodes = (catalogue?.edges ?? []).map(({ node }) => createNode(node));
  const secondLevelNodes = childrenOf(firstLevelNodes);
  const thirdLevelNodes = childrenOf(secondLevelNodes);
  const selectedNode = [...firstLevelNodes, ...secondLevelNodes, ...thirdLevelNodes].find(
    ({ node }) => node.code === selectedCode,
  );
  const selectedNodePath = selectedLevels(selectedNode);
  return { firstLevelNodes, secondLevelNodes, thirdLevelNodes, selectedNode, selectedNodePath };
}

/**
 * The index of a node's level. A third-level node with children counts as second-level, so that its children are listed
 * when it is selected.
 */
function levelOf({ parent, children }: SearchCodingNode): 0 | 1 | 2 {
  if (!parent) return 0;
  return children.length > 0 ? 1 : 2;
}

/** The selected node and those above it, each at its level. */
export function selectedLevels(selected: SearchCodingNode | undefined): Levels {
  if (!selected) return [];
  const level = levelOf(selected);
  if (level === 0) return [selected];
  return level === 1 ? [selected.parent, selected] : [selected.parent?.parent, selected.parent, selected];
}

/** Selects the node. If it is selected already, the selection falls back to the level above. */
export function selectNode(tree: SearchCodingsTree, node: SearchCodingNode): SearchCodingsTree {
  const level = levelOf(node);
  const [first, second] = tree.selectedNodePath;
  const above = [first, second].slice(0, level);
  if (node !== tree.selectedNode) {
    const [one, two, three] = level === 0 ? [node] : level === 1 ? [first, node] : [first, second, node];
    return { ...tree, selectedNode: node, selectedNodePath: [one, two, three] };
  }
  const [one, two] = above;
  return { ...tree, selectedNode: two ?? one, selectedNodePath: [one, two] };
}
