/**
 * Wraps a web storage so that it never throws. If the browser blocks storage or the quota is full, values stay in
 * memory until the page is reloaded.
 */
function withMemoryFallback(open: () => Storage) {
  const unsaved = new Map<string, string>();

  function ifAllowed<Result>(use: (storage: Storage) => Result): Result | undefined {
    try {
      return use(open());
    } catch {
      return undefined;
    }
  }

  return {
    getItem: (key: string) => unsaved.get(key) ?? ifAllowed((storage) => storage.getItem(key)) ?? null,
    /** Returns the browser's error if the value is only in memory. */
    setItem(key: string, value: string): unknown {
      try {
        open().setItem(key, value);
        unsaved.delete(key);
        return undefined;
      } catch (refusal) {
        unsaved.set(key, value);
        return refusal;
      }
    },
    removeItem(key: string) {
      unsaved.delete(key);
      ifAllowed((storage) => storage.removeItem(key));
    },
    keys: () => [...new Set([...(ifAllowed(Object.keys) ?? []), ...unsaved.keys()])],
  };
}

export const safeLocalStorage = withMemoryFallback(() => localStorage);

/** Embedded pages of the app's origin share it, so `clearPageData` removes everything from it but the app's own keys. */
export const safeSessionStorage = withMemoryFallback(() => sessionStorage);

export const SESSION_KEY = 'session';
export const SECURE_PREFIX = 'secure.';
export const isOwnKey = (key: string) => key === SESSION_KEY || key.startsWith(SECURE_PREFIX);
