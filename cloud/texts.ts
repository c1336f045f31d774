import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { insertedText } from '@/core/i18n/bidi';
import { formattingTag } from '@/core/i18n/formattingTag';
import { remember } from '@/core/remember';
import { SupportedLocales } from '@/translations/tables';
import textKeys from '../scripts/bundler/textKeys';

type Values = Record<string, string | number>;

type Texts = Record<string, string>;

const readTable = (tag: string, name: string) =>
  JSON.parse(readFileSync(join(__dirname, '../translations', tag, `${name}.json`), 'utf8'));

const unitForms = remember((tag: string): Texts => readTable(tag, 'cloud'));

/** By English text. The stand-in also uses the app's translations, but its own take precedence. */
const translations = remember((tag: string) => {
  const tables = (name: string): Record<string, Texts> => ({
    ...readTable(name, 'texts'),
    cloud: readTable(name, 'cloud'),
  });
  const [english, translated] = [tables('en'), tables(tag)];
  return new Map(
    ['track-tile-ui', 'ovraapps-social', 'translation', 'cloud'].flatMap((namespace) =>
      Object.entries(translated[namespace] ?? {}).map(([key, text]) => [english[namespace]?.[key], text] as const),
    ),
  );
});

let language = 'en';

/** The language of the request that is being handled, or else English. */
export const currentLanguage = () => language;

export const currentDirection = () => (language === 'ar' ? 'rtl' : 'ltr');

/** The tag to format the numbers and dates of the response with. */
export const currentFormattingTag = () => formattingTag(language);

/** When an appointment starts. It names the server's time zone, because the reader can be in another one. */
export const appointmentTime = (start: string) =>
  new Date(start).toLocaleString(currentFormattingTag(), {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
    timeZoneName: 'short',
  });

/**
 * Handles a request in the first language of its `Accept-Language` header that the stand-in speaks. Handlers are
 * synchronous, so no other request is handled meanwhile.
 */
export function inLanguageOf<Result>(acceptLanguage: string | undefined, handle: () => Result): Result {
  const wanted = (acceptLanguage ?? '').split(',').map((tag) => tag.trim().slice(0, 2).toLowerCase());
  language = wanted.find((tag) => SupportedLocales.some((supported) => supported === tag)) ?? 'en';
  try {
    return handle();
  } finally {
    language = 'en';
  }
}

const translation = (english: string) => translations(language).get(english) ?? english;

/** The form of a unit's name for a category of numbers such as "few". */
export const unitForm = (category: string, { one, other }: { one: string; other: string }) =>
  unitForms(language)[`${textKeys.keyOf(other)}_${category}`] ?? (category === 'one' ? one : other);

/**
 * A text in the language of the request, with its values. Outside of a request, as in the sample data, it is English:
 * that is what the store keeps, and `translated` translates it for each response.
 */
export function t(text: string, { defaultValue: english = text, ...values }: Values = {}): string {
  // Jest compiles the calls, which puts the English text into `defaultValue`.
  return withValues(translation(String(english)), values);
}

export const withValues = (text: string, values: Values = {}) =>
  text.replace(/\{\{\s*(\w+)\s*\}\}/g, (mark, name) => {
    const value = values[name];
    return typeof value === 'string'
      ? insertedText(value, language)
      : (value?.toLocaleString(currentFormattingTag()) ?? mark);
  });

/** Translates the stored texts of the service in a value. Never pass it what members have written. */
export function translated<Value>(value: Value): Value;
export function translated(value: unknown): unknown {
  if (typeof value === 'string') return translation(value);
  if (Array.isArray(value)) return value.map(translated);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, translated(part)]));
}

/** Resolvers that translate these fields. */
export const translatedFields = (...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, (row: Record<string, unknown>) => translated(row[name])]));
