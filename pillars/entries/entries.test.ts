/*
 * Checks the rules for counting, editing, stepping and ordering entries, and their conversion into
 * list rows. Most dates are written without an offset and so are read as local time, which keeps
 * the day boundaries the same in any time zone. Expected values are chosen so that a wrong total
 * shows which entry was miscounted.
 */
import { addDays } from 'date-fns/addDays';
import { codingForActivityType, codingForProcedureType, ProcedureType } from '@/graphql/coding';
import { ProcedureResourceType } from '@/graphql/schemaTypes.generated';
import { convertFastToItem, convertProcedureToDisplayItem, itemsOfDay } from './pillarListItems';
import {
  addToNearestInterval,
  allowedToEditDataEntry,
  calculateTodayMinutes,
  calculateTodayServings,
  quickAddOrder,
  StartOrEnd,
} from './pillarRules';

/**
 * The start doubles as the id, so a test can tell entries apart by their start. The coding
 * defaults to an activity, and the sleep case passes its own.
 */
const procedure = (
  start: string,
  end: string,
  coding = codingForActivityType({ code: 'act-1', display: 'Cardio' }),
) => ({
  __typename: 'Procedure' as const,
  id: start,
  resourceType: ProcedureResourceType.Procedure,
  status: null,
  code: {
    __typename: 'CodeableConcept' as const,
    coding: [{ __typename: 'Coding' as const, ...coding, educationContent: null }],
  },
  performedPeriod: { __typename: 'Period' as const, start, end },
});

// The whole hour from 23:30 to 00:30 goes to one day and isn't split into 30 and 30 minutes.
test('an entry over midnight counts for one day, by its start or its end', () => {
  const entries = [procedure('2026-05-11T23:30', '2026-05-12T00:30')];
  const counted = (countedBy: StartOrEnd) =>
    [11, 12].map((day) => calculateTodayMinutes(entries, countedBy, new Date(2026, 4, day)));
  expect(counted(StartOrEnd.Start)).toEqual([60, 0]);
  expect(counted(StartOrEnd.End)).toEqual([0, 60]);
});

test('a serving without a time counts for today, and one whose time is null never', () => {
  // The values are 1, 10 and 100 in this order, so each sum names its servings: today gives 1,
  // yesterday gives 100, and the 10 of the null time is in neither.
  const servings = [{}, { effectiveDateTime: null }, { effectiveDateTime: addDays(new Date(), -1).toISOString() }];
  const observations = servings.map((time, index) => ({
    ...time,
    valueQuantity: { __typename: 'Quantity' as const, value: 10 ** index, unit: null, system: null, code: null },
  }));
  expect([0, -1].map((ago) => calculateTodayServings(observations, addDays(new Date(), ago)))).toEqual([1, 100]);
});

// The limit goes by calendar day, not by 168 hours: at 10:00 on 13 May, midnight at the start of 6
// May is still accepted, and one minute earlier isn't.
test.each([
  ['today, a week ago, at an earlier time of day', '2026-05-06T00:00', true],
  ['the day before', '2026-05-05T23:59', false],
  ['tomorrow', '2026-05-14T08:00', true],
])('entries can be changed for seven days: %s', (_, date, expected) => {
  jest.useFakeTimers({ now: new Date('2026-05-13T10:00') });
  expect(allowedToEditDataEntry(new Date(date))).toBe(expected);
  jest.useRealTimers();
});

// The result lands on a multiple of the step without going past the full step: 2220 + 300 = 2520
// comes back to 2400, and 2220 - 300 = 1920 comes back to 2100. Results may be negative, as with 0
// and -300, and a step of 0 changes nothing.
test.each([
  [2220, 300, 2400],
  [2220, -300, 2100],
  [2100, 300, 2400],
  [2100, -300, 1800],
  [3000, -3600, 0],
  [0, -300, -300],
  [420, 0, 420],
])('%s seconds and a step of %s give %s', (seconds, step, expected) =>
  expect(addToNearestInterval(seconds, step)).toBe(expected),
);

// Beans and Starchy have no position and follow in their original order. Missing has a position
// but no item, and adds nothing.
test('quick adds with a position come first, and none is lost', () => {
  const titles = ['Beans', 'Fruits', 'Nuts/Seeds/Oils', 'Starchy', 'Vegetables'];
  const positions = { Fruits: 0, Vegetables: 1, 'Nuts/Seeds/Oils': 2, Missing: 3 };
  const ordered = quickAddOrder(
    titles.map((title) => ({ title })),
    positions,
  );
  expect(ordered.map(({ title }) => title)).toEqual(['Fruits', 'Vegetables', 'Nuts/Seeds/Oils', 'Beans', 'Starchy']);
});

// 13:30+02:00 is 11:30 UTC and so earlier than 11:45Z, although it would sort as later by its
// text. The third entry starts on the day before.
test('a day lists the entries that start on it, the latest first, whatever the offsets of their dates', () => {
  const starts = ['2026-05-11T13:30:00+02:00', '2026-05-11T11:45:00Z', '2026-05-10T23:30'];
  const listed = itemsOfDay(
    starts.map((start) => procedure(start, '2026-05-12T00:30')),
    new Date('2026-05-11T11:40:00Z'),
    convertProcedureToDisplayItem,
  );
  expect(listed.map(({ object }) => object.id)).toEqual([starts[1], starts[0]]);
});

// 5 minutes 31 seconds are 5.5167 minutes, rounded to 5.52. Sleep from 23:00 to 06:30 is 450
// minutes, shown as 7.5 hours.
test.each([
  ['a minute', procedure('2026-05-11T08:00', '2026-05-11T08:01'), { quantity: 1, unit: 'Minute' }],
  ['a meditation', procedure('2026-05-11T08:00', '2026-05-11T08:05:31'), { quantity: 5.52, unit: 'Minutes' }],
  [
    'sleep',
    procedure('2026-05-11T23:00', '2026-05-12T06:30', codingForProcedureType(ProcedureType.Sleep)),
    { quantity: 7.5, unit: 'Hours' },
  ],
])('%s is listed in its own unit', (_, entry, expected) =>
  expect(convertProcedureToDisplayItem(entry)).toMatchObject(expected),
);

test('a fast earns 100 points an hour', () => {
  const fast = { id: 'fast', start: '2026-05-11T20:00:00Z', end: '2026-05-12T12:15:00Z' };
  expect(convertFastToItem(fast)).toMatchObject({ points: 1625, quantity: 16.25, unit: 'Hours' });
});
