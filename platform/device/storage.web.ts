import { safeLocalStorage } from './browserStorage';

/**
 * Throws if the storage is full, as on native, so that the app can alert the user. If the browser blocks storage, it
 * doesn't throw, because the user has chosen that.
 */
function write(pairs: readonly [string, string][]) {
  const outOfSpace = pairs
    .map(([key, value]) => safeLocalStorage.setItem(key, value))
    .find((refusal) => refusal instanceof DOMException && refusal.name === 'QuotaExceededError');
  if (outOfSpace) throw outOfSpace;
}

export const storage = {
  getItem: async (key: string) => safeLocalStorage.getItem(key),
  setItem: async (key: string, value: string) => write([[key, value]]),
  removeItem: async (key: string) => safeLocalStorage.removeItem(key),
  multiGet: async (keys: readonly string[]) =>
    keys.map((key): [string, string | null] => [key, safeLocalStorage.getItem(key)]),
  multiSet: async (pairs: readonly [string, string][]) => write(pairs),
  multiRemove: async (keys: readonly string[]) => {
    for (const key of keys) safeLocalStorage.removeItem(key);
  },
  getAllKeys: async () => safeLocalStorage.keys(),
};
