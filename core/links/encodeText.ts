/** Replaces lone surrogates, which are left when a string is cut inside an emoji and make URI encoding throw. */
export const wellFormed = (text: string) => text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD');

/** Like `encodeURIComponent`, but doesn't throw on a lone surrogate. */
export const encodeText = (text: string) => encodeURIComponent(wellFormed(text));
