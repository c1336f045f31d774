import { bestLanguageTag } from './bestLanguageTag';
import type { DeviceLocale } from './locale';

const writtenFromTheRight = ['Arab', 'Hebr', 'Syrc', 'Thaa', 'Nkoo', 'Adlm'];

function deviceLocale(name: string): DeviceLocale | undefined {
  // On a Unix system without a language, a browser says "en-US@posix".
  const languageTag = name.replace(/@.*/, '');
  try {
    // It often names a language without a country: the likeliest one counts then.
    const { language, region = '', script = '' } = new Intl.Locale(languageTag).maximize();
    return { languageTag, languageCode: language, countryCode: region, isRTL: writtenFromTheRight.includes(script) };
  } catch {
    return undefined;
  }
}

/** People can write anything into the list of their browser: what is no language is passed over. */
export function getLocales(): DeviceLocale[] {
  const locales = navigator.languages.flatMap((name) => deviceLocale(name) ?? []);
  return locales.length ? locales : [{ languageTag: 'en-US', languageCode: 'en', countryCode: 'US', isRTL: false }];
}

export const getCountry = () => getLocales()[0]?.countryCode ?? '';

export const uses24HourClock = () =>
  !new Intl.DateTimeFormat(getLocales()[0]?.languageTag, { hour: 'numeric' }).resolvedOptions().hour12;

export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const findBestLanguageTag = (tags: readonly string[]) => bestLanguageTag(getLocales(), tags);

export function onLocaleChange(listener: () => void) {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
