import type { languageFiles as phoneFiles } from './languageFiles';

/** On web, each language is a separate chunk that is fetched on demand. */
export const languageFiles: typeof phoneFiles = {
  ar: () => import('./ar'),
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
  tr: () => import('./tr'),
};
