import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { bestLanguageTag } from './bestLanguageTag';
import type { DeviceLocale } from './locale';

// Kept, for the test that takes it away as a phone's engine does.
const { Locale } = Intl;

// As on a real device, formatters and `Date` must agree on the time zone.
const { timeZone } = new Intl.DateTimeFormat().resolvedOptions();

const initial = { tags: ['en-US'], uses24HourClock: false, timeZone };
let settings = initial;
const listeners = new Set<() => void>();

/** What the user has set on the device. Listeners hear of it; without settings all is as at first. */
export function setDeviceLocale(changed: Partial<typeof initial> = initial) {
  settings = { ...settings, ...changed };
  for (const listener of listeners) listener();
}

export const getLocales = (): DeviceLocale[] =>
  settings.tags.map((languageTag) => {
    const { language, region } = new Locale(languageTag).maximize();
    return { languageTag, languageCode: language, countryCode: region ?? '', isRTL: language === 'ar' };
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
