/**
 * Stores the callbacks that modules register; `resetModules` runs them in that order and keeps
 * them for its next call.
 */
const resets: (() => void)[] = [];

export function resetBeforeTest(reset: () => void) {
  resets.push(reset);
}

export function resetModules() {
  for (const reset of resets) reset();
}
