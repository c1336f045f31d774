/*
 * Lets the user swap the food of a nutrition entry for another one in a three-level tree of
 * categories, kinds and foods. The selected node of the tree decides which pills and rows appear,
 * and a press reports the pressed node through onSelect. No choice is kept here, so the view
 * changes only when the parent passes a tree with a new selection.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { DividedList, HorizontalScroller } from '@/common/lists';
import { ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { CODE_SYSTEMS, getInternationalizedTitleByType } from '@/graphql/coding';
import { CatalogueRow } from '../sections/CatalogueRow';
import { PillarSection } from '../sections/PillarSection';
import { SelectablePill } from '../sections/SelectablePill';
import { SelectedOntologyHeader } from '../sections/SelectedOntologyHeader';
import { type SearchCodingNode, type SearchCodingsTree, selectedLevels } from './searchCodingsTree';

type Props = {
  tree: SearchCodingsTree;
  /** The food with which the entry is listed. */
  original: { code: string; displayName: string };
  onSelect: (node: SearchCodingNode) => void;
};

const titleOf = (food: SearchCodingNode | undefined) => food?.node.display ?? '';

/** The kinds of the entry's category as pills, and the foods of the selected kind as a list. */
export function FoodChoice({ tree, original, onSelect }: Props) {
  // A generic entry is listed with the code of the food code system itself instead of that of a
  // particular food. It has no category to narrow the choice, so the kinds of all categories are
  // offered.
  const isGeneric = original.code === CODE_SYSTEMS.food.code;
  const [category, kind, food] = selectedLevels(tree.selectedNode);
  const kinds = isGeneric || !category ? tree.secondLevelNodes : category.children;
  // The function stays the same between renders. Otherwise the memoized rows would all render
  // again whenever the parent passes a new onSelect.
  const select = useStableCallback(onSelect);

  // The result can be an array that belongs to the tree, such as a kind's children. Sorting works
  // in place, so the list below copies the array first to leave the tree's order alone.
  function foods() {
    // With nothing selected at the second level, a generic entry offers the foods of every kind.
    if (isGeneric && !tree.selectedNodePath[1]) return tree.thirdLevelNodes;
    if (kind) return kind.children;
    // A category without a selected kind shows all the foods two levels below it. Categories are
    // compared by identity, so the nodes must come from the same tree. Without a category the list
    // is empty.
    return category ? tree.thirdLevelNodes.filter(({ parent }) => parent?.parent === category) : [];
  }

  // A generic entry keeps its own name in the heading even after a kind is chosen. Other entries
  // show the title of the selected category.
  const title = getInternationalizedTitleByType(isGeneric ? original.displayName : titleOf(category));
  // Without a choice, the entry keeps its food. That may no longer be in the catalogue.
  const selected = (!(isGeneric && !kind) && titleOf(tree.selectedNode)) || original.displayName;
  return (
    <>
      <PillarSection subtitle={t('Select {{title}}', { title })} showDivider={false}>
        <HorizontalScroller testID="search-results-list" style={styles.row} contentContainerStyle={styles.pills}>
          {kinds.map((node) => {
            // Without a selected kind the right side is undefined, so no pill is marked.
            const isSelected = node.node.code === kind?.node.code;
            return (
              <SelectablePill
                key={node.node.code}
                title={titleOf(node)}
                isSelected={isSelected}
                accessibilityLabel={`${titleOf(node)} ${isSelected ? t('selected') : t('unselected')}`}
                testID={`ZQPill_${titleOf(node)}`}
                onPress={() => select(node)}
              />
            );
          })}
        </HorizontalScroller>
      </PillarSection>
      <SelectedOntologyHeader selectedValue={getInternationalizedTitleByType(selected)} />
      <DividedList>
        {[...foods()]
          .sort((a, b) => titleOf(a).localeCompare(titleOf(b)))
          .map((node, index) => (
            <FoodRow
              key={node.node.code}
              food={node}
              isSelected={node.node.code === food?.node.code}
              onSelect={select}
              testID={`tableCell${index}`}
            />
          ))}
      </DividedList>
    </>
  );
}

type RowProps = {
  food: SearchCodingNode;
  isSelected: boolean;
  onSelect: (food: SearchCodingNode) => void;
  testID: string;
};

/**
 * The row receives the shared onSelect and its own food, and binds the two inside. A closure made
 * in the list would be new on each render and defeat memo. When the selection moves, only the rows
 * whose isSelected changes need to render.
 */
const FoodRow = memo(function FoodRow({ food, onSelect, ...row }: RowProps) {
  const { educationContent } = food.node;
  return (
    <CatalogueRow
      {...row}
      display={titleOf(food)}
      educationContent={educationContent}
      onSelect={() => onSelect(food)}
    />
  );
});

const styles = StyleSheet.create({
  // The pills scroll from edge to edge of the screen.
  row: { marginHorizontal: -ZQSpacing.l },
  pills: { gap: ZQSpacing.s, paddingVertical: ZQSpacing.xxs, paddingHorizontal: ZQSpacing.l },
});
