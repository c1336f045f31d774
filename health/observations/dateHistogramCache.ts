/*
 * Keeps the cached histograms by minute and by day in step with observations that are created or
 * deleted. Both directions take the observation's first code, work out the date of its bucket and
 * hand a function on the list of buckets to `changeBuckets`, which applies it to the one cached
 * histogram with that code and interval. Adding and removing must compute the bucket date in the
 * same way, because buckets are found by comparing that text.
 */
import type { ApolloCache } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMinute } from 'date-fns/startOfMinute';
import { getTimeZone } from '@/core/units';
import { CalendarInterval } from '@/graphql/schemaTypes.generated';
import { cachedQuery, safeCacheUpdate } from '@/graphql/writes';
import {
  ObservationDateHistogramQueryDocument,
  type ObservationDateHistogramQueryQuery,
} from './dateHistogram.generated';

export type Histogram = NonNullable<ObservationDateHistogramQueryQuery['observationDateHistogram']>;
type Bucket = Histogram['aggregations'][number];

export type MeasuredObservation = {
  readonly code: { readonly coding: readonly { readonly code: string | null }[] | null } | null;
  readonly effectiveDateTime: string | null;
  readonly valueQuantity?: { readonly value: number | null; readonly unit: string | null } | null;
};

/** A measurement's values, given by its code, in buckets of a minute or a day. */
export const dateHistogram = cachedQuery(
  ObservationDateHistogramQueryDocument,
  ({ coding, interval }: { coding: string; interval: CalendarInterval }) => ({
    coding,
    timeZone: getTimeZone(),
    interval,
  }),
);

/**
 * An interval missing here makes `formatObsDateAsAggDateString` throw, so a histogram by another
 * interval needs its own entry first.
 */
const starts: Partial<Record<CalendarInterval, (date: Date) => Date>> = {
  [CalendarInterval.day]: startOfDay,
  [CalendarInterval.minute]: startOfMinute,
};

/** The start of the bucket that holds `date`, exactly as the server writes it. */
export function formatObsDateAsAggDateString(date: string, interval: CalendarInterval) {
  const startOf = starts[interval];
  if (!startOf) throw new Error(`This logic needs to be updated in order to use this interval: ${interval}`);
  // The start is taken in local time and then written in UTC. At two hours ahead of UTC, 23:59:30
  // on 5 March gives the day bucket 2026-03-04T22:00:00.000Z. A text that is no date throws a
  // RangeError here.
  return startOf(new Date(date)).toISOString();
}

const bucketOf = ({ effectiveDateTime }: MeasuredObservation, interval: CalendarInterval) =>
  formatObsDateAsAggDateString(effectiveDateTime ?? new Date().toISOString(), interval);

/** Inserts the bucket in date order, or joins its values to the bucket that has its date. */
function withBucket(buckets: Bucket[], added: Bucket): Bucket[] {
  // Every date has the same format, so their texts sort by time.
  const next = buckets.findIndex(({ aggregationDate }) => aggregationDate >= added.aggregationDate);
  // No bucket at or after the new date means that it goes to the end. With buckets for the 5th and
  // 7th, the 6th gets index 1 and is inserted there, while another value for the 7th also gets
  // index 1 but joins the bucket found.
  const index = next < 0 ? buckets.length : next;
  const found = buckets[index];
  return found?.aggregationDate === added.aggregationDate
    ? buckets.toSpliced(index, 1, { ...found, values: [...found.values, ...added.values] })
    : buckets.toSpliced(index, 0, added);
}

/**
 * Changes the histogram in place, if it is cached: `dateHistogram.update` would write every bucket again, and after a
 * year of daily values that freezes a phone.
 */
function changeBuckets(
  cache: ApolloCache,
  coding: string,
  interval: CalendarInterval,
  change: (buckets: Bucket[]) => Bucket[],
) {
  // Apollo puts a field's arguments into its store name as JSON with sorted keys. Writing the
  // variables in the same way lets the name be searched for them, as long as the arguments have
  // the names and values of the variables.
  const key = canonicalStringify(dateHistogram.optionsFor({ coding, interval }).variables);
  const isChanged = cache.modify<Pick<ObservationDateHistogramQueryQuery, 'observationDateHistogram'>>({
    fields: {
      // Apollo calls this for every cached set of arguments of the field, so the name must be
      // checked to leave other codes and intervals alone. Returning the same object tells Apollo
      // that nothing changed.
      observationDateHistogram: (histogram, { storeFieldName }) =>
        histogram && 'aggregations' in histogram && storeFieldName.includes(key)
          ? { ...histogram, aggregations: change(histogram.aggregations) }
          : histogram,
    },
  });
  if (__DEV__ && !isChanged) console.debug('The cache has not been initialized yet for observation date histogram');
}

/**
 * Nothing here recognises an observation that was added before, so a second call with it adds its
 * value again. Call it once for each creation.
 */
export function addObservationToDateHistogramByInterval(
  observation: MeasuredObservation,
  cache: ApolloCache,
  code: string,
  interval: CalendarInterval,
) {
  const { value = null, unit = null } = observation.valueQuantity ?? {};
  const added: Bucket = {
    __typename: 'DateGraphData',
    aggregationDate: bucketOf(observation, interval),
    values: [{ __typename: 'MeasurementData', value, unit }],
  };
  changeBuckets(cache, code, interval, (buckets) => withBucket(buckets, added));
}

const codeOf = ({ code }: MeasuredObservation) => code?.coding?.[0]?.code;

export const addObservationToDateHistogram = safeCacheUpdate(
  (cache: ApolloCache, { createObservation }: { createObservation?: MeasuredObservation | null }) => {
    // Without a code there is no histogram to look for. The two intervals are updated
    // independently, so either may be uncached.
    const code = createObservation && codeOf(createObservation);
    if (!code) return;
    addObservationToDateHistogramByInterval(createObservation, cache, code, CalendarInterval.minute);
    addObservationToDateHistogramByInterval(createObservation, cache, code, CalendarInterval.day);
  },
);

export function removeObservationsDateHistogramByInterval(
  cache: ApolloCache,
  code: string,
  interval: CalendarInterval,
  observation: MeasuredObservation,
) {
  const date = bucketOf(observation, interval);
  // It is enough to compare the numbers, because all values of a code are stored in the same unit.
  const isRemoved = ({ value }: Bucket['values'][number]) => value === observation.valueQuantity?.value;
  changeBuckets(cache, code, interval, (buckets) => {
    // The index is -1 if the bucket or the value is missing. `buckets[-1]` is then undefined, and
    // the list is returned as it was.
    const index = buckets.findIndex((bucket) => bucket.aggregationDate === date && bucket.values.some(isRemoved));
    const bucket = buckets[index];
    if (!bucket) return buckets;
    // Takes out the first equal value only, since other observations may have the same number:
    // removing 80 from 80, 80, 81 leaves 80, 81.
    const values = bucket.values.toSpliced(bucket.values.findIndex(isRemoved), 1);
    // A bucket without values is dropped, so the list holds no empty bucket after a removal.
    return buckets.toSpliced(index, 1, ...(values.length ? [{ ...bucket, values }] : []));
  });
}

export const removeObservationsDateHistogram = safeCacheUpdate(
  (cache: ApolloCache, observation: MeasuredObservation) => {
    const code = codeOf(observation);
    if (!code) return;
    removeObservationsDateHistogramByInterval(cache, code, CalendarInterval.minute, observation);
    removeObservationsDateHistogramByInterval(cache, code, CalendarInterval.day, observation);
  },
);
