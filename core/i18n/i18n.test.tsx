/*
 * Checks translation, the choice of language, letter case, the track tiles' messages and the
 * start-up order. The first two tests use the instance that the import above configures. The
 * others call `start`, because the language is chosen once while modules load and a different one
 * needs fresh modules.
 */
import { render } from '@testing-library/react';
import { Text } from 'react-native';
import { Trans, t } from '.';

test('English comes from the default value, and interpolated values are not escaped', () => {
  expect(t('Elapsed')).toBe('Elapsed');
  // The formatter goes by the type of the value, not by the name after the comma, so 1234.5 gets
  // its separators.
  expect(t('x', { defaultValue: 'Hi {{ name }}, {{n, number}}', name: '<b>&', n: 1234.5 })).toBe('Hi <b>&, 1,234.5');
  expect(t('z', { defaultValue_one: '{{count}} day', defaultValue_other: '{{count}} days', count: 1000 })).toBe(
    '1,000 days',
  );
  // The key contains a colon, which must not be taken for the end of a namespace.
  expect(t('Reward: {{reward}}', { defaultValue: 'Reward: {{reward}}', reward: 'a cup' })).toBe('Reward: a cup');
});

test('a rich text binds its tags to elements', () => {
  const { container } = render(
    <Text>
      <Trans
        i18nKey="y"
        defaults="Please <here>tap</here> {{what}}"
        components={{ here: <Text testID="here" /> }}
        values={{ what: 'it' }}
      />
    </Text>,
  );
  expect(container.textContent).toBe('Please tap it');
  // The text between the tags becomes the content of the element with the same name in
  // `components`.
  expect(container.querySelector('[data-testid=here]')?.textContent).toBe('tap');
});

/** Simulates an app start on a device with these languages. */
async function start(...tags: string[]) {
  // The reset comes first, so that the fake imported next is the same copy that the app's modules
  // then read.
  jest.resetModules();
  const { setDeviceLocale } = await import('@/platform/device/locale.fake');
  setDeviceLocale({ tags });
  const { whenTextsAreReady } = await import('./whenTextsAreReady');
  // The texts must be ready before the index is imported, because its modules configure i18next as
  // they load.
  await new Promise<void>(whenTextsAreReady);
  return import('.');
}

// Japanese is skipped for the Arabic that follows it. Hebrew isn't supported, so the layout runs
// from left to right with the English texts: the direction belongs to the chosen language, not to
// the device.
test.each([
  [['fr-CA', 'en-US'], 'fr', false],
  [['ja-JP', 'ar-EG'], 'ar', true],
  [['pt-BR'], 'pt', false],
  [['he-IL'], 'en', false],
])('a device set to %j gets %s, from right to left: %s', async (tags, language, isRTL) => {
  const { i18nInstance, isLanguageRightToLeft } = await start(...tags);
  expect([i18nInstance.language, isLanguageRightToLeft()]).toEqual([language, isRTL]);
});

// German keeps the capital of its nouns in lower case. Turkish pairs "İ" with "i" and "I" with
// "ı", which the language-neutral case methods would mix up.
test.each([
  ['en', 'Distinct POST', 'distinct post', 'DISTINCT POST'],
  ['de', 'Beitrag', 'Beitrag', 'BEITRAG'],
  ['tr', 'İlk Istakoz ile', 'ilk ıstakoz ile', 'İLK ISTAKOZ İLE'],
])('case follows the language %s', async (language, text, lower, upper) => {
  const { lowerCase, upperCase } = await start(language);
  expect([lowerCase(text), upperCase(text)]).toEqual([lower, upper]);
});

test("the track tiles' ICU formatter uses its language's table and falls back to the source message", async () => {
  const { formatTrackTileMessage, setupTrackTileTranslations } = await start('pt-BR');
  setupTrackTileTranslations('pt-BR');
  // Months count from zero, so this is 4 May 2026, a Monday. It is in local time, so the expected
  // hour holds in any time zone.
  const values = { value: 1234.5, at: new Date(2026, 4, 4, 13, 5) };
  const known = formatTrackTileMessage('c606756e12cb4d462eb815d1641016b9', 'Tracker value, {value}', values);
  expect(known).toBe('Valor do rastreador, 1.234,5');
  // No table has this id, so the source message is used, but its weekday is still in Portuguese.
  expect(formatTrackTileMessage('none', '{at, date, dddd} {at, time, h:mm}', values)).toBe('segunda-feira 13:05');
});

test("without the language's file, the app starts in English from left to right", async () => {
  // Unlike `jest.mock`, `doMock` isn't hoisted. It affects only modules loaded after this call,
  // which `start` does.
  jest.doMock('@/translations/languageFiles', () => ({
    languageFiles: { ar: () => Promise.reject(new Error('404')) },
  }));
  jest.spyOn(console, 'warn').mockImplementation();
  const { i18nInstance, isLanguageRightToLeft, t: english } = await start('ar');
  jest.dontMock('@/translations/languageFiles');
  // There is no reset since `start`, so this import shares its modules and sees the fallback to
  // English. The 12 therefore has ASCII digits although the device is Arabic.
  const { numberFormatters } = await import('@/core/format');
  expect([i18nInstance.language, isLanguageRightToLeft()]).toEqual(['en', false]);
  expect(numberFormatters.format(12)).toBe('12');
  expect(english('x', { defaultValue: '{{count}} of', count: 5 })).toBe('5 of');
});

test('translations are loaded before the first module needs one', async () => {
  const german = await start('de-CH');
  const title = { defaultValue: 'Congratulations 🎉', ns: 'ovraapps-social' } as const;
  expect(german.t('post.weeklyCircleWinners.title', title)).toBe('Herzlichen Glückwunsch 🎉');
  expect(german.t('no-such-text', { defaultValue: 'In English' })).toBe('In English');
  expect(german.t('years', { ns: 'plurals', count: 1 })).toBe('1 Jahr');
  const arabic = await start('ar');
  // The word falls back to English, while the number keeps its Arabic-Indic digits.
  expect(arabic.t('years', { ns: 'plurals', count: 3 })).toBe('٣ years');
  const reward = (text: string) => arabic.t('Reward: {{reward}}', { reward: text });
  // "a cup" begins and ends with letters and is inserted unchanged. "$15" begins with a sign, so
  // it is wrapped in a pair of invisible isolating characters.
  expect([reward('a cup'), reward('$15')]).toEqual(['المكافأة: a cup', 'المكافأة: \u2068$15\u2069']);
});
