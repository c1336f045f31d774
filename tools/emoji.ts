// Generates the keyboard's emoji data, by category, and the keywords of other languages:
// node --import tsx tools/emoji.ts
// An entry has only code points, name and keywords, because emojibase-data's own files are five times as large.
import { writeFileSync } from 'node:fs';
import german from 'emojibase-data/de/data.json';
import emojis from 'emojibase-data/en/data.json';
import names from 'emojibase-data/en/shortcodes/iamcal.json';
import spanish from 'emojibase-data/es/data.json';
import french from 'emojibase-data/fr/data.json';
import portuguese from 'emojibase-data/pt/data.json';
import { searchable } from '@/common/social-ui/emoji/searchable';

const folder = 'common/social-ui/emoji';

const categories = {
  smileys: [0, 1],
  animals: [3],
  food: [4],
  activities: [6],
  travel: [5],
  objects: [7],
  symbols: [8],
  flags: [9],
};
// A phone from 2021 shows an empty box for any newer emoji.
const newestVersion = 14;

// The data appends a variation selector to "👍" and others that need none. A reaction is compared as a string, so that
// form would be counted apart from the standard one.
const standardForm = (emoji: string) => (/^\p{RGI_Emoji}$/v.test(emoji) ? emoji : emoji.replace(/\uFE0F$/, ''));

const codePoints = (emoji: string) =>
  Array.from(standardForm(emoji), (character) => character.codePointAt(0)?.toString(16).toUpperCase()).join('-');

const inGroups = (groups: (number | undefined)[]) =>
  emojis
    .filter(({ group, version }) => groups.includes(group) && version <= newestVersion)
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0));

/** The search matches prefixes, and "germany" should find "flag: Germany". */
const keywordsOf = ({ group, label, tags = [] }: Pick<(typeof emojis)[number], 'group' | 'label' | 'tags'>) =>
  [categories.flags.includes(group ?? -1) ? label.replace(/^.*?: /, '') : label, ...tags].map(searchable);

const entry = (emoji: string, words: string[]) => [codePoints(emoji), ...new Set(words)].join('|');

function write(name: string, content: object) {
  writeFileSync(`${folder}/${name}.json`, `${JSON.stringify(content, null, 2)}\n`);
}

const rowsOf = (groups: (number | undefined)[]) =>
  inGroups(groups).map((row) => {
    const name = [names[row.hexcode] ?? row.label.replaceAll(' ', '_')].flat()[0] ?? '';
    return entry(row.emoji, [name, ...keywordsOf(row)]);
  });
write('emojis', Object.fromEntries(Object.entries(categories).map(([name, groups]) => [name, rowsOf(groups)])));

for (const [language, translated] of Object.entries({ de: german, es: spanish, fr: french, pt: portuguese })) {
  const byCode = new Map(translated.map((row) => [row.hexcode, row]));
  const rows = inGroups(Object.values(categories).flat()).flatMap(({ emoji, hexcode }) => {
    const row = byCode.get(hexcode);
    return row ? entry(emoji, keywordsOf(row)) : [];
  });
  write(`keywords/${language}`, rows);
}
