/*
 * Converts between selected skills and the filter expression that the expert search sends. The
 * central form is a map from category id to tags: selections become such a map, and the map
 * becomes an expression in which tags of one category are alternatives and the categories must all
 * match. Toggling takes the opposite way first, from expression to map, changes one category and
 * builds the expression anew. Null stands for no restriction throughout, and an empty group never
 * gets into a filter that is built here.
 */
import { Operator, Predicate } from '../../expertSchemaTypes.generated';
import type { Skill, SkillCategory } from '../state';

/** Which skills an expert must have. */
export type TagFilterExpression =
  | { clause: { predicate: Predicate; value: string } }
  | { expression: { operator: Operator; conditions: TagFilterExpression[] } };

type Filter = TagFilterExpression | null;
type Categories = (Omit<SkillCategory, 'skills'> & { skills: Omit<Skill, 'selected'>[] })[];
/**
 * A Map keeps its insertion order even for ids such as `2` and `1`, which a plain object would
 * sort, and so the conditions keep the order of the categories.
 */
type CategoryMap = Map<string, string[]>;

const hasTag = (value: string): TagFilterExpression => ({ clause: { predicate: Predicate.Equals, value } });

/**
 * Wraps only where there is something to join: no condition gives null, a single one is returned
 * bare, and two or more become an expression.
 */
function join(operator: Operator, conditions: TagFilterExpression[]): Filter {
  const [first, ...others] = conditions;
  if (!first) return null;
  return others.length ? { expression: { operator, conditions } } : first;
}

/** The tags of each category, by its id. */
const convertSkillCategoriesToCategoryMap = (categories: Categories): CategoryMap =>
  new Map(categories.map(({ id, skills }) => [id, skills.map(({ tag }) => tag)]));

/**
 * If two categories have the same tag, the later one wins.
 */
const convertSkillCategoriesToTagMap = (categories: Categories) =>
  new Map(categories.flatMap((category) => category.skills.map(({ tag }) => [tag, category])));

/** An expert needs at least one tag of every category. */
const convertCategoryTagMapToExpression = (categories: CategoryMap): Filter =>
  join(
    Operator.And,
    [...categories.values()].flatMap((tags) => join(Operator.Or, tags.map(hasTag)) ?? []),
  );

const convertSkillCategoriesToStrictExpression = (categories: Categories) =>
  convertCategoryTagMapToExpression(convertSkillCategoriesToCategoryMap(categories));

/**
 * Drops the unselected skills first. A category left with none adds no condition, so it does not
 * exclude anybody.
 */
export const getExpressionFromSelectableCategories = (categories: SkillCategory[]) =>
  convertSkillCategoriesToStrictExpression(
    categories.map((category) => ({ ...category, skills: category.skills.filter(({ selected }) => selected) })),
  );

/**
 * Collects the values from left to right and forgets the operators: "(B or A) and C" gives B, A,
 * C.
 */
function tagsIn(filter: Filter): string[] {
  if (!filter) return [];
  return 'clause' in filter ? [filter.clause.value] : filter.expression.conditions.flatMap(tagsIn);
}

/**
 * The keys are the tags found in the filter. A repeated tag gives one key.
 */
export const getSkillIdsFromExpression = (filter: Filter): Record<string, true> =>
  Object.fromEntries(tagsIn(filter).map((tag) => [tag, true]));

/** Sorts the tags of a filter into `categories`. It skips a tag that no category has. */
function getCategorySkillTagMapFromExpression(
  filter: Filter,
  categoryOfTag: ReturnType<typeof convertSkillCategoriesToTagMap>,
  categories: CategoryMap = new Map(),
) {
  for (const tag of tagsIn(filter)) {
    const category = categoryOfTag.get(tag);
    if (category) categories.set(category.id, [...(categories.get(category.id) ?? []), tag]);
  }
  return categories;
}

export const toggleTagInFilterExpression = (
  setFilter: (update: (previous: Filter) => Filter) => void,
  categories: Categories,
  categoryId: string,
  tag: string,
) =>
  setFilter((previous) => {
    // The old filter is read only for its tags and then rebuilt, so its own nesting and any tag
    // outside `categories` are lost.
    const selected = getCategorySkillTagMapFromExpression(previous, convertSkillCategoriesToTagMap(categories));
    const tags = selected.get(categoryId) ?? [];
    // Taking out the last tag leaves an empty list in the map, which the conversion below skips.
    // With B selected, toggling A gives "B or A", and toggling B then leaves A.
    selected.set(categoryId, tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag]);
    return convertCategoryTagMapToExpression(selected);
  });

/**
 * The directory tag widens the filter: an expert with that tag matches even without the selected
 * skills. With no filter, the tag becomes the only condition.
 */
export const addDirectoryTagFilter = (filter: Filter, directoryTag: string): TagFilterExpression =>
  filter ? { expression: { operator: Operator.Or, conditions: [hasTag(directoryTag), filter] } } : hasTag(directoryTag);

/** `conditions` are positions in the list of nodes. */
type ConditionNode = { __typename: 'ConditionExpression'; operator: Operator; conditions: number[] };
type ClauseNode = { __typename?: string; predicate: Predicate; value: string };
type FilterNode = ConditionNode | ClauseNode;

const isConditionExpression = (node: FilterNode): node is ConditionNode => node.__typename === 'ConditionExpression';

/** Reads a filter that the service stores as a flat list, with the root first. */
export function parseTagsExpression(nodes: FilterNode[] | null | undefined): Filter {
  const filterAt = (position: number): Filter => {
    const node = nodes?.[position];
    if (!node) return null;
    if (!isConditionExpression(node)) return { clause: { predicate: node.predicate, value: node.value } };
    // A position without a node gives null, and `flatMap` with an empty array leaves it out of the
    // conditions.
    const conditions = node.conditions.flatMap((child) => filterAt(child) ?? []);
    // Unlike `join`, this keeps a group as it was stored, even one with a single condition.
    return { expression: { operator: node.operator, conditions } };
  };
  return filterAt(0);
}
