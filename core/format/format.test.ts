/*
 * Checks how numbers are parsed, abbreviated and written, and how dates follow the device's
 * languages, clock and time zone. Functions that read the language at start-up go through
 * `numberTextIn`, which loads them afresh for each language, while `numberFormatter` and
 * `dateFormatter` take their tags as arguments and are called directly. The last test counts the
 * formatters created by the shared `dateFormatters`, so no earlier test may call its `shortMonth`.
 */
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { dateFormatter, dateFormatters, numberFormatter } from '.';

/** Loads the number functions as on a device with this language. */
function numberTextIn(languageTag: string) {
  let numberText: typeof import('.') | undefined;
  jest.isolateModules(() => {
    // The isolated registry has its own copy of the fake, so setting the language on the copy
    // imported above would not reach the modules loaded here. It must be set before
    // `require('.')`, because the language is chosen as they load.
    const locale: typeof import('@/platform/device/locale.fake') = require('@/platform/device/locale.fake');
    locale.setDeviceLocale({ tags: [languageTag] });
    numberText = require('.');
  });
  if (!numberText) throw new Error('not loaded');
  return numberText;
}

/**
 * Intl may put no-break spaces before a unit or "PM". `\s` matches those too, so the expected
 * texts can have ordinary spaces.
 */
const plain = (text: string) => text.replace(/\s/g, ' ');
const afternoon = new Date('2026-03-05T13:05:00Z');

// Repeated commas all become full stops, so "1,000,000" turns into "1.000.000", which is not a
// number. Arabic-Indic digits are converted only when the language is Arabic, and the Arabic group
// separator is not removed even then.
test.each([
  ['en', '1,5', 1.5],
  ['en', '1,000.5', 1000.5],
  ['en', '1.000,5', 1000.5],
  ['en', '', 0],
  ['en', '1,000,000', Number.NaN],
  ['en', '٣٫٥', Number.NaN],
  ['ar', '٣٫٥', 3.5],
  ['ar', '١٬٠٠٠', Number.NaN],
])('in %s, %j reads as %d', (language, text, expected) => {
  expect(numberTextIn(language).parseNumber(text)).toBe(expected);
});

test('large numbers are abbreviated', () => {
  const { shortenNumber } = numberTextIn('en-US');
  expect([shortenNumber(1500, 1), shortenNumber(999), shortenNumber(1e6, 2), shortenNumber(-1500)]).toEqual([
    '1.5k',
    '999',
    '1M',
    '-1,500',
  ]);
  // The suffix is chosen before rounding: 999999 is below 1e6, so it is divided by 1000, and
  // 999.999 rounds to 1,000.
  expect(shortenNumber(999999, 0)).toBe('1,000k');
  expect(numberTextIn('de-DE').shortenNumber(999999, 0)).toBe('1.000k');
});

test('a typed number is rounded for display, and other text is left as it is', () => {
  const { toLocaleNumberFixed } = numberTextIn('en-US');
  expect([toLocaleNumberFixed('2,25'), toLocaleNumberFixed(1234.56, 0), toLocaleNumberFixed('a lot')]).toEqual([
    '2.3',
    '1,235',
    'a lot',
  ]);
});

test('numbers and their units follow the language', () => {
  const english = numberFormatter(['en-US']);
  expect([english.formatTimeNumber(5), english.formatFeet(5.6), english.formatPercent(25.55)]).toEqual([
    '05',
    '6 ft',
    '25.55%',
  ]);
  expect(english.formatHours(2)).toBe('2 hours');
  expect(plain(numberFormatter(['de-CH']).formatLitersPerMin(1.25))).toBe('1.3 l/min');
});

// Arabic gets Arabic-Indic digits unless the tag already names a numbering system. Another
// extension, such as `fw-sun`, doesn't count as such a choice.
test.each([
  ['ar-AE', '١٢', '٢٠٢٦'],
  ['ar-EG-u-nu-latn', '12', '2026'],
  ['ar-AE-u-fw-sun', '١٢', '٢٠٢٦'],
])('on a device set to %s, numbers read %s and years %s', (tag, number, year) => {
  expect(numberFormatter([tag]).format(12)).toBe(number);
  expect(dateFormatter([tag], false, 'UTC').numericYear(afternoon)).toBe(year);
});

test("times follow the device's 12/24-hour setting and time zone", () => {
  const formats = (is12HourClock: boolean, zone: string) => dateFormatter(['en-US'], is12HourClock, zone);
  expect(plain(formats(true, 'UTC').shortTime(afternoon))).toBe('1:05 PM');
  // Berlin is one hour ahead of UTC in early March, so 13:05 becomes 14:05.
  expect(formats(false, 'Europe/Berlin').shortTime(afternoon)).toBe('14:05');
  expect(plain(formats(false, 'UTC').shortTime12HoursShortTimeZoneName(afternoon))).toBe('1:05 PM UTC');
  // Intl throws a RangeError for an unknown time zone, so this passes only if the zone is checked
  // or replaced first.
  expect(formats(false, 'Nowhere/Else').numericYear(afternoon)).toBe('2026');
});

test('dates use the first device language that the app supports', () => {
  expect(dateFormatter(['ja', 'de-CH'], false, 'UTC').longWeekday(afternoon)).toBe('Donnerstag');
  expect(dateFormatter(['ja'], false, 'UTC').longWeekday(afternoon)).toBe('Thursday');
});

test('a formatter is created on first use, and again after a change of the time zone', () => {
  // The spy still calls the real constructor, so it counts the formatters without changing the
  // output.
  const make = jest.spyOn(Intl, 'DateTimeFormat');
  const { shortMonth } = dateFormatters;
  expect(make).not.toHaveBeenCalled();
  shortMonth(afternoon);
  shortMonth(afternoon);
  expect(make).toHaveBeenCalledTimes(1);
  setDeviceLocale();
  shortMonth(afternoon);
  expect(make).toHaveBeenCalledTimes(2);
});
