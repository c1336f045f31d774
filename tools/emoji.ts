// Generates the keyboard's emoji data, by category: node --import tsx tools/emoji.ts
// An entry has only code points, name and keywords, because emojibase-data's own files are five times as large.
import { writeFileSync } from 'node:fs';
import emojis from 'emojibase-data/en/data.json';
import names from 'emojibase-data/en/shortcodes/iamcal.json';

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

const rowsOf = (groups: (number | undefined)[]) =>
  emojis
    .filter(({ group, version }) => groups.includes(group) && version <= newestVersion)
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
    .map(({ emoji, hexcode, label, tags = [] }) => {
      const unified = Array.from(standardForm(emoji), (character) =>
        character.codePointAt(0)?.toString(16).toUpperCase(),
      ).join('-');
      const name = [names[hexcode] ?? label.replaceAll(' ', '_')].flat()[0];
      // The search matches prefixes, and "germany" should find "flag: germany".
      const title = label.toLowerCase().replace(/^flag: /, '');
      return [unified, ...new Set([name, title, ...tags])].join('|');
    });

const table = Object.fromEntries(Object.entries(categories).map(([name, groups]) => [name, rowsOf(groups)]));
writeFileSync('common/social-ui/emoji/emojis.json', `${JSON.stringify(table, null, 2)}\n`);
