/** The text of a number typed in the language, as a number parser reads it. */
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

/** A whole number from 0 up; the fallback when the text is no number. */
export function coerceToNonnegativeValue(text: string, fallback: number) {
  const number = Number(text.replace(/[,\s]/g, ''));
  return Number.isFinite(number) ? Math.max(0, Math.round(number)) : fallback;
}
