/** A browser formats everything by itself. */
export function loadLocalePolyfills() {}

/** The page starts as English, and stays so if the texts of another language can't be fetched. */
export function declareLanguage(language: string) {
  document.documentElement.lang = language;
}
