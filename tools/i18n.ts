// The English texts are in the code, in the calls of `t` and `formatMessage`. A plain text has no key there: the build
// adds it (scripts/bundler/textKeys.js). The tables in translations/ hold all languages by key. `npm run texts` writes
// the English tables and moves the translations of edited texts to their new keys. In the code it only replaces the `#`
// of new texts that need a written key. It then reports what is wrong or missing in each language. Its options:
//   --check           only reports, also that the command has something to write,
//   missing <lang>    lists what is still to be translated,
//   prune             also deletes the translations that no code uses.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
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
import { findEdits, withNewKeys } from './i18nEdits';
import { compiledMessages } from './i18nMessages';
import { type SourceText, textsOf, withKeys } from './i18nTexts';
import { layers } from './layers';
import { filesIn } from './projectFiles';

type Tables = Record<string, Texts>;

const readJson = (file: string) => JSON.parse(readFileSync(file, 'utf8'));
/** These files compute their keys, so this tool can't extract their texts. */
const computedKeys = ['core/i18n/i18nInstance.ts', 'track-tile/texts/unitDisplay.ts'];
const [command, ...rest] = process.argv.slice(2);
const mayWrite = command === undefined || command === 'prune';
const problems: string[] = [];

const usage = "write the text as one string, and its values as an object: t('Hello {{name}}', { name })";

/** "post-error" or "noExperts", but not "Error" or "Pre-diabetes". */
const looksLikeKey = (text: string) => /^([a-z]\w*([-._]\w+)+|[a-z]+[A-Z]\w*)$/.test(text);

const sourcesIn = (folder: string) =>
  filesIn(folder).filter((file) => /\.tsx?$/.test(file) && !/\.(test|kit|screens|generated)\.tsx?$/.test(file));

/** Without the starter kit: its texts belong into the tables of the apps that are built from it. */
const sourceFiles = () =>
  [
    ...layers.flatMap(({ folder, standsAlone }) => (standsAlone ? [] : sourcesIn(folder))),
    ...sourcesIn('cloud'),
  ].sort();

type PlacedText = SourceText & { file: string };

function textsIn(file: string): PlacedText[] {
  const source = readFileSync(file, 'utf8');
  try {
    const keyed = mayWrite ? withKeys(file, source) : source;
    if (keyed !== source) writeFileSync(file, keyed);
    return textsOf(file, keyed).map((text) => ({ ...text, file }));
  } catch (error) {
    problems.push(`${file}: ${error}`);
    return [];
  }
}

