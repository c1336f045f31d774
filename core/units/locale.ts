/*
 * Answers questions about the device's region and languages, with US English as the fallback when
 * the device lists no locale.
 */
import { getBestAvailableLanguage } from '@/core/i18n/language';
import { getCountry, getLocales, getTimeZone } from '@/platform/device/locale';
import { dateLocaleOf } from '@/translations/tables';

export { getTimeZone };

const imperialCountries = ['US', 'LR', 'MM'];
export const localeUsesMetricSystem = () => !imperialCountries.includes(getCountry());

export const getPreferredLocales = () => getLocales().map((locale) => locale.languageTag);
export const getLocale = () => getLocales()[0]?.languageTag ?? 'en-US';
export const getLocaleLanguageCode = () => getLocales()[0]?.languageCode ?? 'en';
/**
 * Unlike the two functions above, this also replaces an empty string, so a locale without a
 * country counts as US.
 */
export const getLocaleCountryCode = () => getLocales()[0]?.countryCode || 'US';

export const getDateLocale = () => dateLocaleOf(getBestAvailableLanguage());
