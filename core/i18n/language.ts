import { findBestLanguageTag } from '@/platform/device/locale';
import { type Language, SupportedLocales } from '@/translations/tables';

let available: readonly Language[] = SupportedLocales;

/** The languages that texts, numbers and dates can be in. */
export const availableLanguages = () => available;

/** The first of the device's languages that the app speaks, or else English. */
export function chooseLanguage() {
  const best = findBestLanguageTag(available);
  const language = available.find((supported) => supported === best?.languageTag) ?? 'en';
  return { language, isRTL: best?.isRTL ?? false };
}

let chosen = chooseLanguage();

/** For a browser that couldn't fetch the translations. The layout, numbers and dates are English then too. */
export function startInEnglish() {
  available = ['en'];
  chosen = chooseLanguage();
}

/** Chosen once at start-up: a change of the device language takes effect at the next start. */
export const getBestAvailableLanguage = () => chosen.language;

export const isLanguageRightToLeft = () => chosen.isRTL;
