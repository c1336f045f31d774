import type { NumberFormat } from '@formatjs/intl-numberformat';
import { getLocales, onLocaleChange } from './locale';

/** By language, what loads a polyfill's data. */
type LocaleData = Record<string, () => unknown>;

const unitData: LocaleData = {
  ar: () => require('@formatjs/intl-numberformat/locale-data/ar.js'),
  de: () => require('@formatjs/intl-numberformat/locale-data/de.js'),
  en: () => require('@formatjs/intl-numberformat/locale-data/en.js'),
  es: () => require('@formatjs/intl-numberformat/locale-data/es.js'),
  fr: () => require('@formatjs/intl-numberformat/locale-data/fr.js'),
  pt: () => require('@formatjs/intl-numberformat/locale-data/pt.js'),
  tr: () => require('@formatjs/intl-numberformat/locale-data/tr.js'),
};

const listData: LocaleData = {
  ar: () => require('@formatjs/intl-listformat/locale-data/ar.js'),
  de: () => require('@formatjs/intl-listformat/locale-data/de.js'),
  en: () => require('@formatjs/intl-listformat/locale-data/en.js'),
  es: () => require('@formatjs/intl-listformat/locale-data/es.js'),
  fr: () => require('@formatjs/intl-listformat/locale-data/fr.js'),
  pt: () => require('@formatjs/intl-listformat/locale-data/pt.js'),
  tr: () => require('@formatjs/intl-listformat/locale-data/tr.js'),
};

const relativeTimeData: LocaleData = {
  ar: () => require('@formatjs/intl-relativetimeformat/locale-data/ar.js'),
  de: () => require('@formatjs/intl-relativetimeformat/locale-data/de.js'),
  en: () => require('@formatjs/intl-relativetimeformat/locale-data/en.js'),
  es: () => require('@formatjs/intl-relativetimeformat/locale-data/es.js'),
  fr: () => require('@formatjs/intl-relativetimeformat/locale-data/fr.js'),
  pt: () => require('@formatjs/intl-relativetimeformat/locale-data/pt.js'),
  tr: () => require('@formatjs/intl-relativetimeformat/locale-data/tr.js'),
};

const localesAtStart = getLocales();

/** The user's first choice comes first. The app's texts keep the language of the start after it has changed. */
const usedLocales = () => [...getLocales(), ...localesAtStart];

function loadLocaleData(data: LocaleData) {
  // Load English first, which makes it the polyfills' fallback.
  data.en?.();
  for (const { languageCode } of usedLocales()) data[languageCode]?.();
}

function followLanguages(load: () => void) {
  load();
  onLocaleChange(load);
}

/** The other polyfills keep the plural rules that are installed when they load. */
const loadPluralRules = () => Reflect.get(Intl, 'PluralRules');

const PhoneNumberFormat = Intl.NumberFormat;

const UngroupedNumberFormat = new Proxy(PhoneNumberFormat, {
  construct: (_, [locales, options]: ConstructorParameters<typeof Intl.NumberFormat>) =>
    new PhoneNumberFormat(locales, { ...options, useGrouping: false }),
});

const lacking = {
  PluralRules() {
    // They choose the form by the number's text, and can't read "1,234".
    Intl.NumberFormat = UngroupedNumberFormat;
    require('intl-pluralrules');
    Intl.NumberFormat = NumberFormatWithUnits;
  },
  ListFormat() {
    require('@formatjs/intl-listformat/polyfill.js');
    followLanguages(() => loadLocaleData(listData));
  },
  RelativeTimeFormat() {
    loadPluralRules();
    require('@formatjs/intl-relativetimeformat/polyfill.js');
    followLanguages(() => loadLocaleData(relativeTimeData));
  },
};

let UnitFormat: typeof Intl.NumberFormat | undefined;

function loadUnitFormat() {
  loadPluralRules();
  require('@formatjs/intl-numberformat/polyfill-force.js');
  const Loaded = Intl.NumberFormat;
  followLanguages(() => {
    // The data go to the formatter that is installed.
    Intl.NumberFormat = Loaded;
    loadLocaleData(unitData);
    // The user's first choice comes last, so that "en-ZA" prevails over a later "en-US".
    for (const { languageTag, languageCode } of usedLocales().reverse()) writeAsInRegion(languageTag, languageCode);
    Intl.NumberFormat = NumberFormatWithUnits;
  });
  return Loaded;
}

const NumberFormatWithUnits = new Proxy(PhoneNumberFormat, {
  construct(_, [locales, options]: ConstructorParameters<typeof Intl.NumberFormat>) {
    if (options?.style !== 'unit') return new PhoneNumberFormat(locales, options);
    UnitFormat ??= loadUnitFormat();
    return new UnitFormat(locales, options);
  },
});

/**
 * The polyfill's data write numbers as in the language's main country: "10.000" for Spanish, which means ten in Mexico.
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

let isPrepared = false;

/**
 * Hermes has no plural rules, list formats or relative times, and rejects units such as litres per minute. The polyfills
 * are slow to load, so each waits until it is used: the first screen formats nothing.
 *
 * It has no `Intl.Locale` either, so the polyfills throw when they look for the best fit for a tag such as "fr-FR".
 * Pass them a bare language or `localeMatcher: 'lookup'`.
 */
export function loadLocalePolyfills() {
  if (isPrepared) return;
  isPrepared = true;
  Intl.NumberFormat = NumberFormatWithUnits;
  for (const [name, load] of Object.entries(lacking)) {
    const get = () => {
      // The polyfills look at what the engine has.
      Reflect.deleteProperty(Intl, name);
      load();
      return Reflect.get(Intl, name);
    };
    Object.defineProperty(Intl, name, { configurable: true, get });
  }
}

/** Declares the app's language to screen readers. A no-op on native, where they follow the device language. */
export function declareLanguage(_language: string) {}
