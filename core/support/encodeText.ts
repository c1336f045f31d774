import { wellFormed } from '@/core/shared/wellFormed';

/** Percent-encodes any text. */
export const encodeText = (text: string) => encodeURIComponent(wellFormed(text));
