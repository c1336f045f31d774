import { getBestAvailableLanguage } from './language';

/**
 * In an Arabic sentence, a sign at the edge of a value moves to the value's other side: "$15" reads "15$". Isolating the
 * value keeps it in place. Addresses stay as they are, because they end up in links.
 */
export const insertedText = (value: string, language: string = getBestAvailableLanguage()) =>
  language === 'ar' && /^[^\p{L}\p{N}]|[^\p{L}\p{N}]$/u.test(value) && !value.includes('://')
    ? `\u2068${value}\u2069`
    : value;
