// Writes the emoji of the keyboard, by category: node tools/emoji.mjs
// Each is code points, name and search words; the package's own files are five times as large.
import { writeFileSync } from 'node:fs';
import emojis from 'emojibase-data/en/data.json' with { type: 'json' };
import names from 'emojibase-data/en/shortcodes/iamcal.json' with { type: 'json' };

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
// A phone of 2021 draws an empty box for anything newer.
const newestVersion = 14;

const rowsOf = (groups) =>
  emojis
    .filter(({ group, version }) => groups.includes(group) && version <= newestVersion)
    .sort((one, other) => one.order - other.order)
    .map(({ emoji, hexcode, label, tags = [] }) => {
      const unified = Array.from(emoji, (character) => character.codePointAt(0).toString(16).toUpperCase()).join('-');
      const name = [names[hexcode] ?? label.replaceAll(' ', '_')].flat()[0];
      // The search goes by the beginnings of words: "flag: germany" is to be found by "germany".
      const title = label.toLowerCase().replace(/^flag: /, '');
      return [unified, ...new Set([name, title, ...tags])].join('|');
    });

const table = Object.fromEntries(Object.entries(categories).map(([name, groups]) => [name, rowsOf(groups)]));
writeFileSync('common/social-ui/emoji/emojis.json', `${JSON.stringify(table, null, 2)}\n`);
