/** A text that was cut within an emoji holds half a character, which can't be encoded. */
export const wellFormed = (text: string) => text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD');
