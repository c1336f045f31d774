/**
 * Lets the next tap count as a new one: buttons ignore a second tap within 750 ms, measured by `performance.now()` and the
 * time of the tap.
 * In a browser test: `await page.evaluate(passTapGuard)`.
 */
export function passTapGuard() {
  const now = performance.now.bind(performance);
  performance.now = () => now() + 1000;
  Object.defineProperty(Event.prototype, 'timeStamp', { configurable: true, get: () => performance.now() });
}
