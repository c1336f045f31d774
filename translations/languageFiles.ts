import type { Language, LanguageFile } from './tables';

/** A phone has all files and reads one when it is asked for. */
export const languageFiles: Record<Exclude<Language, 'en'>, () => LanguageFile | Promise<LanguageFile>> = {
  ar: () => ({ texts: require('./ar.json'), messages: require('./messages/ar.json') }),
  de: () => ({ texts: require('./de.json'), messages: require('./messages/de.json') }),
  es: () => ({ texts: require('./es.json'), messages: require('./messages/es.json') }),
  fr: () => ({ texts: require('./fr.json'), messages: require('./messages/fr.json') }),
  pt: () => ({ texts: require('./pt.json'), messages: require('./messages/pt.json') }),
  tr: () => ({ texts: require('./tr.json'), messages: require('./messages/tr.json') }),
};
