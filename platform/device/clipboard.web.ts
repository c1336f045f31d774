/**
 * Copies with the browser's Clipboard API, which rejects if access is denied.
 */
export const copy = (text: string) => navigator.clipboard.writeText(text);
