import { upperCase } from '@/core/i18n';

/** Rounds to at most `digits` decimals, without trailing zeros. */
export function toDecimal(value: number | string, digits = 1) {
  const number = Number.parseFloat(String(value));
  return Number.isNaN(number) ? '0' : String(Number(number.toFixed(digits)));
}

export const sanityCheckLength = (text: string, max: number) => text.slice(0, max);

/** Splits at single spaces, so a double space makes an empty word that has no initial but counts towards `count`. */
export const getInitials = (name?: string | null, count = 2) =>
  (name ?? '')
    .split(' ', count)
    .map(([initial = '']) => upperCase(initial))
    .join('');

/**
 * Keeps a value in its own writing direction within a sentence. Arabic dates and amounts contain direction marks, which
 * would otherwise reorder an English sentence around them.
 */
export const bidiIsolate = (text: string) => `\u2068${text}\u2069`;

/** The invisible character that, at the start of a paragraph, gives it the writing direction of `text`. */
export const directionMarkOf = (text: string) => (/^[^a-z]*[\u05d0-\u06ff]/i.test(text) ? '\u200f' : '\u200e');
