/*
 * Checks that numbers, plurals and lists are still written correctly when Intl lacks several
 * classes and the real polyfills must supply them. One test moves through several device languages
 * in the same module registry, so each step builds on what the earlier ones loaded.
 */
import { setDeviceLocale } from '@/platform/device/locale.fake';

jest.mock('@/platform/device/localeFacilities', () => jest.requireActual('@/platform/device/localeFacilities.ts'));

const plain = (text: string) => text.replace(/\s/g, ' ');

test('with the native Intl polyfills, numbers follow the device language, also after it changes', async () => {
  // Must come before the imports below, because `numberFormatter.ts` loads the polyfills as it is
  // evaluated.
  for (const lacking of ['Locale', 'PluralRules', 'ListFormat', 'RelativeTimeFormat'])
    Reflect.deleteProperty(Intl, lacking);
  setDeviceLocale({ tags: ['de-AT'] });
  const { numberFormatter, numberFormatters, numberFormatUnit } = await import('.');
  const { formattersOf } = await import('../i18n/formattersOf');
  expect(plain(numberFormatters.formatLitersPerMin(1234.5))).toBe('1 234,5 l/min');
  expect(numberFormatUnit('kilograms')).toBe('kg');

  setDeviceLocale({ tags: ['tr-TR'] });
  expect(numberFormatter(['tr-TR']).formatHours(2)).toBe('2 saat');
  expect(new Intl.RelativeTimeFormat('tr').format(-2, 'day')).toBe('2 gün önce');
  // The texts keep the language of the start.
  expect(formattersOf('de').lists().format(['1', '2'])).toBe('1 und 2');

  setDeviceLocale({ tags: ['ar-AE'] });
  for (const tag of ['ar', 'ar-AE']) expect(formattersOf(tag).numbers().format(1.5)).toBe('١٫٥');
  expect(formattersOf('ar').lists().format(['1', '2'])).toBe('1 و2');
  // 1003 leaves 3 when divided by 100, and Arabic uses "few" for remainders from 3 to 10.
  expect(new Intl.PluralRules('ar').select(1003)).toBe('few');

  setDeviceLocale({ tags: ['es-MX'] });
  // Plain "es" takes the device's region, Mexico, where the comma groups digits and the full stop
  // marks decimals.
  expect(formattersOf('es').numbers().format(1234.5)).toBe('1,234.5');
  expect(numberFormatter(['es-MX']).formatKilograms(1234.5)).toBe('1,234.5 kg');
});
