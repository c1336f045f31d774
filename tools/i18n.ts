// The English texts live in the code, in the calls of `t` and `formatMessage`. A plain text has no key there: the build
// adds it (scripts/bundler/textKeys.js). Without a command this tool runs the first two:
//   keys <paths>      writes the key of each new text that needs one there: `t('#', { defaultValue_one: … })`,
//   extract           writes the English tables from the calls, and reports what is wrong or missing in each language,
//   extract --check   only reports, also what "extract" would write,
//   missing <lang>    lists what is still to be translated.
// Texts that read the same in a language as in English are listed in its sameAsEnglish.json instead of its tables.
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import textKeys from '../scripts/bundler/textKeys';
import { type Language, languages, missingTexts, pluralForm, type Texts, tableProblems } from './i18nChecks';
import { type PlacedText, unusedTextProblem } from './i18nEdits';
import { compiledMessages } from './i18nMessages';
import { textsOf } from './i18nTexts';
import { layers } from './layers';
import { filesIn } from './projectFiles';

type Tables = Record<string, Texts>;

const readJson = (file: string) => JSON.parse(readFileSync(file, 'utf8'));
/** These files compute their keys, so this tool can't extract their texts. */
const computedKeys = ['core/i18n/i18nInstance.ts', 'track-tile/texts/unitDisplay.ts'];
const [command, ...rest] = process.argv.slice(2);
const problems: string[] = [];

/** "post-error" or "noExperts", but not "Error" or "Pre-diabetes". */
const looksLikeKey = (text: string) => /^([a-z]\w*([-._]\w+)+|[a-z]+[A-Z]\w*)$/.test(text);

function textsIn(file: string, source: string) {
  try {
    return textsOf(file, source);
  } catch (error) {
    problems.push(`${file}: ${error}`);
    return [];
  }
}

function writeKeys(paths: string[]) {
  for (const file of paths.flatMap((path) => (statSync(path).isDirectory() ? sourcesIn(path) : path))) {
    let source = readFileSync(file, 'utf8');
    const found = textsIn(file, source);
    for (const { key, forms, start } of found.filter((text) => text.key === '#').reverse()) {
      const text = forms[''] ?? forms._other;
      if (text === undefined) problems.push(`${file}: ${key} has no English text`);
      else source = source.slice(0, start.index) + source.slice(start.index).replace('#', textKeys.keyOf(text));
    }
    if (found.some((text) => text.key === '#')) writeFileSync(file, source);
  }
}

const sourcesIn = (folder: string) =>
  filesIn(folder).filter((file) => /\.tsx?$/.test(file) && !/\.(test|kit|screens|generated)\.tsx?$/.test(file));

/** Without the starter kit: its texts belong into the tables of the apps that are built from it. */
const sourceFiles = () => layers.flatMap(({ folder, standsAlone }) => (standsAlone ? [] : sourcesIn(folder))).sort();

const textsInSources = (): PlacedText[] =>
  sourceFiles().flatMap((file) => textsIn(file, readFileSync(file, 'utf8')).map((text) => ({ ...text, file })));

/** The English tables by namespace. */
function englishTables(texts: PlacedText[]) {
  const tables: Tables = {};
  for (const { file, key, isPlain, namespace, forms, start } of texts) {
    const place = `${file}:${start.line}`;
    if (key === undefined) {
      if (!computedKeys.includes(file)) problems.push(`${place}: the key isn't a literal`);
      continue;
    }
    if (key === '#') {
      problems.push(`${place}: the text has no key yet: run "npm run texts"`);
      continue;
    }
    if (Object.keys(forms).length === 0) problems.push(`${place}: ${key} has no English text`);
    if (isPlain && looksLikeKey(forms[''] ?? ''))
      problems.push(`${place}: "${forms['']}" looks like a key: add its English text as "defaultValue"`);
    tables[namespace] ??= {};
    const table = tables[namespace];
    for (const [form, text] of Object.entries(forms)) {
      const entry = key + form;
      if ((table[entry] ?? text) !== text)
        problems.push(`${place}: ${entry} is "${table[entry]}" elsewhere: give this text a key of its own`);
      table[entry] = text;
    }
  }
  return tables;
}

/** The tables of one language by namespace. The social screens' messages are one more table. */
const tablesOf = (language: Language | 'en'): Tables => ({
  ...readJson(`translations/${language}/texts.json`),
  messages: readJson(`translations/${language}/messages.json`),
});

