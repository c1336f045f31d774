// The English texts live in the code, in the calls of `t` and `formatMessage`. A plain text has no key there: the build
// adds it (scripts/bundler/textKeys.js). Without a command this tool runs the first two:
//   keys <paths>      writes the key of each new text that needs one there: `t('#', { defaultValue_one: … })`,
//   extract           writes the English tables from the calls, and reports what is wrong or missing in each language,
//   extract --check   only reports, also what "extract" would write,
//   missing <lang>    lists what is still to be translated,
//   prune             deletes the translations that no code uses.
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import textKeys from '../scripts/bundler/textKeys';
import {
  baseOf,
  type Language,
  languages,
  missingProblem,
  missingTexts,
  pluralForm,
  type Texts,
  tableProblems,
} from './i18nChecks';
import { type PlacedText, type UnusedText, unusedTextProblems } from './i18nEdits';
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

const usage = "write the text as one string, and its values as an object: t('Hello {{name}}', { name })";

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
const sourceFiles = () =>
  [
    ...layers.flatMap(({ folder, standsAlone }) => (standsAlone ? [] : sourcesIn(folder))),
    ...sourcesIn('cloud'),
  ].sort();

const textsInSources = (): PlacedText[] =>
  sourceFiles().flatMap((file) => textsIn(file, readFileSync(file, 'utf8')).map((text) => ({ ...text, file })));

