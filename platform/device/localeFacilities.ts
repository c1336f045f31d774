import type { NumberFormat } from '@formatjs/intl-numberformat';
import { getLocales, onLocaleChange } from './locale';

/** The phone's own formatter, which the polyfill replaces. */
const PhoneNumberFormat = Intl.NumberFormat;

/** Loads a language's data for the number, list and relative time polyfills. */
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

/**
 * The data above writes numbers as in the language's main country: "10.000" for Spanish, which means ten in Mexico.
 * Replaces the signs with those that the phone's own formatter uses for its region.
 */
function writeAsInRegion(languageTag: string, languageCode: string) {
  const loaded: typeof NumberFormat.localeData = Reflect.get(Intl.NumberFormat, 'localeData');
  const numbers = loaded[languageCode]?.numbers;
  // All regions write the same signs between Arabic-Indic digits.
  if (!numbers?.symbols.latn || languageCode === 'ar') return;
  const phone = new PhoneNumberFormat(languageTag);
  const [group, , decimal] = phone.format(1234567.5).match(/\D/g) ?? [];
  if (!group || !decimal) return;
  Object.assign(numbers.symbols.latn, { group, decimal });
  numbers.minimumGroupingDigits = phone.format(1234).includes(group) ? 1 : 2;
}

function loadLocaleData() {
  // Load English first, which makes it the polyfills' fallback.
  localeData.en?.();
  // The user's first choice comes last, so that "en-ZA" prevails over a later "en-US".
  for (const { languageTag, languageCode } of getLocales().reverse()) {
    localeData[languageCode]?.();
    writeAsInRegion(languageTag, languageCode);
  }
}

const polyfilled = ['PluralRules', 'NumberFormat', 'ListFormat', 'RelativeTimeFormat'] as const;

function loadPolyfills() {
  // The polyfills look at what the engine has.
  for (const name of polyfilled) Reflect.deleteProperty(Intl, name);
  Intl.NumberFormat = PhoneNumberFormat;
  require('intl-pluralrules');
  require('@formatjs/intl-numberformat/polyfill-force.js');
  require('@formatjs/intl-listformat/polyfill.js');
  require('@formatjs/intl-relativetimeformat/polyfill.js');
  loadLocaleData();
  onLocaleChange(loadLocaleData);
}

let isPrepared = false;

/**
 * Hermes has no plural rules, list formats or relative times, and rejects units such as litres per minute. The polyfills
 * are slow to load, so that waits until one of them is used: the first screen formats nothing.
 *
 * It has no `Intl.Locale` either, so the polyfills throw when they look for the best fit for a tag such as "fr-FR".
 * Pass them a bare language or `localeMatcher: 'lookup'`.
 */
export function loadLocalePolyfills() {
  if (isPrepared) return;
  isPrepared = true;
  for (const name of polyfilled) {
    const get = () => {
      loadPolyfills();
      return Intl[name];
    };
    Object.defineProperty(Intl, name, { configurable: true, get });
  }
}

/** Declares the app's language to screen readers. A no-op on native, where they follow the device language. */
export function declareLanguage(_language: string) {}
