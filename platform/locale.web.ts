/*
 * Derives the user's languages, country, clock and time zone from `navigator.languages` and
 * `Intl`. Nothing is cached, so a call after a `languagechange` event sees the new settings.
 */
import { bestLanguageTag } from './bestLanguageTag';
import type { DeviceLocale } from './locale';

const writtenFromTheRight = ['Arab', 'Hebr', 'Syrc', 'Thaa', 'Nkoo', 'Adlm'];

/** A browser often names a language without a country: the likeliest one counts then. */
export const getLocales = (): DeviceLocale[] =>
  (navigator.languages.length ? navigator.languages : ['en-US']).map((languageTag) => {
    // `maximize` adds the likeliest script and region: "en" becomes "en-Latn-US", which gives the
    // country "US", and "ar" becomes "ar-Arab-EG", whose script makes `isRTL` true.
    const { language, region, script } = new Intl.Locale(languageTag).maximize();
    return {
      languageTag,
      languageCode: language,
      countryCode: region ?? '',
      isRTL: writtenFromTheRight.includes(script ?? ''),
    };
  });

export const getCountry = () => getLocales()[0]?.countryCode ?? '';

export const uses24HourClock = () =>
  !new Intl.DateTimeFormat(getLocales()[0]?.languageTag, { hour: 'numeric' }).resolvedOptions().hour12;

export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const findBestLanguageTag = (tags: readonly string[]) => bestLanguageTag(getLocales(), tags);

export function onLocaleChange(listener: () => void) {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