/** The English tables by namespace. */
function englishTables(texts: PlacedText[]) {
  const tables: Tables = {};
  for (const { file, key, isPlain, namespace, forms, start } of texts) {
    const place = `${file}:${start.line}`;
    if (key === undefined) {
      if (!computedKeys.includes(file)) problems.push(`${place}: ${usage}`);
      continue;
    }
    if (key === '#') {
      problems.push(`${place}: the text has no key yet: run "npm run texts"`);
      continue;
    }
    if (Object.keys(forms).length === 0) problems.push(`${place}: ${usage}`);
    if (isPlain && looksLikeKey(forms[''] ?? ''))
      problems.push(`${place}: "${forms['']}" looks like a key: add its English text as "defaultValue"`);
    if (isPlain && /\{\{\s*count\b/.test(forms[''] ?? ''))
      problems.push(`${place}: write t('#', { count, defaultValue_one: '…', defaultValue_other: '…' })`);
    tables[namespace] ??= {};
    const table = tables[namespace];
    for (const [form, text] of Object.entries(forms)) {
      const entry = key + form;
      if ((table[entry] ?? text) !== text)
        problems.push(
          `${place}: ${entry} is the key of "${table[entry]}": name another, as in t('greeting', { defaultValue: 'Hello' })`,
        );
      table[entry] = text;
    }
  }
  return tables;
}

/** The tables with a file of their own: the social screens' messages, and the texts of the stand-in server. */
const ownFiles = ['messages', 'cloud'];

/** The tables of the app that `cloud/texts.ts` reads too. */
const sharedTables = ['translation', 'ovraapps-social', 'track-tile-ui'];

/** The tables of one language by namespace. */
const tablesOf = (language: Language | 'en'): Tables => ({
  ...readJson(`translations/${language}/texts.json`),
  ...Object.fromEntries(ownFiles.map((name) => [name, readJson(`translations/${language}/${name}.json`)])),
});

/** Each table of a language beside the English one. */
function compared(language: Language, english: Tables) {
  const texts = tablesOf(language);
  return Object.entries(english).map(([namespace, table]) => ({
    language,
    namespace,
    english: table,
    texts: texts[namespace] ?? {},
  }));
}

/** What a language lacks of each table. */
function missingIn(language: Language, english: Tables): Tables {
  const tables = compared(language, english);
  const missing: Tables = Object.fromEntries(tables.map((table) => [table.namespace, missingTexts(table)]));
  // The stand-in also uses the app's translations.
  const shared = new Set(
    tables.flatMap(({ namespace, english: wordings, texts }) =>
      sharedTables.includes(namespace) ? Object.keys(texts).flatMap((key) => wordings[key] ?? []) : [],
    ),
  );
  return { ...missing, cloud: filtered(missing.cloud ?? {}, (key) => !shared.has(english.cloud?.[key] ?? '')) };
}

const sorted = <Value>(table: Record<string, Value>) =>
  Object.fromEntries(Object.entries(table).sort(([a], [b]) => (a < b ? -1 : 1)));
const filtered = (table: Texts, isWanted: (key: string) => boolean) =>
  Object.fromEntries(Object.entries(table).filter(([key]) => isWanted(key)));
const mapTables = (tables: Tables, change: (table: Texts, namespace: string) => Texts) =>
  Object.fromEntries(Object.entries(tables).map(([namespace, table]) => [namespace, change(table, namespace)]));

/** Writes a file, or with `--check` only reports that it differs. */
function write(file: string, text: string) {
  // A file with a new date would make the next start build the app again.
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  if (rest.includes('--check')) problems.push(`${file} is out of date: run "npm run texts"`);
  else writeFileSync(file, text);
}

const writeJson = (language: string, name: string, tables: Tables | Texts) =>
  write(`translations/${language}/${name}.json`, `${JSON.stringify(tables, null, 2)}\n`);

function writeTables(language: string, { messages = {}, cloud = {}, ...texts }: Tables) {
  writeJson(language, 'texts', texts);
  writeJson(language, 'messages', messages);
  writeJson(language, 'cloud', cloud);
  write(`translations/${language}/compiledMessages.generated.ts`, compiledMessages(messages));
}

/** Whether the code uses a key, or another form of the same plural. */
function usageOf(english: Tables) {
  const used = mapTables(english, (table) => Object.fromEntries(Object.keys(table).map((key) => [baseOf(key), key])));
  return (namespace: string, key: string) => used[namespace]?.[baseOf(key)] !== undefined;
}

/** Deletes the translations that no code uses. */
function prune(english: Tables) {
  const isUsed = usageOf(english);
  for (const language of languages) {
    const tables = tablesOf(language);
    writeTables(
      language,
      mapTables(tables, (table, namespace) => filtered(table, (key) => isUsed(namespace, key))),
    );
  }
}

/** The texts that only translations still have, by namespace and key. */
function unusedTexts(english: Tables, former: Tables) {
  const isUsed = usageOf(english);
  const unused = new Map<string, UnusedText>();
  for (const translations of languages.map(tablesOf))
    for (const [namespace, table] of Object.entries(translations))
      for (const key of Object.keys(table).filter((each) => !isUsed(namespace, each))) {
        const english = former[namespace]?.[key] ?? former[namespace]?.[`${baseOf(key)}_other`] ?? key;
        unused.set(`${namespace} ${key}`, { key, namespace, english });
      }
  return unused;
}

function extract(english: Tables, placed: PlacedText[]) {
  const former = tablesOf('en');
  const unused = unusedTexts(english, former);
  const missing = languages.map((language) => missingIn(language, english));
  const newTexts = placed.filter(({ namespace, key = '' }) => missing.some((tables) => tables[namespace]?.[key]));
  problems.push(...unusedTextProblems([...unused.values()], newTexts));

  // The English wording of an unused text stays until no language translates it, so that this tool can name it.
  const kept = mapTables(former, (table, namespace) => filtered(table, (key) => unused.has(`${namespace} ${key}`)));
  const tables = mapTables(sorted(english), (table, namespace) => sorted({ ...table, ...kept[namespace] }));
  const { messages: _, cloud: __, ...texts } = tables;
  writeTables('en', tables);
  writeJson(
    'en',
    'plurals',
    mapTables(texts, (table) => filtered(table, (key) => pluralForm.test(key))),
  );

  for (const language of languages) {
    writeTables(language, mapTables(sorted(tablesOf(language)), sorted));
    for (const table of compared(language, english)) {
      const name = ownFiles.includes(table.namespace) ? table.namespace : 'texts';
      const file = `translations/${language}/${name}.json`;
      const inUse = { ...table, texts: filtered(table.texts, (key) => !unused.has(`${table.namespace} ${key}`)) };
      problems.push(...tableProblems(inUse).map((problem) => `${file}: ${problem}`));
    }
  }
  // An edited text lacks its translations only until its call names the old key.
  if (unused.size === 0)
    problems.push(...languages.flatMap((language, index) => missingProblem(language, missing[index])));
}

/** Without the texts that can't be read, their translations would seem to be unused. */
function withTexts(run: (english: Tables, placed: PlacedText[]) => void) {
  const placed = textsInSources();
  const english = englishTables(placed);
  if (problems.length === 0) run(english, placed);
}

const language = languages.find((each) => each === rest[0]);
if (command === undefined) {
  writeKeys(sourceFiles());
  withTexts(extract);
} else if (command === 'keys' && rest.length > 0) writeKeys(rest);
else if (command === 'extract') withTexts(extract);
else if (command === 'prune')
  withTexts((english, placed) => {
    prune(english);
    extract(english, placed);
  });
else if (command === 'missing' && language)
  withTexts((english) => console.log(JSON.stringify(missingIn(language, english), null, 2)));
else problems.push('npm run texts -- [keys <paths> | extract [--check] | missing <language> | prune]');

for (const problem of new Set(problems)) console.error(problem);
process.exitCode = problems.length > 0 ? 1 : 0;
