import { createListeners } from '@/platform/listeners';
import { onForeground } from './appState';
import { bestLanguageTag } from './bestLanguageTag';
import type { DeviceLocale } from './locale';

const writtenFromTheRight = ['Arab', 'Hebr', 'Syrc', 'Thaa', 'Nkoo', 'Adlm'];

function deviceLocale(name: string): DeviceLocale | undefined {
  // On a Unix system with no language set, the browser reports "en-US@posix".
  const languageTag = name.replace(/@.*/, '');
  try {
    // Browsers often report a language without a region, so use the most likely one.
    const { language, region = '', script = '' } = new Intl.Locale(languageTag).maximize();
    return { languageTag, languageCode: language, countryCode: region, isRTL: writtenFromTheRight.includes(script) };
  } catch {
    return undefined;
  }
}

/** Skips invalid tags, because users can put anything in their browser's language list. */
export function getLocales(): DeviceLocale[] {
  const locales = navigator.languages.flatMap((name) => deviceLocale(name) ?? []);
  return locales.length ? locales : [{ languageTag: 'en-US', languageCode: 'en', countryCode: 'US', isRTL: false }];
}

export const getCountry = () => getLocales()[0]?.countryCode ?? '';

export const uses24HourClock = () =>
  !new Intl.DateTimeFormat(getLocales()[0]?.languageTag, { hour: 'numeric' }).resolvedOptions().hour12;

export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const findBestLanguageTag = (tags: readonly string[]) => bestLanguageTag(getLocales(), tags);

const timeZoneListeners = createListeners();
/** Read only once there is a listener, because the first screen shouldn't wait for a formatter. */
let timeZone: string | undefined;

// Browsers use a new time zone at once, but don't report it.
onForeground(() => {
  const before = timeZone;
  timeZone = getTimeZone();
  if (timeZone !== before) timeZoneListeners.notify();
});

export function onTimeZoneChange(listener: () => void) {
  timeZone ??= getTimeZone();
  return timeZoneListeners.subscribe(listener);
}

export function onLocaleChange(listener: () => void) {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
