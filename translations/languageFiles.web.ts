import type { languageFiles as phoneFiles } from './languageFiles';

/** A browser fetches the one that it needs. */
export const languageFiles: typeof phoneFiles = {
  ar: () => import('./ar'),
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
  tr: () => import('./tr'),
};
