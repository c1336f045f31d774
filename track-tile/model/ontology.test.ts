/*
 * Checks how extractOntology splits a tree of kinds into categories and sub-categories, and which
 * of them it selects for a value's codings. The trees differ in depth, because the last two levels
 * decide the result.
 */
import { trackerOf } from '../testing/trackers';
import { extractOntology, type OntologyCoding } from './ontology';

const kind = (code: string, ...specializedBy: OntologyCoding[]): OntologyCoding => ({
  system: 'activity',
  code,
  display: code,
  specializedBy,
});
/**
 * Neither level is in alphabetical order, so the expected names also prove the sorting.
 */
const exercise = [kind('Strength', kind('Weights'), kind('Bands')), kind('Cardio', kind('Running'), kind('Cycling'))];
const tracker = trackerOf({ name: 'Activity', code: '000' });
const own = { system: tracker.system, code: tracker.metricId, display: 'Activity' };

const names = (codings: { display?: string | null }[]) => codings.map(({ display }) => display).join(' ');

test.each([
  ['its own kind and category', ['Running'], 'Running', 'Cardio'],
  ['only a category', ['Cardio'], undefined, 'Cardio'],
  ['no kind', [], undefined, undefined],
])('a value with %s', (_, codes, subCategory, category) => {
  // The tracker's own coding goes last, where extractOntology finds it even if its code doesn't
  // match. Both categories hang directly below the root, so a selected Cardio still leaves
  // Strength and its kinds on offer.
  const view = extractOntology([...codes.map((code) => kind(code)), own], exercise, tracker);
  expect(view.selectedSubCategory?.display).toBe(subCategory);
  expect(view.selectedCategory?.display).toBe(category);
  expect(view.baseCode.display).toBe('Activity');
  expect(names(view.categories)).toBe('Cardio Strength');
  expect(names(view.subCategories)).toBe('Bands Cycling Running Weights');
});

test("with three levels, the categories are those of the value's own branch", () => {
  const foods = [
    kind('Fruits', kind('Berries', kind('Blueberries'))),
    kind('Vegetables', kind('Greens', kind('Kale'))),
  ];
  // Kale's line runs up through Greens and Vegetables. Berries has the parent Fruits, which isn't
  // on that line, so it drops out and takes Blueberries with it.
  const view = extractOntology([kind('Kale'), own], foods, tracker);
  expect([names(view.categories), names(view.subCategories), view.baseCode.display]).toEqual([
    'Greens',
    'Kale',
    'Vegetables',
  ]);
});

// A single level has none above it, so the category list is empty and no kind is filtered out by
// its parent.
test('kinds without categories are all offered', () => {
  const view = extractOntology([own], [kind('Yoga'), kind('Prayer')], tracker);
  expect([names(view.categories), names(view.subCategories)]).toEqual(['', 'Prayer Yoga']);
});
