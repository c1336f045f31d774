import { isDeepStrictEqual } from 'node:util';
import { argumentsOf } from './i18nMessages';

export const languages = ['ar', 'de', 'es', 'fr', 'pt', 'tr'] as const;
export type Language = (typeof languages)[number];

export type Texts = Record<string, string>;
/** The texts of a namespace in another language, beside the English ones. */
type Table = {
  language: Language;
  namespace: string;
  english: Texts;
  texts: Texts;
};

/** The placeholders and tags of a text. */
const marksOf = (text: string) =>
  (text.match(/\{\{[^}]*\}\}|<\/?\w+>/g) ?? []).map((each) => each.replace(/\s/g, '')).sort();

export const pluralForm = /_(zero|one|two|few|many|other)$/;
/** A key without its plural form. */
export const baseOf = (key: string) => key.replace(pluralForm, '');

/** The expert widget has only English and Spanish texts, and the Spanish ones have the plural forms of English. */
const formsOf = ({ language, namespace }: Table): string[] =>
  namespace === 'tk-widget' ? ['one', 'other'] : new Intl.PluralRules(language).resolvedOptions().pluralCategories;

/** Texts such as "{{min}} - {{max}}" need no translation, and the ordinals ("1st") stay English in every language. */
const needsTranslation = (key: string, text: string) =>
  /\p{L}/u.test(text.replace(/\{[^{}]*\}|<\/?\w+>/g, '')) && !key.includes('_ordinal_');

/** The texts that a table of another language lacks, in English. */
export function missingTexts(table: Table) {
  const { language, namespace, english, texts } = table;
  if (namespace === 'tk-widget' && language !== 'es') return {};
  const needed = Object.entries(english)
    .filter(([key, text]) => needsTranslation(key, text))
    .flatMap(([key, text]): [string, string][] => {
      const base = baseOf(key);
      if (key === base) return [[key, text]];
      const keys = formsOf(table).map((form) => `${base}_${form}`);
      return key === `${base}_other` ? keys.map((each) => [each, english[each] ?? text]) : [];
    });
  return Object.fromEntries(needed.filter(([key]) => !Object.hasOwn(texts, key)));
}

const occurrences = (text: string, character: string) => text.split(character).length;
const isNotOpened = (text: string) =>
  occurrences(text, '¿') < occurrences(text, '?') || occurrences(text, '¡') < occurrences(text, '!');

/** Tells how many texts a language lacks in its tables. The forms of a plural are one text. */
export function missingProblem(language: Language, tables: Record<string, Texts> = {}) {
  const count = Object.values(tables).flatMap((table) => [...new Set(Object.keys(table).map(baseOf))]).length;
  if (count === 0) return [];
  return [
    `translations/${language} lacks ${count} ${count === 1 ? 'text' : 'texts'}: see "npm run texts missing ${language}"`,
  ];
}

/** What must not occur in a language's texts, `except` for some keys. */
const style: Record<Language, { found: { test: (text: string) => boolean }; problem: string; except?: string[] }[]> = {
  ar: [
    { found: /[?;]/, problem: 'write "؟" and "؛"' },
    { found: /[\u200b-\u200f\u061c\u202a-\u202e\u2066-\u2069\ufeff\u00a0]/, problem: 'remove the invisible character' },
    { found: /[\d٠-٩]%/, problem: 'write "٪"' },
    {
      // A citation keeps the study's own digits: "المصدر: Obesity, 2018".
      found: /(?<!=|المصدر: .*)\d/,
      problem: 'write Arabic-Indic digits',
      except: [
        'eula',
        'privacy-policy',
        'passwordless-passcode-timeout-instructions',
        'stripe-is-in-the-process-of-verifying-your-account-this-could-take-up-to-24-hours',
      ],
    },
  ],
  de: [
    { found: /"/, problem: 'write „ and “' },
    { found: /(?<!\p{L})(du|dich|dir|dein(e[mnrs]?)?)(?!\p{L})/iu, problem: 'address the user as "Sie"' },
    { found: /…|\s\.\.\./, problem: 'write "..." without a blank before it', except: ['emoji.input.search'] },
  ],
  es: [
    { found: /(?<!\p{L})usted(es)?(?!\p{L})/iu, problem: 'address the user as "tú"' },
    { found: /["«»]/, problem: 'write “ and ”' },
    {
      found: { test: isNotOpened },
      problem: 'open the question or exclamation',
      except: ['noGroupSessions', 'spotsAvailable_one', 'spotsAvailable_other'],
    },
  ],
  fr: [
    { found: /(?<!\p{L})(tu|toi|ton|tes)(?!\p{L})/iu, problem: 'address the user as "vous"' },
    { found: /[^\u00a0?!](?!:\/\/|(?<=\d):\d)[:?!]/, problem: 'put a no-break space before the punctuation' },
    { found: /«(?!\u00a0)|(?<!\u00a0)»/, problem: 'put no-break spaces inside « »' },
    { found: /'/, problem: 'write ’' },
  ],
  pt: [
    { found: /[\u00a0¿¡…]/, problem: 'write no "¿", "¡", "…" or no-break space' },
    { found: /\s[!?:]/, problem: 'write no blank before the punctuation' },
  ],
  tr: [
    { found: /[\u00a0…]/, problem: 'write no "…" or no-break space' },
    { found: /\}['’\p{L}]/u, problem: 'write no ending after a placeholder' },
  ],
};

const edgesOf = (text: string) => [text.match(/^\s*/)?.[0], text.match(/\s*$/)?.[0], occurrences(text, '\n')];

function problemsOf({ language, namespace }: Table, key: string, text: string, reference: string) {
  // Zero, one or two of something may be written in words.
  const isInWords = /_(zero|one|two)$/.test(key) && !/\{\{\w*count/i.test(text);
  const marks = marksOf(reference).filter((each) => !(isInWords && /^\{\{\w*count/i.test(each)));
  const sameArguments = namespace !== 'messages' || isDeepStrictEqual(argumentsOf(text), argumentsOf(reference));
  const slips = style[language].filter(({ found, except }) => found.test(text) && !except?.includes(key));
  // In Turkish, a noun is in the singular after every number.
  const lacksSingular = namespace === 'messages' && language !== 'tr' && /, plural,(?!.*\bone \{)/.test(text);
  return [
    ...(text.trim() === '' ? ['it is empty'] : []),
    ...(lacksSingular ? ['it has no form for one'] : []),
    ...(isDeepStrictEqual(marksOf(text), marks) && sameArguments
      ? []
      : ['its placeholders or tags differ from the English']),
    ...(isDeepStrictEqual(edgesOf(text), edgesOf(reference))
      ? []
      : ['its line breaks, or the blanks at its ends, differ from the English']),
    ...slips.map(({ problem }) => problem),
  ].map((problem) => `${key} ("${reference.slice(0, 60)}"): ${problem}`);
}

/** Compares the texts of one table with the English ones. */
export function tableProblems(table: Table) {
  const { english, texts } = table;
  const forms = formsOf(table);
  return Object.entries(texts).flatMap(([key, text]) => {
    const isForm = forms.some((form) => key.endsWith(`_${form}`));
    const reference = english[key] ?? (isForm ? english[`${baseOf(key)}_other`] : undefined);
    return reference === undefined ? [`${key}: no code uses it`] : problemsOf(table, key, text, reference);
  });
}