/** The English tables by namespace. */
function englishTables(texts: PlacedText[]) {
  const tables: Tables = {};
  for (const { file, key, isPlain, namespace, forms, start } of texts) {
    const place = `${file}:${start.line}`;
    if (key === undefined || Object.keys(forms).length === 0) {
      if (!computedKeys.includes(file)) problems.push(`${place}: ${usage}`);
      continue;
    }
    if (key === '#') {
      problems.push(`${place}: the text has no key yet: run "npm run texts"`);
      continue;
    }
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

const sorted = <Value>(table: Record<string, Value>) =>
  Object.fromEntries(Object.entries(table).sort(([a], [b]) => (a < b ? -1 : 1)));
const mapTables = (tables: Tables, change: (table: Texts, namespace: string) => Texts): Tables =>
  Object.fromEntries(Object.entries(tables).map(([namespace, table]) => [namespace, change(table, namespace)]));
const filtered = (tables: Tables, isWanted: (namespace: string, key: string) => boolean) =>
  mapTables(tables, (table, namespace) =>
    Object.fromEntries(Object.entries(table).filter(([key]) => isWanted(namespace, key))),
  );

const has = (tables: Tables, namespace: string, key: string) => tables[namespace]?.[key] !== undefined;

/** The tables with a file of their own: the social screens' messages, and the texts of the stand-in server. */
const ownFiles = ['messages', 'cloud'];

/** The tables of the app that `cloud/texts.ts` reads too. */
const sharedTables = ['translation', 'ovraapps-social', 'track-tile-ui'];

/** The tables of one language by namespace. */
const tablesOf = (language: Language | 'en'): Tables => ({
  ...readJson(`translations/${language}/texts.json`),
  ...Object.fromEntries(ownFiles.map((name) => [name, readJson(`translations/${language}/${name}.json`)])),
});

function write(file: string, text: string) {
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  if (mayWrite) writeFileSync(file, text);
  else problems.push('The tables in translations/ are out of date: run "npm run texts"');
}

const writeJson = (language: string, name: string, tables: Tables | Texts) =>
  write(`translations/${language}/${name}.json`, `${JSON.stringify(tables, null, 2)}\n`);

function writeTables(language: Language | 'en', tables: Tables) {
  const { messages = {}, cloud = {}, ...texts } = mapTables(sorted(tables), sorted);
  writeJson(language, 'texts', texts);
  writeJson(language, 'messages', messages);
  writeJson(language, 'cloud', cloud);
  write(`translations/${language}/compiledMessages.generated.ts`, compiledMessages(messages));
  if (language === 'en')
    writeJson(
      language,
      'plurals',
      filtered(texts, (_, key) => pluralForm.test(key)),
    );
}

type Translation = { language: Language; tables: Tables };

/** Each table of a language beside the English one. */
const compared = ({ language, tables }: Translation, english: Tables) =>
  Object.entries(english).map(([namespace, table]) => ({
    language,
    namespace,
    english: table,
    texts: tables[namespace] ?? {},
  }));

/** What a language lacks of each table. */
function missingIn(translation: Translation, english: Tables): Tables {
  const tables = compared(translation, english);
  const missing: Tables = Object.fromEntries(tables.map((table) => [table.namespace, missingTexts(table)]));
  // The stand-in also uses the app's translations.
  const shared = new Set(
    tables.flatMap(({ namespace, english: wordings, texts }) =>
      sharedTables.includes(namespace) ? Object.keys(texts).flatMap((key) => wordings[key] ?? []) : [],
    ),
  );
  return filtered(missing, (namespace, key) => namespace !== 'cloud' || !shared.has(english.cloud?.[key] ?? ''));
}

/** Lists the texts whose translations were made for another English wording. */
function reportEdits(former: Tables, english: Tables) {
  const edits = Object.entries(english).flatMap(([namespace, table]) =>
    Object.entries(table).flatMap(([key, text]) => {
      const old = former[namespace]?.[key] ?? text;
      return old === text ? [] : `  ${key}: ${JSON.stringify(old)} is now ${JSON.stringify(text)}\n`;
    }),
  );
  if (edits.length > 0)
    console.log(
      `The English of these texts has changed. Check in translations/, by key, that the other languages still fit:\n\n${edits.join('')}`,
    );
}

function reportUnused(unused: Tables) {
  const texts = Object.values(unused).flatMap((table) =>
    Object.entries(table).map(([key, text]) => `  ${key}: ${JSON.stringify(text)}\n`),
  );
  if (texts.length > 0)
    problems.push(
      `No code uses these texts any more. Copy the translations that a new text can use, then run "npm run texts prune":\n\n${texts.join('')}`,
    );
}

/** Brings the tables up to date with the English texts in the code, and reports what is left to do. */
function update(english: Tables) {
  const former = tablesOf('en');
  const translations = languages.map((language) => ({ language, tables: tablesOf(language) }));
  const isUsed = (namespace: string, key: string) =>
    has(english, namespace, key) || has(english, namespace, `${baseOf(key)}_other`);
  const isTranslated = (namespace: string, key: string) =>
    translations.some(({ tables }) => has(tables, namespace, key));
  const unused = filtered(former, (...text) => isTranslated(...text) && !isUsed(...text));

  // The English table already has a new text if this tool has run since, but then its translations are missing.
  const missing = translations.map((translation) => missingIn(translation, english));
  const isNew = (namespace: string, key: string) =>
    !has(former, namespace, key) || missing.some((tables) => has(tables, namespace, key));
  const added = filtered(english, (...text) => isNew(...text) && !isTranslated(...text));
  const edits = mapTables(unused, (table, namespace) => findEdits(table, added[namespace] ?? {}));
  const updated = (tables: Tables) => {
    const moved = mapTables(tables, (table, namespace) => withNewKeys(table, edits[namespace] ?? {}));
    return command === 'prune' ? filtered(moved, isUsed) : moved;
  };

  // The English wording of an unused text stays until no language translates it, so that this tool can name it.
  const kept = filtered(updated(unused), (namespace, key) => !isUsed(namespace, key));
  const wordings = mapTables(english, (table, namespace) => ({ ...table, ...kept[namespace] }));
  writeTables('en', wordings);
  if (mayWrite) reportEdits(updated(former), english);
  reportUnused(kept);

  for (const { language, tables } of translations) {
    const translation = { language, tables: updated(tables) };
    writeTables(language, translation.tables);
    for (const table of compared(translation, wordings)) {
      const file = `translations/${language}/${ownFiles.includes(table.namespace) ? table.namespace : 'texts'}.json`;
      problems.push(...tableProblems(table).map((problem) => `${file}: ${problem}`));
    }
    problems.push(...missingProblem(language, missingIn(translation, english)));
  }
}

const texts = sourceFiles().flatMap(textsIn);
const english = englishTables(texts);
const language = languages.find((each) => each === rest[0]);
// Without the texts that can't be read, their translations would seem to be unused.
if (problems.length === 0) {
  if (mayWrite || command === '--check') update(english);
  else if (command === 'missing' && language)
    console.log(JSON.stringify(missingIn({ language, tables: tablesOf(language) }, english), null, 2));
  else problems.push('npm run texts -- [--check | missing <language> | prune]');
}

for (const problem of new Set(problems)) console.error(problem);
process.exitCode = problems.length > 0 ? 1 : 0;
