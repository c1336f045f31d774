import { getBestAvailableLanguage } from './language';

/** Case depends on the language: a Turkish "i" becomes "İ". */
export const upperCase = (text: string) => text.toLocaleUpperCase(getBestAvailableLanguage());

/** For a noun within a sentence, which keeps its capital in German. */
export function lowerCase(text: string) {
  const language = getBestAvailableLanguage();
  return language === 'de' ? text : text.toLocaleLowerCase(language);
}
