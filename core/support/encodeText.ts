/** Percent-encodes any text. One that was cut within an emoji holds half a character, which can't be encoded. */
export const encodeText = (text: string) => encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));
