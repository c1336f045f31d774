/*
 * Checks how a list of preferred languages becomes locales and a best match. One test sets the
 * list through the fake, the others replace `navigator.languages`, which the web module reads anew
 * on each call.
 */
import { findBestLanguageTag } from './locale';
import { setDeviceLocale } from './locale.fake';
import * as web from './locale.web';

test.each([
  [['ja', 'de-CH'], ['en', 'de'], 'de'],
  [['pt-BR'], ['pt', 'pt-BR'], 'pt-BR'],
  [['fr-CA'], ['fr-FR', 'en'], 'fr-FR'],
  [['ja'], ['en', 'de'], undefined],
])('a device set to %j picks from %j: %s', (tags, offered, expected) => {
  setDeviceLocale({ tags });
  expect(findBestLanguageTag(offered)?.languageTag).toBe(expected);
});

test('a browser language without a region gets its most likely country', () => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['de', 'ar-EG']);
  expect(web.getLocales()).toEqual([
    { languageTag: 'de', languageCode: 'de', countryCode: 'DE', isRTL: false },
    { languageTag: 'ar-EG', languageCode: 'ar', countryCode: 'EG', isRTL: true },
  ]);
});

test.each([
  [['en-GB@posix'], ['en-GB']],
  [['not a language', 'fr'], ['fr']],
  [['C'], ['en-US']],
])('the browser languages %j give %j', (names, expected) => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(names);
  expect(web.getLocales().map(({ languageTag }) => languageTag)).toEqual(expected);
});
