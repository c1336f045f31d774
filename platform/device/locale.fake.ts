import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { bestLanguageTag } from './bestLanguageTag';
import type { DeviceLocale } from './locale';

// Saved here because one test deletes `Intl.Locale` to mimic Hermes.
const { Locale } = Intl;

// As on a real device, formatters and `Date` must agree on the time zone.
const { timeZone } = new Intl.DateTimeFormat().resolvedOptions();

const initial = { tags: ['en-US'], uses24HourClock: false, timeZone };
let settings = initial;
const { subscribe, notify } = createListeners();
const { subscribe: onTimeZoneChange, notify: notifyTimeZone } = createListeners();

/** Changes the device settings and notifies listeners. Without an argument it restores the defaults. */
export function setDeviceLocale(changed: Partial<typeof initial> = initial) {
  const before = settings;
  settings = { ...settings, ...changed };
  notify();
  if (settings.timeZone !== before.timeZone) notifyTimeZone();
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

export const onLocaleChange = subscribe;

export { onTimeZoneChange };

resetBeforeTest(() => {
  settings = initial;
});
