/*
 * Tests the way from selected skills to a tag filter and back, with one-letter tags in two
 * categories. Short helpers build the expected filters, so that a filter such as "A or B, and C"
 * can be read at a glance. The cases also cover toggling, the flat stored form and the directory
 * tag.
 */
import { Operator, Predicate } from '../../expertSchemaTypes.generated';
import { makeSelectable } from '../state';
import {
  addDirectoryTagFilter,
  getExpressionFromSelectableCategories,
  getSkillIdsFromExpression,
  parseTagsExpression,
  type TagFilterExpression,
  toggleTagInFilterExpression,
} from './skillFilters';

/**
 * Id and tag are equal here, so the expected results can name a skill by one letter.
 */
const skills = (...tags: string[]) => tags.map((tag) => ({ id: tag, tag, label: tag }));
// Numbers as ids: an object would sort them.
const categories = [
  { id: '2', label: '', skills: skills('A', 'B') },
  { id: '1', label: '', skills: skills('C', 'D') },
];

const is = (value: string): TagFilterExpression => ({ clause: { predicate: Predicate.Equals, value } });
const all = (...conditions: TagFilterExpression[]) => ({ expression: { operator: Operator.And, conditions } });
const any = (...conditions: TagFilterExpression[]) => ({ expression: { operator: Operator.Or, conditions } });

test.each([
  ['', null],
  ['A', is('A')],
  ['AB', any(is('A'), is('B'))],
  ['ABC', all(any(is('A'), is('B')), is('C'))],
])('the selection "%s"', (selected, filter) => {
  // The selection is a string of tags: `ABC` selects A and B in the first category and C in the
  // second. The empty string selects nothing, which gives null rather than an empty expression.
  const selectable = makeSelectable(categories, ({ tag }) => selected.includes(tag));
  expect(getExpressionFromSelectableCategories(selectable)).toEqual(filter);
});

test('each toggle adds or removes one skill', () => {
  let filter: TagFilterExpression | null = is('unknown');
  const toggle = (categoryId: string, tag: string) => {
    // Stands in for a React state setter: it applies the update at once and keeps the result for
    // the next toggle.
    toggleTagInFilterExpression((update) => (filter = update(filter)), categories, categoryId, tag);
    return filter;
  };
  // The tag `unknown` belongs to no category, so the first toggle drops it.
  expect(toggle('2', 'B')).toEqual(is('B'));
  expect(toggle('1', 'C')).toEqual(all(is('B'), is('C')));
  // A comes after B because a toggled tag is appended to its category; the order is that of
  // selection, not of the category list.
  expect(toggle('2', 'A')).toEqual(all(any(is('B'), is('A')), is('C')));
  expect(getSkillIdsFromExpression(filter)).toEqual({ A: true, B: true, C: true });
  toggle('2', 'A');
  toggle('2', 'B');
  expect(toggle('1', 'C')).toBeNull();
});

test('a stored filter is read from its flat form', () => {
  const clause = (value: string) => ({ predicate: Predicate.Equals, value });
  const group = (operator: Operator, conditions: number[]) =>
    ({ __typename: 'ConditionExpression', operator, conditions }) as const;
  // The numbers are positions in this list: the root joins node 1 (A or B, from nodes 2 and 3)
  // with node 4 (C).
  const nodes = [group(Operator.And, [1, 4]), group(Operator.Or, [2, 3]), clause('A'), clause('B'), clause('C')];
  expect(parseTagsExpression(nodes)).toEqual(all(any(is('A'), is('B')), is('C')));
  expect(parseTagsExpression([])).toBeNull();
});

test('a directory is another way to match', () => {
  expect(addDirectoryTagFilter(null, 'D')).toEqual(is('D'));
  expect(addDirectoryTagFilter(is('A'), 'D')).toEqual(any(is('D'), is('A')));
});