/** Each table of a language beside the English one. */
function compared(language: Language, english: Tables) {
  const texts = tablesOf(language);
  const sameAsEnglish: string[] = readJson(`translations/${language}/sameAsEnglish.json`);
  return Object.entries(english).map(([namespace, table]) => ({
    language,
    namespace,
    english: table,
    texts: texts[namespace] ?? {},
    sameAsEnglish,
  }));
}

function listMissing(language: Language) {
  const missing = compared(language, tablesOf('en')).map((table) => [table.namespace, missingTexts(table)]);
  console.log(JSON.stringify(Object.fromEntries(missing), null, 2));
}

const sorted = <Value>(table: Record<string, Value>) =>
  Object.fromEntries(Object.entries(table).sort(([a], [b]) => (a < b ? -1 : 1)));
const filtered = (table: Texts, isWanted: (key: string) => boolean) =>
  Object.fromEntries(Object.entries(table).filter(([key]) => isWanted(key)));
const mapTables = (tables: Tables, change: (table: Texts, namespace: string) => Texts) =>
  Object.fromEntries(Object.entries(tables).map(([namespace, table]) => [namespace, change(table, namespace)]));

/** The texts that only translations still have, with their last English wording. */
function unusedTexts(english: Tables) {
  const translations = languages.map((language) => ({ language, tables: tablesOf(language) }));
  return Object.entries(tablesOf('en')).flatMap(([namespace, table]) =>
    Object.entries(table).flatMap(([key, text]) => {
      const translated = translations.filter(({ tables }) => tables[namespace]?.[key] !== undefined);
      const isUnused = english[namespace]?.[key] === undefined && translated.length > 0;
      return isUnused ? [{ key, namespace, english: text, languages: translated.map(({ language }) => language) }] : [];
    }),
  );
}

function extract(check: boolean) {
  const write = (file: string, text: string) => {
    // A file with a new date would make the next start build the app again.
    if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
    if (check) problems.push(`${file} is out of date: run "npm run texts"`);
    else writeFileSync(file, text);
  };
  const writeTables = (language: string, name: string, tables: Tables | Texts) =>
    write(`translations/${language}/${name}.json`, `${JSON.stringify(tables, null, 2)}\n`);
  const writeMessages = (language: string, messages: Texts = {}) => {
    writeTables(language, 'messages', messages);
    write(`translations/${language}/compiledMessages.generated.ts`, compiledMessages(messages));
  };

  const placed = textsInSources();
  const english = englishTables(placed);
  const former = tablesOf('en');
  const unused = unusedTexts(english);
  const newTexts = placed.filter(({ namespace, key = '' }) => former[namespace]?.[key] === undefined);
  problems.push(...unused.map((text) => unusedTextProblem(text, newTexts)));
  const isUnused = (namespace: string, key: string) =>
    unused.some((text) => text.namespace === namespace && text.key === key);

  // An unused text stays until no language translates it, so that this tool can still name it.
  const kept = mapTables(former, (table, namespace) => filtered(table, (key) => isUnused(namespace, key)));
  const { messages, ...texts } = mapTables(sorted(english), (table, namespace) =>
    sorted({ ...table, ...kept[namespace] }),
  );
  writeTables('en', 'texts', texts);
  writeTables(
    'en',
    'plurals',
    mapTables(texts, (table) => filtered(table, (key) => pluralForm.test(key))),
  );
  writeMessages('en', messages);

  const englishTexts = new Set(Object.values(english).flatMap(Object.values));
  for (const language of languages) {
    const { messages: ownMessages, ...ownTexts } = mapTables(sorted(tablesOf(language)), sorted);
    writeTables(language, 'texts', ownTexts);
    writeMessages(language, ownMessages);
    for (const text of readJson(`translations/${language}/sameAsEnglish.json`))
      if (!englishTexts.has(text)) problems.push(`translations/${language}/sameAsEnglish.json: no text is "${text}"`);
    for (const table of compared(language, english)) {
      const file = `translations/${language}/${table.namespace === 'messages' ? 'messages' : 'texts'}.json`;
      const inUse = { ...table, texts: filtered(table.texts, (key) => !isUnused(table.namespace, key)) };
      problems.push(...tableProblems(inUse).map((problem) => `${file}: ${problem}`));
    }
  }
}

const language = languages.find((each) => each === rest[0]);
if (command === undefined) {
  writeKeys(sourceFiles());
  extract(false);
} else if (command === 'keys' && rest.length > 0) writeKeys(rest);
else if (command === 'extract') extract(rest.includes('--check'));
else if (command === 'missing' && language) listMissing(language);
else problems.push('npm run texts -- [keys <paths> | extract [--check] | missing <language>]');

for (const problem of new Set(problems)) console.error(problem);
process.exitCode = problems.length > 0 ? 1 : 0;
