/** Normalizes a number typed in the given language, so that `Number` can parse it. */
export function convertToISONumber(text: string, language: string) {
  switch (language) {
    case 'ar':
      return text
        .replaceAll('\u066c', '')
        .replaceAll('\u066b', '.')
        .replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - 0x660));
    case 'es':
    case 'de':
    case 'fr':
    case 'pt':
    case 'tr':
      return text.replace(/[\u202f.]/g, '').replaceAll(',', '.');
    default:
      return text.replaceAll(',', '');
  }
}

/** Parses a non-negative integer. Returns the fallback if the text isn't a number. */
export function coerceToNonnegativeValue(text: string, fallback: number) {
  const number = Number(text.replace(/[,\s]/g, ''));
  return Number.isFinite(number) ? Math.max(0, Math.round(number)) : fallback;
}
