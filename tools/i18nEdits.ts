import { baseOf, type Texts } from './i18nChecks';

/** All groups of three characters in a text. */
function partsOf(text: string) {
  const padded = ` ${text.toLowerCase()} `;
  return new Set(Array.from({ length: padded.length - 2 }, (_, index) => padded.slice(index, index + 3)));
}

/** From 0 to 1: how many parts two texts have in common. */
function similarity(one: string, other: string) {
  const [parts, others] = [partsOf(one), partsOf(other)];
  return (2 * [...parts].filter((part) => others.has(part)).length) / (parts.size + others.size);
}

/** Rather too high than too low: a translation that isn't found is reported as missing, but a wrong one reaches users. */
const leastSimilarity = 0.5;

/** "_one" and the like, or nothing for a plain text. */
const formOf = (key: string) => key.slice(baseOf(key).length);

/**
 * An edited text has a new key, so its translations seem to belong to a text that no code uses. Takes each of these for
 * the former wording of the new text that is most similar to it. Returns the new keys by the old ones, without forms.
 */
export function findEdits(unused: Texts, added: Texts) {
  const candidates = Object.entries(unused).flatMap(([oldKey, former]) =>
    Object.entries(added)
      .filter(([newKey]) => formOf(newKey) === formOf(oldKey))
      .map(([newKey, text]) => ({ from: baseOf(oldKey), to: baseOf(newKey), score: similarity(former, text) })),
  );
  const edits: Texts = {};
  for (const { from, to, score } of candidates.sort((a, b) => b.score - a.score))
    if (score > leastSimilarity && !edits[from] && !Object.values(edits).includes(to)) edits[from] = to;
  return edits;
}

/** Moves the texts of a table to their new keys. */
export function withNewKeys(texts: Texts, edits: Texts) {
  const moved = { ...texts };
  for (const [key, text] of Object.entries(texts)) {
    const newKey = edits[baseOf(key)];
    if (newKey === undefined) continue;
    delete moved[key];
    moved[newKey + formOf(key)] = text;
  }
  return moved;
}
