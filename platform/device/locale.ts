import { requireNativeModule } from 'expo';
import * as Localization from 'expo-localization';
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

type SettingsModule = { addListener(event: string, listener: () => void): { remove(): void } };

/**
 * Also fires when the 12/24-hour setting or time zone changes. expo-localization exposes these events only as hooks.
 */
export function onLocaleChange(listener: () => void) {
  const module = requireNativeModule<SettingsModule>('ExpoLocalization');
  const subscriptions = [
    module.addListener('onLocaleSettingsChanged', listener),
    module.addListener('onCalendarSettingsChanged', listener),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
