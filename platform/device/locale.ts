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

const readClock = () => `${getTimeZone()} ${uses24HourClock()}`;
const clockListeners = createListeners();
let clock = readClock();

/**
 * Hermes remembers the time zone for the dates that it knows, and looks at the phone's only for others. Ask for so many of
 * those that it forgets all that it knows.
 */
function refreshTimeZone() {
  const year = new Date().getFullYear();
  for (let past = 1; past <= 50; past++) new Date(year - past, 0).getTimezoneOffset();
}

// expo-localization reports a new language, but neither a new time zone nor a change of the 12/24-hour setting.
onForeground(() => {
  const before = clock;
  clock = readClock();
  if (clock === before) return;
  refreshTimeZone();
  clockListeners.notify();
});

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
