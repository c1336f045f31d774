import i18nInstance, { type FormatterModule, type LanguageDetectorModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { loadLocalePolyfills } from '@/platform/device/localeFacilities';
import { type Namespace, namespaceNames } from '@/translations/tables';
import { insertedText } from './bidi';
import { formattersOf } from './formattersOf';
import { getBestAvailableLanguage } from './language';
import { NamespaceLoader, namespaces } from './NamespaceLoader';
import { setupTrackTileTranslations } from './trackTileMessages';

const languageDetector: LanguageDetectorModule = {
  type: 'languageDetector',
  detect: getBestAvailableLanguage,
  init() {},
  cacheUserLanguage() {},
};

/**
 * Formats each value by its type. i18next's own formatter would leave the number of a plain `{{count}}` without the
 * language's digits and separators.
 */
const formatter: FormatterModule = {
  type: 'formatter',
  init() {},
  add() {},
  addCached() {},
  format(value, _format, language = 'en', options) {
    const fields = options?.formatParams?.[options.interpolationkey];
    const { numbers, dates, lists } = formattersOf(language);
    if (typeof value === 'number') return numbers(fields).format(value);
    if (value instanceof Date) return dates(fields).format(value);
    if (Array.isArray(value)) return lists(fields).format(value);
    return typeof value === 'string' ? insertedText(value, language) : value;
  },
};

export function configure() {
  loadLocalePolyfills();
  setupTrackTileTranslations(getBestAvailableLanguage());
  i18nInstance
    .use(NamespaceLoader)
    .use(languageDetector)
    .use(formatter)
    .use(initReactI18next)
    .init({
      backend: { namespaces },
      ns: namespaceNames,
      defaultNS: 'translation',
      fallbackLng: 'en',
      // Modules call `t` while they load, so i18next must initialize synchronously.
      initAsync: false,
      // Treat an empty translation as missing.
      returnEmptyString: false,
      // Some keys are English sentences that contain a colon.
      nsSeparator: false,
      interpolation: { escapeValue: false, alwaysFormat: true },
    });
}

if (!i18nInstance.isInitialized) configure();

type TextOptions = {
  /** The English text, with `{{name}}` for each value. Plural forms have options of their own: `defaultValue_one`. */
  defaultValue?: string;
  ns?: Namespace;
  count?: number;
  ordinal?: boolean;
  formatParams?: Record<string, Intl.DateTimeFormatOptions | Intl.NumberFormatOptions>;
  [value: string]: unknown;
};

/** Translates a key into the user's language. */
export const t = (key: string, options?: TextOptions): string => i18nInstance.t(key, options ?? {});

export { i18nInstance };
