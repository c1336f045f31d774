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
 * Replaces the contents of a page's local storage. A web view runs the script in every page that it opens, so a mark
 * keeps it from wiping what the first page has stored since.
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
