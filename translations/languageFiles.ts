import type { Language, LanguageFile } from './tables';

/** The native bundle contains every language. The inline `require` evaluates a file only when it is needed. */
export const languageFiles: Record<Exclude<Language, 'en'>, () => LanguageFile | Promise<LanguageFile>> = {
  ar: () => require('./ar'),
  de: () => require('./de'),
  es: () => require('./es'),
  fr: () => require('./fr'),
  pt: () => require('./pt'),
  tr: () => require('./tr'),
};
