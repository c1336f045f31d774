import { requireNativeModule } from 'expo';
import * as Localization from 'expo-localization';
import { createListeners } from '@/platform/listeners';
import { onForeground } from './appState';
import { bestLanguageTag } from './bestLanguageTag';

export type DeviceLocale = { languageTag: string; languageCode: string; countryCode: string; isRTL: boolean };

/** In the user's order of preference, at least one. */
export const getLocales = (): DeviceLocale[] =>
  Localization.getLocales().map(({ languageTag, languageCode, regionCode, textDirection }) => ({
    languageTag,
    languageCode: languageCode ?? languageTag,
    countryCode: regionCode ?? '',
    isRTL: textDirection === 'rtl',
  }));

export const getCountry = () => getLocales()[0]?.countryCode ?? '';

export const uses24HourClock = () => Localization.getCalendars()[0]?.uses24hourClock ?? true;

export const getTimeZone = () => Localization.getCalendars()[0]?.timeZone ?? 'UTC';

/** The first of the user's languages that is among the given tags. */
export const findBestLanguageTag = (tags: readonly string[]) => bestLanguageTag(getLocales(), tags);

const readClockSettings = () => ({ timeZone: getTimeZone(), has24Hours: uses24HourClock() });
const clockListeners = createListeners();
const timeZoneListeners = createListeners();
let clockSettings = readClockSettings();

/**
 * Hermes caches the time zone's offset for the dates that it has been asked for, and reads the phone's time zone only for
 * a distant date. Enough of those replace the whole cache.
 */
function refreshTimeZone() {
  const year = new Date().getFullYear();
  for (let past = 1; past <= 50; past++) new Date(year - past, 0).getTimezoneOffset();
}

// expo-localization reports a new language, but neither a new time zone nor a change of the 12/24-hour setting.
onForeground(() => {
  const before = clockSettings;
  clockSettings = readClockSettings();
  const isElsewhere = clockSettings.timeZone !== before.timeZone;
  if (isElsewhere) refreshTimeZone();
  if (isElsewhere || clockSettings.has24Hours !== before.has24Hours) clockListeners.notify();
  if (isElsewhere) timeZoneListeners.notify();
});

/** Fires on the return to the app, once `Date` uses the new time zone. */
export const onTimeZoneChange = timeZoneListeners.subscribe;

type SettingsModule = { addListener(event: string, listener: () => void): { remove(): void } };

/** Also fires when the time zone or the 12/24-hour setting has changed while the app was in the background. */
export function onLocaleChange(listener: () => void) {
  // expo-localization exposes these events only as hooks.
  const module = requireNativeModule<SettingsModule>('ExpoLocalization');
  const subscriptions = [
    module.addListener('onLocaleSettingsChanged', listener),
    module.addListener('onCalendarSettingsChanged', listener),
  ];
  const unsubscribe = clockListeners.subscribe(listener);
  return () => {
    unsubscribe();
    for (const subscription of subscriptions) subscription.remove();
  };
}
