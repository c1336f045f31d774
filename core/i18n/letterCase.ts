import { getBestAvailableLanguage } from './language';

/** Case depends on the language: a Turkish "i" becomes "İ". Pass the text's own if it isn't the app's. */
export const upperCase = (text: string, language: string = getBestAvailableLanguage()) =>
  text.toLocaleUpperCase(language);

/** For a noun within a sentence, which keeps its capital in German. */
export const lowerCase = (text: string, language: string = getBestAvailableLanguage()) =>
  language === 'de' ? text : text.toLocaleLowerCase(language);
