/*
 * Formats durations as timers such as "02:05" or as words with units. Each formatter adds up the
 * parts of a duration in milliseconds, splits the sum into its own units, then formats and joins
 * the counts. Timers keep units that are zero, while texts leave them out. The locale's formatters
 * are looked up once, when the module loads.
 */
import { buildNumberFormatter, numberFormatters } from '@/core/format';
import { initialLocaleState } from '@/core/store/initialLocaleState';

/**
 * In milliseconds. Serves both to add up a duration and to split it again.
 */
const lengths = { days: 86_400_000, hours: 3_600_000, minutes: 60_000, seconds: 1000, milliseconds: 1 };

type Field = Exclude<keyof typeof lengths, 'milliseconds'>;
/**
 * Parts may be missing, which counts as zero, and may exceed the next unit: `{ minutes: 90 }` is
 * valid.
 */
type Duration = Partial<Record<keyof typeof lengths, number>>;

const allFields: readonly Field[] = ['days', 'hours', 'minutes', 'seconds'];

const shortDays = buildNumberFormatter({ style: 'unit', unit: 'day', unitDisplay: 'short' })(
  initialLocaleState.preferredLocales,
);
const words = {
  short: {
    days: shortDays.format,
    hours: numberFormatters.formatShortHours,
    minutes: numberFormatters.formatShortMinutes,
    seconds: numberFormatters.formatShortSeconds,
  },
  long: {
    days: numberFormatters.formatDays,
    hours: numberFormatters.formatHours,
    minutes: numberFormatters.formatMinutes,
    seconds: numberFormatters.formatSeconds,
  },
};

/** Splits the duration into whole units, largest first, and drops the remainder. */
function split(duration: Duration, fields: readonly Field[]) {
  // 125 minutes and 5 seconds make 7,505,000. Split into hours and minutes, that gives 2 hours,
  // leaves 305,000, gives 5 minutes and drops the last 5,000.
  let rest = 0;
  for (const [field, length] of Object.entries(lengths)) rest += (duration[field as keyof Duration] ?? 0) * length;
  // Each step lowers `rest` for the next one, so `fields` must run from the largest unit to the
  // smallest. The first field takes whatever larger units would have held: without days, a day and
  // 2 hours become 26 hours.
  return fields.map((field) => {
    const count = Math.floor(rest / lengths[field]);
    rest -= count * lengths[field];
    return [field, count] as const;
  });
}

/** "02:05" */
const timer =
  (...fields: Field[]) =>
  (duration: Duration) =>
    split(duration, fields)
      .map(([, count]) => numberFormatters.formatTimeNumber(count))
      .join(':');

/** "2 hr 5 min". Units that are zero are left out, except the last one if all are zero. */
const text = (style: keyof typeof words, fields: readonly Field[]) => (duration: Duration) =>
  split(duration, fields)
    .filter(([, count], index, all) => count || (index === all.length - 1 && all.every(([, other]) => !other)))
    .map(([field, count]) => words[style][field](count))
    .join(' ');

/**
 * The fields set the precision. 59 seconds are zero minutes in `hoursMinutesShort`, which then
 * shows its last unit, the minutes, with a zero. The full `format` would show the 59 seconds.
 */
export const durationFormatters = {
  format: text('long', allFields),
  hoursMinutesTimer: timer('hours', 'minutes'),
  minutesSecondsTimer: timer('minutes', 'seconds'),
  hoursMinutesSecondsTimer: timer('hours', 'minutes', 'seconds'),
  hoursMinutesShort: text('short', ['hours', 'minutes']),
  hoursMinutesSecondsShort: text('short', ['hours', 'minutes', 'seconds']),
  daysHoursMinutesShort: text('short', ['days', 'hours', 'minutes']),
  hoursMinutesLong: text('long', ['hours', 'minutes']),
  hoursMinutesSecondsLong: text('long', ['hours', 'minutes', 'seconds']),
  daysHoursMinutesLong: text('long', ['days', 'hours', 'minutes']),
};

export const formatter = durationFormatters.format;
