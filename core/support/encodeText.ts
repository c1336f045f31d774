import { wellFormed } from '@/core/shared/wellFormed';

/** Like `encodeURIComponent`, but doesn't throw on a lone surrogate. */
export const encodeText = (text: string) => encodeURIComponent(wellFormed(text));
