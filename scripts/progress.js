/**
 * Prints how far a long step is, on a new line every few seconds, so that it can be followed in a file too. Returns a
 * function that ends it.
 * @param {() => string} describe
 */
function showProgress(describe) {
  const start = Date.now();
  const print = () => console.log(`  ${Math.round((Date.now() - start) / 1000)} s: ${describe()}`);
  const timer = setInterval(print, 5000);
  return () => clearInterval(timer);
}

module.exports = { showProgress };
