/** "1.234", "1,234,567.8" or, as in India, "12,34,567". The first group is the sign between thousands. */
const groupedNumber = /^[1-9]\d{0,2}([.,])(?:\d{2,3}\1)*\d{3}(?:(?!\1)[.,٫]\d*)?$/;

/**
 * Normalizes a typed number, so that `Number` can parse it. Don't read it by the rules of the user's language: they
 * differ between regions, keypads often have one sign only, and "7.5" would become 75. So a sign groups thousands only
 * where it stands before three digits, and amounts are whole, so that "1.234" isn't a fraction.
 */
export function convertToISONumber(text: string) {
  const plain = text
    .replace(/[\s'’٬]/g, '')
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - '٠'.charCodeAt(0)));
  const [, thousands] = groupedNumber.exec(plain) ?? [];
  return (thousands ? plain.replaceAll(thousands, '') : plain).replace(/[,٫]/, '.');
}

/** Rounds to a non-negative integer. Returns the fallback if the text isn't a number. */
export function coerceToNonnegativeValue(text: string, fallback: number) {
  const number = Number(text);
  return Number.isFinite(number) ? Math.max(0, Math.round(number)) : fallback;
}

/** Parses a whole amount as the user has typed it. Returns the fallback if it isn't a number. */
export const readAmount = (typed: string, fallback: number) =>
  coerceToNonnegativeValue(convertToISONumber(typed), fallback);
