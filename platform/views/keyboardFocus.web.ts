/**
 * Asks the browser's `:focus-visible` heuristic; without an active element the answer is false.
 */
export const isKeyboardFocus = () => document.activeElement?.matches(':focus-visible') ?? false;
