/*
 * Checks the helpers that other code imports through the index, plus the route to a profile. Most
 * cases pin down edge input: text that isn't a number, doubled spaces, an empty or unknown code, a
 * missing duration. The helpers are called directly, without rendering a component, and the
 * country test awaits its list before it compares the order.
 */
import { profileRoute } from '@/common/navigation';
import {
  countryComparer,
  durationFormatters,
  getCountriesWithCodes,
  getCountryFlag,
  getCountryNameLocale,
  getInitials,
  StyleSheet,
  toDecimal,
} from '.';

// `7.25` has an exact binary form, so `toFixed(1)` rounds the tie up to 7.3. `7.04` becomes "7.0"
// and then loses its zero.
test.each([
  [7.25, 1, '7.3'],
  [7.04, 1, '7'],
  [12, 1, '12'],
  ['3.10 kg', 2, '3.1'],
  ['none', 1, '0'],
])('toDecimal of %s with %s digits', (value, digits, text) => expect(toDecimal(value, digits)).toBe(text));

// With a count of 2, "maya  lind" splits into "maya" and "", so "lind" is never reached. The emoji
// stays whole because destructuring a string takes a code point, not half a surrogate pair.
test.each([
  ['maya lind berg', 'ML'],
  ['maya  lind', 'M'],
  ['😀smile lind', '😀L'],
  [null, ''],
])('initials of %s', (name, initials) => expect(getInitials(name)).toBe(initials));

test('five priority countries come first, then the rest by code unit order of their names', async () => {
  const countries = await getCountriesWithCodes();
  expect(countries.slice(0, 6).map(({ alpha3Code }) => alpha3Code)).toEqual(['USA', 'GBR', 'CAN', 'AUS', 'MEX', 'AFG']);
  expect(countries).toHaveLength(250);
  // The flags have their own table, so that they are available without loading the countries.
  expect(countries.filter(({ alpha3Code }) => !getCountryFlag(alpha3Code))).toEqual([]);
  const named = (name: string) => ({ name, alpha2Code: '', alpha3Code: '' });
  // "Ä" is U+00C4 and "Z" is U+005A, so Ägypten sorts after Zypern here, unlike in a German
  // dictionary.
  expect(countryComparer(named('Ägypten'), named('Zypern'))).toBeGreaterThan(0);
  expect(getCountryNameLocale('de', { deu: 'Deutschland' }, 'Germany')).toBe('Deutschland');
  expect(getCountryNameLocale('ar', { deu: 'Deutschland' }, 'Germany')).toBe('Germany');
});

test('country codes become flag emoji', () => {
  expect(['DEU', 'DE', 'de', '', 'XYZ'].map(getCountryFlag)).toEqual(['🇩🇪', '🇩🇪', '', '', '']);
});

test('durations are formatted as timers and as text', () => {
  // The 5999 milliseconds show as 05, because the timer cuts off part of a second instead of
  // rounding it.
  const video = { hours: 1, minutes: 2, milliseconds: 5999 };
  expect(durationFormatters.hoursMinutesSecondsTimer(video)).toBe('01:02:05');
  expect(durationFormatters.minutesSecondsTimer({ milliseconds: 65_000 })).toBe('01:05');
  expect(durationFormatters.hoursMinutesShort(video)).toBe('1 hr 2 min');
  expect(durationFormatters.daysHoursMinutesLong({ hours: 48 })).toBe('2 days');
  expect(durationFormatters.hoursMinutesLong({})).toBe('0 minutes');
});

test('compact styles apply on narrow screens', () => {
  const { width, height } = window.document.documentElement.getBoundingClientRect();
  expect([width, height]).toEqual([0, 0]);
  const styles = StyleSheet.create({ box: { flex: 1, compact: { margin: 1 }, regular: { margin: 2, padding: 3 } } });
  expect(StyleSheet.flatten(styles.box)).toEqual({ flex: 1, margin: 1 });
});

test("other users' profiles are read-only, unless the caller overrides that", () => {
  expect(profileRoute({ profileUserId: 'jonas' })).toEqual([
    'user/profile',
    { profileUserId: 'jonas', readOnly: true },
  ]);
  // An empty id counts as the user's own profile, so it stays editable.
  expect(profileRoute({ profileUserId: '' })[1].readOnly).toBe(false);
  expect(profileRoute({ profileUserId: 'jonas', readOnly: false })[1].readOnly).toBe(false);
});
