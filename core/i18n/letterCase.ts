import { getBestAvailableLanguage } from './language';

// Of the app's languages only Turkish has rules of its own: its "i" becomes "İ". On Android, `toLocaleUpperCase` and
// `toLocaleLowerCase` search all of the phone's locales in each call.

/** Case depends on the language, so pass the text's own if it isn't the app's. */
export const upperCase = (text: string, language: string = getBestAvailableLanguage()) =>
  language === 'tr' ? text.toLocaleUpperCase(language) : text.toUpperCase();

/** For a noun within a sentence, which keeps its capital in German. */
export function lowerCase(text: string, language: string = getBestAvailableLanguage()) {
  if (language === 'de') return text;
  return language === 'tr' ? text.toLocaleLowerCase(language) : text.toLowerCase();
}
