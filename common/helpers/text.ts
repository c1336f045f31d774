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
