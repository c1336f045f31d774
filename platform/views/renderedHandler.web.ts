import type { useRenderedHandler as phoneVariant } from './renderedHandler';

/** React renders after each event of a browser. */
export const useRenderedHandler: typeof phoneVariant = (handler) => handler ?? undefined;
