/** With as many decimals as the value has, and no more than `digits`. */
export function toDecimal(value: number | string, digits = 1) {
  const number = Number.parseFloat(String(value));
  return Number.isNaN(number) ? '0' : String(Number(number.toFixed(digits)));
}

export const sanityCheckLength = (text: string, max: number) => text.slice(0, max);

/** Of the words between single blanks: two blanks hold an empty word, which has no initial but counts. */
export const getInitials = (name?: string | null, count = 2) =>
  (name ?? '')
    .split(' ', count)
    .map(([initial = '']) => initial.toLocaleUpperCase())
    .join('');
