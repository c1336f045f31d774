// The English texts live in the code, in the `t()` calls. Without a command this tool runs the first two:
//   keys <paths>      writes the key of each new text, `t('#', …)`,
//   extract           writes the English tables from the calls,
//   extract --check   only compares, and reports errors in each language's table,
//   missing <lang>    lists what is still to be translated,
//   unused <lang>     lists the translations that no code uses.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { posix } from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import { argumentsOf, compiledMessages } from './i18nMessages.mjs';
import { textsOf } from './i18nTexts.mjs';
import { layers } from './layers.mjs';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));
const { computedKeys, keysWithSeveralTexts } = readJson('tools/i18nExceptions.json');
const languages = ['ar', 'de', 'es', 'fr', 'pt', 'tr'];
const [command, ...rest] = process.argv.slice(2);
const problems = [];

/** Computed once: a text keeps its key even when the English is edited later. */
function keyOf(text) {
  const singleBraces = text.replace(/\{\{\s*/g, '{').replace(/\s*\}\}/g, '}');
  return createHash('md5').update(singleBraces).digest('hex');
}

function textsIn(file, source) {
  try {
    return textsOf(file, source);
  } catch (error) {
    problems.push(`${file}: ${error.message}`);
    return [];
  }
}

function writeKeys(paths) {
  for (const file of paths.flatMap((path) => (statSync(path).isDirectory() ? filesIn(path) : path))) {
    let source = readFileSync(file, 'utf8');
    const found = textsIn(file, source);
    for (const { key, forms, start, end } of found.filter((text) => text.key === '#').reverse()) {
      const text = forms[''] ?? forms._other;
      if (text === undefined) problems.push(`${file}: ${key} has no English text`);
      else source = source.slice(0, start) + source.slice(start, end).replace('#', keyOf(text)) + source.slice(end);
    }
    if (found.some((text) => text.key === '#')) writeFileSync(file, source);
  }
}

const filesIn = (folder) =>
  readdirSync(folder, { recursive: true })
    .map((file) => posix.join(folder, file))
    .filter((file) => /\.tsx?$/.test(file) && !/\.(test|kit|screens|generated)\.tsx?$/.test(file));

/** Without the starter kit: its texts belong into the tables of the apps that are built from it. */
const sourceFiles = () =>
  layers.flatMap(({ folder, standsAlone }) => (standsAlone || !existsSync(folder) ? [] : filesIn(folder))).sort();

/** The English tables by namespace, extracted from the calls. */
function englishTables() {
  const tables = {};
  for (const file of sourceFiles()) {
    for (const { key, namespace, forms, line } of textsIn(file, readFileSync(file, 'utf8'))) {
      const place = `${file}:${line}`;
      if (key === undefined) {
        if (!computedKeys.includes(file)) problems.push(`${place}: the key isn't a literal`);
        continue;
      }
      if (key === '#') {
        problems.push(`${place}: the text has no key yet: run "npm run texts"`);
        continue;
      }
      if (Object.keys(forms).length === 0) problems.push(`${place}: ${key} has no English text`);
      tables[namespace] ??= {};
      const table = tables[namespace];
      for (const [form, text] of Object.entries(forms)) {
        const entry = key + form;
        const chosen = keysWithSeveralTexts[entry] ?? text;
        if ((table[entry] ?? chosen) !== chosen)
          problems.push(`${place}: ${entry} is "${table[entry]}" elsewhere: give this text a key of its own`);
        table[entry] = chosen;
      }
    }
  }
  return tables;
}

const pluralForm = /_(zero|one|two|few|many|other)$/;
const marksOf = (text) => (text.match(/\{\{[^}]*\}\}|<\/?\w+>/g) ?? []).map((mark) => mark.replace(/\s/g, '')).sort();

/** The English text for a key of another language, which may have plural forms that English lacks. */
function englishOf(key, texts = {}) {
  const base = key.replace(pluralForm, '');
  return texts[key] ?? texts[base] ?? texts[`${base}_other`];
}

function checkLanguage(file, english) {
  for (const [namespace, table] of Object.entries(readJson(file))) {
    for (const [key, text] of Object.entries(table)) {
      const reference = englishOf(key, english[namespace]);
      // A translation may be added before the screen that uses it, and a plural form may spell out its number.
      if (reference === undefined || pluralForm.test(key)) continue;
      if (!isDeepStrictEqual(marksOf(text), marksOf(reference)))
        problems.push(`${file}: ${key} has other placeholders or tags than "${reference}"`);
    }
  }
}

const tablesOf = (language) => readJson(`translations/${language}/texts.json`);

function list(tables, isWanted) {
  const wanted = mapTables(tables, (texts, namespace) => texts.filter(([key]) => isWanted(key, namespace)));
  console.log(JSON.stringify(wanted, null, 2));
}

function listMissing(language) {
  const translated = tablesOf(language);
  list(tablesOf('en'), (key, namespace) => !Object.hasOwn(translated[namespace] ?? {}, key));
}

function listUnused(language) {
  const english = tablesOf('en');
  list(tablesOf(language), (key, namespace) => englishOf(key, english[namespace]) === undefined);
}

function checkMessages(language, messages, english) {
  const place = `translations/${language}/messages.json`;
  for (const [id, text] of Object.entries(messages)) {
    if (english[id] === undefined) problems.push(`${place}: there is no English ${id}`);
    else if (!isDeepStrictEqual(argumentsOf(text), argumentsOf(english[id])))
      problems.push(`${place}: ${id} has other arguments than "${english[id]}"`);
  }
}

const mapTables = (tables, change) =>
  Object.fromEntries(
    Object.entries(tables).map(([name, table]) => [name, Object.fromEntries(change(Object.entries(table), name))]),
  );

function extract(check) {
  const write = (file, text) => {
    if (!check) writeFileSync(file, text);
    else if (!existsSync(file) || readFileSync(file, 'utf8') !== text)
      problems.push(`${file} is out of date: run "npm run texts"`);
  };
  const ascending = ([a], [b]) => (a < b ? -1 : 1);
  const english = mapTables(Object.fromEntries(Object.entries(englishTables()).sort(ascending)), (texts) =>
    texts.sort(ascending),
  );
  const plurals = mapTables(english, (texts) => texts.filter(([key]) => pluralForm.test(key)));
  write('translations/en/texts.json', `${JSON.stringify(english, null, 2)}\n`);
  write('translations/en/plurals.json', `${JSON.stringify(plurals, null, 2)}\n`);
  const englishMessages = readJson('translations/en/messages.json');
  for (const language of ['en', ...languages]) {
    const messages = readJson(`translations/${language}/messages.json`);
    checkMessages(language, messages, englishMessages);
    write(`translations/${language}/compiledMessages.generated.ts`, compiledMessages(messages));
  }
  for (const language of languages) checkLanguage(`translations/${language}/texts.json`, english);
}

if (command === undefined) {
  writeKeys(sourceFiles());
  extract(false);
} else if (command === 'keys' && rest.length > 0) writeKeys(rest);
else if (command === 'extract') extract(rest.includes('--check'));
else if (command === 'missing' && languages.includes(rest[0])) listMissing(rest[0]);
else if (command === 'unused' && languages.includes(rest[0])) listUnused(rest[0]);
else problems.push('node tools/i18n.mjs [keys <paths> | extract [--check] | missing <language> | unused <language>]');

for (const problem of new Set(problems)) console.error(problem);
process.exitCode = problems.length > 0 ? 1 : 0;
