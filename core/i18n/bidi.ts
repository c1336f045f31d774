/** Keeps a text in its own writing direction within a text of the other direction. */
export const bidiIsolate = (text: string) => `\u2068${text}\u2069`;

/** The invisible character that, at the start of a paragraph, gives it the writing direction of `text`. */
export const directionMarkOf = (text: string) => (/^[^a-z]*[\u05d0-\u06ff]/i.test(text) ? '\u200f' : '\u200e');

/**
 * In an Arabic sentence, a sign at the edge of a value moves to the value's other side: "$15" reads "15$". Isolating the
 * value keeps it in place. URLs stay as they are, because they end up in links.
 */
export const insertedText = (value: string, language: string) =>
  language === 'ar' && /^[^\p{L}\p{N}]|[^\p{L}\p{N}]$/u.test(value) && !value.includes('://')
    ? bidiIsolate(value)
    : value;
