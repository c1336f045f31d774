/**
 * Prints that a long step has begun and, every few seconds, how far it is: on new lines, so that it can be followed in a
 * file too. Returns a function that ends it.
 * @param {string} title
 * @param {() => string} describe
 */
function showProgress(title, describe) {
  const start = Date.now();
  const print = () => console.log(`${title}: ${describe()} (${Math.round((Date.now() - start) / 1000)} s)`);
  console.log(`${title} (a minute or more)…`);
  const timer = setInterval(print, 5000);
  return () => clearInterval(timer);
}

module.exports = { showProgress };
