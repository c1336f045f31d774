/*
 * Builds the app's date formatters from one table of named field sets. `dateFormatter` makes them
 * for given locales, clock and time zone, while `dateFormatters` is a ready set for the locales
 * and clock known at the start. Both go through `buildDateFormatter`, so a new entry in the table
 * becomes available in both.
 */
import { inPresentTimeZone } from '@/core/i18n/inPresentTimeZone';
import { remember } from '@/core/remember';
import { initialLocaleState } from '@/core/store/initialLocaleState';
import { onFirstUse } from './onFirstUse';
import { supportedTags } from './supportedTags';

type Fields = Intl.DateTimeFormatOptions;

/**
 * `as const` keeps literal types such as 'numeric'. Widened to string, they wouldn't fit the
 * options of Intl.
 */
const shortTime = { hour: 'numeric', minute: '2-digit' } as const;
const shortMonthDay = { month: 'short', day: 'numeric' } as const;
const mediumDate = { ...shortMonthDay, year: 'numeric' } as const;
const fullDate = { weekday: 'long', month: 'long', day: 'numeric', year: 'numeric' } as const;

/**
 * Intl refuses `dateStyle` together with single fields such as `hour`. Formats that add a time or
 * a weekday to a date must therefore spell out its fields, as `mediumDateShortTime` does, while
 * `mediumDate` can use the style.
 */
const dateFields = {
  numericYear: { year: 'numeric' },
  shortMonth: { month: 'short' },
  shortMonthNumericYear: { month: 'short', year: 'numeric' },
  shortMonthNumericDay: shortMonthDay,
  shortMonthNumericDayShortTime: { ...shortMonthDay, ...shortTime },
  longMonthNumericYear: { month: 'long', year: 'numeric' },
  numericMonthNumericDay: { month: 'numeric', day: 'numeric' },
  shortWeekday: { weekday: 'short' },
  narrowWeekday: { weekday: 'narrow' },
  shortWeekdayShortMonthNumericDay: { weekday: 'short', ...shortMonthDay },
  shortWeekdayShortMonthNumericDayShortTime: { weekday: 'short', ...shortMonthDay, ...shortTime },
  shortWeekdayNumericMonth2DigitDayShortTime: {
    weekday: 'short',
    month: 'numeric',
    day: '2-digit',
    hour: 'numeric',
    minute: 'numeric',
  },
  shortWeekdayShortMonth2DigitDay: { weekday: 'short', month: 'short', day: '2-digit' },
  shortWeekdayMediumDate: { weekday: 'short', ...mediumDate },
  longWeekday: { weekday: 'long' },
  longWeekdayLongMonthNumericDay: { weekday: 'long', month: 'long', day: 'numeric' },
  longWeekdayShortMonthNumericDay: { weekday: 'long', ...shortMonthDay },
  shortDate: { dateStyle: 'short' },
  mediumDate: { dateStyle: 'medium' },
  mediumDateShortTime: { ...mediumDate, ...shortTime },
  shortTime: { hour: 'numeric', minute: 'numeric' },
  shortTime12HoursShortTimeZoneName: { ...shortTime, timeZoneName: 'short' },
  fullDate,
  fullDateShortTime: { ...fullDate, ...shortTime },
} satisfies Record<string, Fields>;

/**
 * The hour cycle has an effect only where the fields include a time: midnight is hour 12 with h12
 * and hour 0 with h23. An undefined `timeZone` means the device's zone.
 */
export const buildDateFormatter =
  (fields: Fields) => (localeTags: readonly string[], timeZone: string | undefined, is12HourClock: boolean) =>
    new Intl.DateTimeFormat(supportedTags(localeTags), {
      ...fields,
      timeZone,
      hourCycle: is12HourClock ? 'h12' : 'h23',
    });

function isTimeZone(name: string) {
  try {
    // The constructor throws for an unknown zone, so building a formatter is the test, and the
    // formatter itself is dropped.
    return name !== '' && Boolean(new Intl.DateTimeFormat('en', { timeZone: name }));
  } catch {
    return false;
  }
}

export function dateFormatter(localeTags: readonly string[], is12HourClock: boolean, timeZone: string) {
  // Intl throws for a time zone that it doesn't know, so fall back to the device's zone.
  const knownZone = remember((zone: string) => (isTimeZone(zone) ? zone : undefined));
  // The format that shows a time zone name uses 12 hours whatever the setting: with
  // `is12HourClock` false, it still gets h12, and the others get h23.
  return onFirstUse(dateFields, (fields: Fields) =>
    buildDateFormatter(fields)(localeTags, knownZone(timeZone), is12HourClock || 'timeZoneName' in fields),
  );
}

const { preferredLocales, is12HourClock } = initialLocaleState;

/**
 * Uses the present time zone, as `Date` does, but the other device settings of the start. Use `selectDateFormatter` to
 * follow their changes.
 */
export const dateFormatters = onFirstUse(dateFields, (fields: Fields) => {
  const formatter = inPresentTimeZone(() =>
    buildDateFormatter(fields)(preferredLocales, undefined, is12HourClock || 'timeZoneName' in fields),
  );
  // An Intl formatter keeps the zone it was built with, so the current one is asked for on each
  // call and must not be held across calls.
  return { format: (date: Date) => formatter().format(date) };
});
