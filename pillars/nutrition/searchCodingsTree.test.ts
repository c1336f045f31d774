/** @jest-environment node */

import {
  type Catalogue,
  type CatalogueNode,
  createSearchCodingsTree,
  type SearchCodingsTree,
  selectedLevels,
  selectNode,
} from './searchCodingsTree';

/**
 * A food without others below it is an empty object, which ends the recursion.
 */
type Foods = { [name: string]: Foods };

/** A catalogue in which each food's name is also its code. */
const catalogueOf = (foods: Foods): Catalogue => ({
  edges: Object.entries(foods).map(([name, below]) => ({
    node: { ...food(name), relationshipConnection: catalogueOf(below) },
  })),
});
const food = (name: string): CatalogueNode => ({ code: name, display: name, system: null, educationContent: null });

/**
 * Red Apples is on a fourth level, so it is in none of the tree's three lists and can't be
 * preselected. Dates has no children, so it counts as third-level although it is directly below
 * Fruits.
 */
const treeWith = (selected: string) =>
  createSearchCodingsTree(
    catalogueOf({ Fruits: { Berries: { Blueberries: {} }, Orchard: { Apples: { 'Red Apples': {} } }, Dates: {} } }),
    selected,
  );

/**
 * Looks the node up in the given tree, because `selectNode` recognises a second press by object
 * identity, not by code.
 */
function press(tree: SearchCodingsTree, name: string) {
  const nodes = [...tree.firstLevelNodes, ...tree.secondLevelNodes, ...tree.thirdLevelNodes];
  const pressed = nodes.find(({ node }) => node.code === name);
  if (!pressed) throw new Error(`There is no ${name}`);
  return selectNode(tree, pressed);
}

// Each row has the code selected at first, the foods pressed in order, and the codes expected from
// the top level down. For Blueberries and then Orchard, the path is cut to Fruits and Orchard is
// put at index 1, which drops Blueberries.
test.each([
  ['a category', 'Fruits', [], ['Fruits']],
  ['a food with those above it', 'Blueberries', [], ['Fruits', 'Berries', 'Blueberries']],
  ['a food directly below a category, which counts as third-level', 'Dates', [], [undefined, 'Fruits', 'Dates']],
  ['nothing for a food that the catalogue lacks', 'Red Apples', [], []],
  ['another kind in place of a food', 'Blueberries', ['Orchard'], ['Fruits', 'Orchard']],
  ['a food with kinds of its own, which are listed next', 'Fruits', ['Orchard', 'Apples'], ['Orchard', 'Apples']],
  ['the kind, after a second press on its food', 'Blueberries', ['Blueberries'], ['Fruits', 'Berries']],
  ['the category, after a second press on its kind', 'Fruits', ['Berries', 'Berries'], ['Fruits']],
  ['nothing, after a second press on the only choice', 'none', ['Blueberries', 'Blueberries'], []],
])('selected is %s', (_, selected, presses, expected) => {
  // Each press works on the tree that the previous one returned. Without presses, the initial tree
  // is checked.
  const tree = presses.reduce(press, treeWith(selected));
  expect(selectedLevels(tree.selectedNode).map((level) => level?.node.code)).toEqual(expected);
});
