import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { baseOf, pluralForm } from './i18nChecks';
import type { SourceText } from './i18nTexts';

/** A text that no code uses any more, although some languages translate it. */
export type UnusedText = { key: string; namespace: string; english: string };
export type PlacedText = SourceText & { file: string };

const pairsOf = (text: string) => new Set([...text.toLowerCase()].map((letter, index, all) => letter + all[index + 1]));

/** From 0 to 1: the share of letter pairs that two texts have in common. */
function similarity(one: string, other: string) {
  const [pairs, others] = [pairsOf(one), pairsOf(other)];
  return (2 * [...pairs].filter((pair) => others.has(pair)).length) / (pairs.size + others.size);
}

/** Takes each unused text for the former wording of one new text, which can occur in several places. */
function findEdits(unused: UnusedText[], newTexts: PlacedText[]) {
  const candidates = unused
    .filter(({ key }) => !pluralForm.test(key))
    .flatMap((former) =>
      newTexts
        .filter((text) => text.isPlain && text.namespace === former.namespace)
        .map((text) => ({ former, text, score: similarity(former.english, text.forms[''] ?? '') })),
    );
  const edits: typeof candidates = [];
  for (const candidate of candidates.sort((a, b) => b.score - a.score)) {
    const { former, text } = candidate;
    if (edits.every((edit) => (edit.former === former) === (edit.text.key === text.key))) edits.push(candidate);
  }
  // A longer call moves the lines below it, so the last place of a file comes first.
  return edits.sort(({ text: a }, { text: b }) => a.file.localeCompare(b.file) || b.start.index - a.start.index);
}

/** The lines of a file that change when a plain text's call names its key: `t('3d21…', { defaultValue: 'Error' })`. */
function linesWithKey({ file, start, end }: PlacedText, key: string) {
  const source = readFileSync(file, 'utf8');
  const [text, rest] = [source.slice(start.index, end.index), source.slice(end.index)];
  const options = rest.match(/^\s*,\s*\{/)?.[0];
  const english = `'${key}', { defaultValue: ${text}`;
  const changed = source.slice(0, start.index) + english + (options ? `,${rest.slice(options.length)}` : ` }${rest}`);
  const biome = ['node_modules/@biomejs/biome/bin/biome', 'format', `--stdin-file-path=${file}`];
  const formatted = execFileSync(process.execPath, biome, { input: changed, encoding: 'utf8' });

  // Formatting can change other parts of the file too. So compare only what is around the text, between the nearest
  // lines that both versions have once.
  const [before, after] = [source.split('\n'), formatted.split('\n')];
  const isUnique = (line: string) => [before, after].every((all) => all.filter((each) => each === line).length === 1);
  const above = before.slice(0, start.line - 1).findLast(isUnique);
  const below = before.slice(end.line).find(isUnique);
  const startIn = (lines: string[]) => (above === undefined ? 0 : lines.indexOf(above) + 1);
  const around = (lines: string[]) =>
    lines.slice(startIn(lines), below === undefined ? undefined : lines.indexOf(below));
  const [old, lines] = [around(before), around(after)];
  const sameAtStart = lines.findIndex((line, index) => line !== old[index]);
  const sameAtEnd = lines.toReversed().findIndex((line, index) => line !== old.at(-1 - index));
  return {
    first: startIn(before) + sameAtStart + 1,
    last: startIn(before) + old.length - sameAtEnd,
    lines: lines.slice(sameAtStart, lines.length - sameAtEnd),
  };
}

/**
 * Explains what to do about unused texts. An edited English text has a new key, so its translations would be lost unless
 * the code names the old one.
 */
export function unusedTextProblems(unused: UnusedText[], newTexts: PlacedText[]) {
  if (unused.length === 0) return [];
  const list = new Set(unused.map(({ key, english }) => `  ${baseOf(key)}: ${JSON.stringify(english)}\n`));
  const edits = findEdits(unused, newTexts).map(({ former, text }) => {
    const { first, last, lines } = linesWithKey(text, former.key);
    const place = `${text.file}:${first}${last > first ? ` to ${last}` : ''}`;
    const change = `${JSON.stringify(former.english)} to ${JSON.stringify(text.forms[''])}`;
    return `If you changed ${change}, keep its translations by writing this at ${place}:\n\n${lines.join('\n')}\n`;
  });
  return [
    `No code uses these texts any more, but they are still translated:\n\n${[...list].join('')}`,
    ...edits,
    `If you deleted a text, run "npm run texts prune"${edits.length > 0 ? ' after that' : ''} to delete its translations.\n`,
  ];
}
