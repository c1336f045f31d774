/*
 * Adds and removes weights in a real Apollo cache and checks which values end up in which bucket.
 * `start` must run first in a test that uses the cache, because it replaces the shared `cache`
 * that `add`, `remove` and `valuesBy` work on. The last test needs no cache and checks only the
 * text of the bucket starts.
 */
import { createCache } from '@/graphql/cache';
import { CalendarInterval } from '@/graphql/schemaTypes.generated';
import {
  addObservationToDateHistogram,
  dateHistogram,
  formatObsDateAsAggDateString,
  type MeasuredObservation,
  removeObservationsDateHistogram,
} from './dateHistogramCache';

const weight = (time: string, value: number): MeasuredObservation => ({
  code: { coding: [{ code: 'weight' }] },
  effectiveDateTime: `2026-03-${time}`,
  valueQuantity: { value, unit: 'kg' },
});

let cache: ReturnType<typeof createCache>;
/**
 * Writes an empty histogram for each listed interval. An interval left out stays uncached, so
 * `add` and `remove` skip it.
 */
const start = (...intervals: CalendarInterval[]) => {
  cache = createCache();
  for (const interval of intervals)
    cache.writeQuery({
      ...dateHistogram.optionsFor({ coding: 'weight', interval }),
      data: { observationDateHistogram: { __typename: 'ObservationDateHistogram', aggregations: [] } },
    });
};
const add = (time: string, value: number) =>
  addObservationToDateHistogram(cache, { createObservation: weight(time, value) });
const remove = (time: string, value: number) => removeObservationsDateHistogram(cache, weight(time, value));
const valuesBy = (interval: CalendarInterval) =>
  dateHistogram
    .read(cache, { coding: 'weight', interval })
    ?.observationDateHistogram?.aggregations.map(({ values }) => values.map(({ value }) => value));

test('values of the same minute or day share a bucket, and buckets are sorted by date', () => {
  start('minute', 'day');
  add('05T09:30:10', 80);
  add('07T09:30:00', 82);
  add('05T09:30:50', 80);
  add('05T07:00:00', 81);
  expect([valuesBy('minute'), valuesBy('day')]).toEqual([
    [[81], [80, 80], [82]],
    [[80, 80, 81], [82]],
  ]);

  // Only one of the two equal values goes, so the day keeps 80 and 81. The 99 matches nothing, and
  // removing 82 empties its bucket, which then disappears.
  remove('05T09:30:10', 80);
  remove('07T09:30:00', 99);
  remove('07T09:30:00', 82);
  expect([valuesBy('minute'), valuesBy('day')]).toEqual([[[81], [80]], [[80, 81]]]);
});

test('a histogram by day is updated even if none by minute is cached', () => {
  start('day');
  add('05T09:30:10', 80);
  expect(valuesBy('day')).toEqual([[80]]);
});

test('a bucket starts with the local minute or day', () => {
  const time = '2026-03-05T23:59:30';
  // Times without an offset are read as local, here and in the expected texts, so the result fits
  // the time zone of any machine.
  const starts = [CalendarInterval.minute, CalendarInterval.day].map((one) => formatObsDateAsAggDateString(time, one));
  expect(starts).toEqual([new Date('2026-03-05T23:59:00').toISOString(), new Date('2026-03-05T00:00').toISOString()]);
  expect(() => formatObsDateAsAggDateString(time, 'week')).toThrow('order to use this interval: week');
});
