import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { messages as englishMessages } from './en/compiledMessages.generated';
import type englishSources from './en/messages.json';
import englishPlurals from './en/plurals.json';
import { languageFiles } from './languageFiles';
import plurals from './plurals.json';

export const SupportedLocales = ['ar', 'de', 'en', 'es', 'fr', 'pt', 'tr'] as const;
export type Language = (typeof SupportedLocales)[number];

export const namespaceNames = ['translation', 'plurals', 'tk-widget', 'ovraapps-social', 'track-tile-ui'] as const;
export type Namespace = (typeof namespaceNames)[number];

export type NamespaceTable = Readonly<Record<string, string>>;
type LanguageTexts = Readonly<Partial<Record<Namespace, NamespaceTable>>>;

/** A node of a social screens' message, which is stored already parsed. */
export type MessageNode =
  | { type: 0; value: string }
  | { type: 1; value: string }
  | {
      type: 6;
      value: string;
      offset: number;
      pluralType: 'cardinal' | 'ordinal';
      options: Readonly<Record<string, { value: readonly MessageNode[] }>>;
    }
  | { type: 7 }
  | { type: 8; value: string; children: readonly MessageNode[] };
export type MessageId = keyof typeof englishSources;
export type CompiledMessages = { readonly [id in MessageId]?: readonly MessageNode[] };

export type LanguageFile = { texts: LanguageTexts; messages: CompiledMessages; dateLocale: Locale };

// English texts come from the `defaultValue` of each `t()` call, so only the plural forms need a table. A language that
// lacks a plural falls back to the English one, with the English rules ("1st", "2nd").
const files: Partial<Record<Language, LanguageFile>> = {
  en: { texts: englishPlurals, messages: englishMessages, dateLocale: enUS },
};

/** The language's tables are empty until this has finished. It is synchronous on native. */
export function loadLanguage(language: Language): Promise<void> | void {
  if (language === 'en' || files[language]) return undefined;
  const keep = (file: LanguageFile) => {
    files[language] = file;
  };
  const file = languageFiles[language]();
  return file instanceof Promise ? file.then(keep) : keep(file);
}

export function tableOf(namespace: Namespace, language: Language): NamespaceTable {
  return (namespace === 'plurals' ? plurals[language] : files[language]?.texts[namespace]) ?? {};
}

export const messagesOf = (language: Language): CompiledMessages => files[language]?.messages ?? {};

export const dateLocaleOf = (language: Language) => files[language]?.dateLocale ?? enUS;
