import { getBestAvailableLanguage } from '@/core/i18n';

/** Arabic and Turkish are missing in the data, so there the search knows only the English keywords. */
const files: Partial<Record<ReturnType<typeof getBestAvailableLanguage>, () => Promise<{ default: string[] }>>> = {
  de: () => import('./keywords/de.json'),
  es: () => import('./keywords/es.json'),
  fr: () => import('./keywords/fr.json'),
  pt: () => import('./keywords/pt.json'),
};

let lines: readonly string[] = [];

export async function loadLocalKeywords() {
  lines = (await files[getBestAvailableLanguage()]?.())?.default ?? [];
}

/** The keywords in the user's language, by the emoji's code points. */
export const localKeywords = () =>
  new Map(
    lines.map((line) => {
      const [unified = '', ...words] = line.split('|');
      return [unified, words];
    }),
  );
