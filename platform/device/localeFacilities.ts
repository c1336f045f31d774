import { getLocales, onLocaleChange } from './locale';

/** All three of a language: numbers with their units, lists, times such as "two days ago". */
const localeData: Record<string, () => void> = {
  ar: () => {
    require('@formatjs/intl-numberformat/locale-data/ar.js');
    require('@formatjs/intl-listformat/locale-data/ar.js');
    require('@formatjs/intl-relativetimeformat/locale-data/ar.js');
  },
  de: () => {
    require('@formatjs/intl-numberformat/locale-data/de.js');
    require('@formatjs/intl-listformat/locale-data/de.js');
    require('@formatjs/intl-relativetimeformat/locale-data/de.js');
  },
  en: () => {
    require('@formatjs/intl-numberformat/locale-data/en.js');
    require('@formatjs/intl-listformat/locale-data/en.js');
    require('@formatjs/intl-relativetimeformat/locale-data/en.js');
  },
  es: () => {
    require('@formatjs/intl-numberformat/locale-data/es.js');
    require('@formatjs/intl-listformat/locale-data/es.js');
    require('@formatjs/intl-relativetimeformat/locale-data/es.js');
  },
  fr: () => {
    require('@formatjs/intl-numberformat/locale-data/fr.js');
    require('@formatjs/intl-listformat/locale-data/fr.js');
    require('@formatjs/intl-relativetimeformat/locale-data/fr.js');
  },
  pt: () => {
    require('@formatjs/intl-numberformat/locale-data/pt.js');
    require('@formatjs/intl-listformat/locale-data/pt.js');
    require('@formatjs/intl-relativetimeformat/locale-data/pt.js');
  },
  tr: () => {
    require('@formatjs/intl-numberformat/locale-data/tr.js');
    require('@formatjs/intl-listformat/locale-data/tr.js');
    require('@formatjs/intl-relativetimeformat/locale-data/tr.js');
  },
};

function loadLocaleData() {
  // English first: it is what the formatters fall back to.
  for (const language of ['en', ...getLocales().map((locale) => locale.languageCode)]) localeData[language]?.();
}

let isLoaded = false;

/**
 * The phone's engine has no plural rules, lists or relative times, and refuses units such as litres per minute.
 *
 * It has no `Intl.Locale` either, without which these formatters throw when they seek the best fit for a tag such as
 * "fr-FR": give them a bare language, or `localeMatcher: 'lookup'`.
 */
export function loadLocalePolyfills() {
  if (isLoaded) return;
  isLoaded = true;
  require('intl-pluralrules');
  require('@formatjs/intl-numberformat/polyfill-force.js');
  require('@formatjs/intl-listformat/polyfill.js');
  require('@formatjs/intl-relativetimeformat/polyfill.js');
  loadLocaleData();
  onLocaleChange(loadLocaleData);
}

/** Tells screen readers the language of the app's texts. A phone's screen reader follows the device's language. */
export function declareLanguage(_language: string) {}
