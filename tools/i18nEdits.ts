import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import type { SourceText } from './i18nTexts';

/** A text that no code uses any more, although some languages translate it. */
export type UnusedText = { key: string; namespace: string; english: string; languages: string[] };
export type PlacedText = SourceText & { file: string };

const pairsOf = (text: string) => new Set([...text.toLowerCase()].map((letter, index, all) => letter + all[index + 1]));

/** From 0 to 1: the share of letter pairs that two texts have in common. */
function similarity(one: string, other: string) {
  const [pairs, others] = [pairsOf(one), pairsOf(other)];
  return (2 * [...pairs].filter((pair) => others.has(pair)).length) / (pairs.size + others.size);
}

/** The lines of a file that change when a plain text's call names its key: `t('3d21…', { defaultValue: 'Error' })`. */
function linesWithKey({ file, start, end }: PlacedText, key: string) {
  const source = readFileSync(file, 'utf8');
  const [text, rest] = [source.slice(start.index, end.index), source.slice(end.index)];
  const options = rest.match(/^\s*,\s*\{/)?.[0];
  const english = `'${key}', { defaultValue: ${text}`;
  const changed = source.slice(0, start.index) + english + (options ? `,${rest.slice(options.length)}` : ` }${rest}`);
  const biome = ['node_modules/@biomejs/biome/bin/biome', 'format', `--stdin-file-path=${file}`];
  const after = execFileSync(process.execPath, biome, { input: changed, encoding: 'utf8' }).split('\n');
  const before = source.split('\n');
  const first = after.findIndex((line, index) => line !== before[index]);
  const sameAtEnd = [...after].reverse().findIndex((line, index) => line !== before.at(-1 - index));
  return { first: first + 1, last: before.length - sameAtEnd, lines: after.slice(first, after.length - sameAtEnd) };
}

/**
 * Explains how to keep the translations of an unused text. An edited English text has a new key, so its translations
 * would be lost unless the code names the old one.
 */
export function unusedTextProblem({ key, namespace, english, languages }: UnusedText, newTexts: PlacedText[]) {
  const candidates = newTexts
    .filter((text) => text.isPlain && text.namespace === namespace)
    .map((text) => ({ text, score: similarity(english, text.forms[''] ?? '') }));
  const [nearest] = candidates.sort((a, b) => b.score - a.score);
  const unused = `No code uses "${english}" any more. Its key is ${key}, and these languages translate it: ${languages.join(', ')}.`;
  const removal = 'remove the key from their tables.';
  if (!nearest) return `${unused} If it isn't needed, ${removal}`;
  const { first, last, lines } = linesWithKey(nearest.text, key);
  const place = `${nearest.text.file}:${first}${last > first ? ` to ${last}` : ''}`;
  return `${unused}\nIf you edited the text, write this at ${place} to keep its translations:\n\n${lines.join('\n')}\n\nOtherwise ${removal}`;
}
