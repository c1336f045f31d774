import { isCodeEqual } from './fhirResources';
import type { Coding, TrackerRecord } from './types';

export interface OntologyCoding extends Coding {
  educationContent?: { description: string | null; thumbnail: string | null; url: string | null } | null;
  /** The kinds below this one; empty at the deepest level. */
  specializedBy: OntologyCoding[];
}

type OntologyConnection = {
  edges: { node: Omit<OntologyCoding, 'specializedBy'> & { relationshipConnection?: OntologyConnection | null } }[];
};

export const readOntology = (connection: OntologyConnection | null | undefined): OntologyCoding[] =>
  (connection?.edges ?? []).map(({ node: { relationshipConnection, ...coding } }) => ({
    ...coding,
    specializedBy: readOntology(relationshipConnection),
  }));

/** The level below a tracker's code has whole subjects, such as all activity. The kinds are one level further down. */
export const kindsOf = (subjects: OntologyCoding[]) => subjects.flatMap(({ specializedBy }) => specializedBy);

export const withDescendants = (nodes: OntologyCoding[]): OntologyCoding[] =>
  nodes.flatMap((node) => [node, ...withDescendants(node.specializedBy)]);

/** What the editor offers for a value: categories, and the kinds in them. */
type OntologyView = {
  baseCode: Coding;
  categories: OntologyNode[];
  subCategories: OntologyNode[];
  selectedCategory?: OntologyNode;
  selectedSubCategory?: OntologyNode;
};

export interface OntologyNode extends OntologyCoding {
  parent?: OntologyNode;
}

const byDisplay = (a: Coding, b: Coding) => (a.display ?? '').localeCompare(b.display ?? '');

const childrenOf = (parent: OntologyNode): OntologyNode[] => parent.specializedBy.map((node) => ({ ...node, parent }));

function levelsBelow(root: OntologyNode) {
  const levels: OntologyNode[][] = [];
  for (let level = childrenOf(root); level.length > 0; level = level.flatMap(childrenOf)) levels.push(level);
  return levels;
}

/** The node, its ancestors, and its first child at each level below it. */
function lineOf(node: OntologyNode): Coding[] {
  const line: Coding[] = [];
  for (let up: OntologyNode | undefined = node; up; up = up.parent) line.push(up);
  for (let down = node.specializedBy[0]; down; down = down.specializedBy[0]) line.push(down);
  return line;
}

/**
 * The deepest level has the sub-categories and the one above it the categories, limited to the value's branch if any.
 */
export function extractOntology(codings: Coding[], kinds: OntologyCoding[], tracker: TrackerRecord): OntologyView {
  const own = codings.findLast((coding) => isCodeEqual(coding, tracker)) ?? codings.at(-1);
  const root = { display: tracker.name, ...own, specializedBy: kinds };
  const levels = levelsBelow(root);
  const matches = (node: Coding | undefined) => codings.some((coding) => isCodeEqual(coding, node));
  const matched = [...levels].reverse().flat().find(matches);

  const line = matched && lineOf(matched);
  const allCategories = levels.at(-2) ?? [];
  const categories = line
    ? allCategories.filter(({ parent }) => line.some((node) => isCodeEqual(node, parent)))
    : allCategories;
  const subCategories = (levels.at(-1) ?? []).filter(
    ({ parent }) => categories.length === 0 || categories.some((category) => isCodeEqual(category, parent)),
  );
  return {
    baseCode: categories[0]?.parent ?? root,
    categories: [...categories].sort(byDisplay),
    subCategories: [...subCategories].sort(byDisplay),
    selectedCategory: categories.find((node) => isCodeEqual(node, matched) || isCodeEqual(node, matched?.parent)),
    selectedSubCategory: subCategories.find((node) => isCodeEqual(node, matched)),
  };
}
