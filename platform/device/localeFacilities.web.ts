/** Browsers have full Intl support and need no polyfills. */
export function loadLocalePolyfills() {}

/** The page's `lang` starts as English, and stays so if the translations can't be fetched. */
export function declareLanguage(language: string) {
  document.documentElement.lang = language;
}
