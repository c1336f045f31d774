import type { languageFiles as phoneFiles } from './languageFiles';
import type { CompiledMessages, LanguageTexts } from './tables';

async function both(texts: Promise<{ default: LanguageTexts }>, messages: Promise<{ default: CompiledMessages }>) {
  return { texts: (await texts).default, messages: (await messages).default };
}

/** A browser fetches the one that it needs. */
export const languageFiles: typeof phoneFiles = {
  ar: () => both(import('./ar.json'), import('./messages/ar.json')),
  de: () => both(import('./de.json'), import('./messages/de.json')),
  es: () => both(import('./es.json'), import('./messages/es.json')),
  fr: () => both(import('./fr.json'), import('./messages/fr.json')),
  pt: () => both(import('./pt.json'), import('./messages/pt.json')),
  tr: () => both(import('./tr.json'), import('./messages/tr.json')),
};
