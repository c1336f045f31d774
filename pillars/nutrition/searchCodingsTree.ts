import type { FullEducationContentFragment } from '../codingSearch.generated';
import type { FoodNode } from './nutritionRecents';

/** A food of the catalogue, or a category of foods. */
export type CatalogueNode = FoodNode & {
  educationContent: FullEducationContentFragment | null;
  relationshipConnection?: Catalogue | null;
};
export type Catalogue = { edges: { node: CatalogueNode }[] };

export type SearchCodingNode = { node: CatalogueNode; parent?: SearchCodingNode; children: SearchCodingNode[] };

/** A node for each level, from the top. */
type Levels = readonly (SearchCodingNode | undefined)[];

/** The foods of the catalogue, and which of them is selected. */
export type SearchCodingsTree = {
  firstLevelNodes: SearchCodingNode[];
  secondLevelNodes: SearchCodingNode[];
  thirdLevelNodes: SearchCodingNode[];
  selectedNode?: SearchCodingNode;
  /**
   * The latest choice on each level. If the user has selected a node without choosing one above it, that level is empty
   * here, but not in `selectedLevels`.
   */
  selectedNodePath: Levels;
};

function createNode(node: CatalogueNode, parent?: SearchCodingNode): SearchCodingNode {
  const created: SearchCodingNode = { node, parent, children: [] };
  created.children = (node.relationshipConnection?.edges ?? []).map((edge) => createNode(edge.node, created));
  return created;
}

const childrenOf = (nodes: SearchCodingNode[]) => nodes.flatMap(({ children }) => children);

export function createSearchCodingsTree({ edges }: Catalogue, selectedCode?: string): SearchCodingsTree {
  const firstLevelNodes = edges.map(({ node }) => createNode(node));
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

/** Selects the node. If it is selected already, the selection falls back to the latest choice above it. */
export function selectNode(tree: SearchCodingsTree, node: SearchCodingNode): SearchCodingsTree {
  const level = levelOf(node);
  const path = tree.selectedNodePath.slice(0, level);
  if (node === tree.selectedNode) return { ...tree, selectedNode: path.findLast(Boolean), selectedNodePath: path };
  path[level] = node;
  return { ...tree, selectedNode: node, selectedNodePath: path };
}
