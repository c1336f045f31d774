const plain = /^[a-z\d@/-]+$/i;
const token = /^[\w=-]+\.[\w=-]+\.?[\w.+/=-]*$/;

function isJson(text: string) {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

const isStorable = ([key, value]: [string, string]) =>
  plain.test(key) && (token.test(value) || plain.test(value) || isJson(value));

/**
 * A script that replaces the contents of a page's local storage. The web view runs it at every page load, so an item in
 * session storage makes the later runs do nothing: they would wipe what the page has stored since.
 */
export function storageScript(items: Record<string, string>, opening: string) {
  const mark = JSON.stringify(`opened-${opening}`);
  const statements = Object.entries(items)
    .filter(isStorable)
    .map(([key, value]) => `window.localStorage.setItem(${JSON.stringify(key)}, ${JSON.stringify(value)});`);
  return `if (!window.sessionStorage.getItem(${mark})) {
window.sessionStorage.setItem(${mark}, "true");
window.localStorage.clear();
${statements.join('\n')}
}`;
}
