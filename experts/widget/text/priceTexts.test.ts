/*
 * Checks the widget's price and date texts, as whole strings, for several languages and regions.
 * The texts and formatters come from `widgetTextsIn`, and some cases set the locale of the device
 * first, because the region can change the result.
 */
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { widgetTextsIn } from '@/testing/widgetTexts';
import type { Expert } from '../state';
import { getBlockSizeCostString, metadataToCostString } from './priceTexts';

// First, because the formatters of a language stay as they are from their first use.
test('a price has the decimal sign of the region of the device', async () => {
  setDeviceLocale({ tags: ['es-MX'] });
  expect((await widgetTextsIn('es')).formatPrice(123_456)).toBe('$1,234.56 USD');
});

// Prices are cents per minute: 150 in blocks of 30 makes 4500 cents, hence $45.00. A block of 1,
// 0, null or undefined minutes falls back to the rate per minute, and a null price gives an empty
// text even with a block.
test.each([
  ['en-US', 150, undefined, '$1.50 per minute'],
  ['en-GB', 150, undefined, '$1.50 USD per minute'],
  ['en-US', 150, 30, 'A 30 minute session for $45.00'],
  ['en-US', 0, 30, 'A 30 minute session for FREE!'],
  ['en-US', 0, 1, 'FREE!'],
  ['en-US', 5, 0, '$0.05 per minute'],
  ['en-US', null, 30, ''],
  ['en-US', 5, null, '$0.05 per minute'],
  ['de', 123_456, 1, '$1.234,56 USD per minute'],
  ['es-ES', 1999, 1, '$19,99 USD por minuto'],
])('in %s, %i cents and blocks of %s cost "%s"', async (tag, costPerMinute, blockSize, text) => {
  const expertiseSource: Pick<Expert, 'pricing'> = { pricing: { costPerMinute } };
  const { t, formatPrice } = await widgetTextsIn(tag);
  expect(metadataToCostString({ expertiseSource, blockSize, t, formatPrice })).toBe(text);
});

// The cost is 0, so `formatPrice` isn't called and the digits of the 30 come from `t` alone.
test('an English text has English numbers, also in an Arabic app', async () => {
  const { t, formatPrice } = await widgetTextsIn('ar');
  expect(getBlockSizeCostString({ blockSize: 30, blockCost: 0, t, formatPrice })).toBe('A 30 minute session for FREE!');
});

test.each<[tag: string, text: string]>([
  ['en-US', '05/04/2026, 12:00 PM'],
  ['en-GB', 'May 4, 2026, 12:00 PM'],
  ...['ar', 'de', 'fr', 'pt', 'tr'].map((tag): [string, string] => [tag, 'May 4, 2026, 12:00 PM']),
  ['es-MX', '04/05/2026, 12:00'],
])('a date for a user of %s reads "%s"', async (tag, text) => {
  setDeviceLocale({ tags: [tag] });
  // Only the language is passed on, so the region can reach the text only through the device's
  // locale.
  const { formatDate } = await widgetTextsIn(tag.slice(0, 2));
  // Months count from 0, so this is 4 May, at noon local time. Its ISO string names the same
  // instant, so both forms must read alike.
  const date = new Date(2026, 4, 4, 12);
  expect([formatDate(date, 'Pp'), formatDate(date.toISOString(), 'Pp')]).toEqual([text, text]);
});
