/*
 * Checks that readTracker accepts a tracker with absent or unknown fields, but throws for one with
 * missing required fields or wrong types, naming those fields.
 */
import { trackerOf } from '../testing/trackers';
import { readTracker } from './readTracker';

const water = trackerOf({ unit: 'glasses', target: 8, order: 0, description: 'A glass is about 250 ml.' });
const [glasses] = water.units;

// Each change is laid over the valid tracker. Null reads as absent, and toEqual treats an
// undefined field like a missing one.
test.each([
  ['all fields', {}, {}],
  [
    'null in place of what it lacks',
    { metricId: null, unit: null, icon: null },
    { metricId: undefined, unit: undefined },
  ],
  ['a field that the app does not know', { season: 5 }, {}],
  ['no colour', { color: undefined }, { color: expect.stringMatching(/^#/) }],
])('a tracker with %s is read', (_, change, expected) => {
  expect(readTracker({ ...water, ...change })).toEqual({ ...water, ...expected });
});

// The first three have no usable field, so all four required ones are named. One bad unit, even
// with just a wrong optional field, condemns the whole list.
test.each([
  ['id, name, resourceType, units', null],
  ['id, name, resourceType, units', 'water'],
  ['id, name, resourceType, units', {}],
  ['name', { ...water, name: { en: 'Water' } }],
  ['resourceType', { ...water, resourceType: 'Patient' }],
  ['units', { ...water, units: null }],
  ['units', { ...water, units: [] }],
  ['units', { ...water, units: [glasses, null] }],
  ['units', { ...water, units: [{ ...glasses, display: null }] }],
  ['units', { ...water, units: [{ ...glasses, default: 'yes' }] }],
  ['target', { ...water, target: '8 glasses' }],
])('the error of a damaged tracker names only the fields: %s of %j', (fields, damaged) => {
  expect(() => readTracker(damaged)).toThrow(new Error(`The catalogue has a damaged tracker: ${fields}`));
});
