import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { bestLanguageTag } from './bestLanguageTag';
import type { DeviceLocale } from './locale';

// Saved here because one test deletes `Intl.Locale` to mimic Hermes.
const { Locale } = Intl;

// As on a real device, formatters and `Date` must agree on the time zone.
const { timeZone } = new Intl.DateTimeFormat().resolvedOptions();

const initial = { tags: ['en-US'], uses24HourClock: false, timeZone };
let settings = initial;
const listeners = new Set<() => void>();

/** Changes the device settings and notifies listeners. Without an argument it restores the defaults. */
export function setDeviceLocale(changed: Partial<typeof initial> = initial) {
  settings = { ...settings, ...changed };
  for (const listener of listeners) listener();
}

export const getLocales = (): DeviceLocale[] =>
  settings.tags.map((languageTag) => {
    const { language, region } = new Locale(languageTag).maximize();
    return { languageTag, languageCode: language, countryCode: region ?? '', isRTL: ['ar', 'he'].includes(language) };
  });

export const getCountry = () => getLocales()[0]?.countryCode ?? '';

export const uses24HourClock = () => settings.uses24HourClock;

export const getTimeZone = () => settings.timeZone;

export const findBestLanguageTag = (tags: readonly string[]) => bestLanguageTag(getLocales(), tags);

export function onLocaleChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

resetBeforeTest(() => {
  settings = initial;
});
