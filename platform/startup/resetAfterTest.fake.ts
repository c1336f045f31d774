/**
 * Collects callbacks and runs them in the order of their registration, on each `resetModules`
 * call.
 */
const resets: (() => void)[] = [];

export function resetAfterTest(reset: () => void) {
  resets.push(reset);
}

export function resetModules() {
  for (const reset of resets) reset();
}
