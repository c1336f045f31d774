import type { Language, LanguageFile } from './tables';

/** A phone has all files and reads one when it is asked for. */
export const languageFiles: Record<Exclude<Language, 'en'>, () => LanguageFile | Promise<LanguageFile>> = {
  ar: () => require('./ar'),
  de: () => require('./de'),
  es: () => require('./es'),
  fr: () => require('./fr'),
  pt: () => require('./pt'),
  tr: () => require('./tr'),
};
