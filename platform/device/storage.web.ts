/** Async, so that a browser that forbids storage rejects instead of throwing. */
export const storage = {
  getItem: async (key: string) => localStorage.getItem(key),
  setItem: async (key: string, value: string) => localStorage.setItem(key, value),
  removeItem: async (key: string) => localStorage.removeItem(key),
  multiGet: async (keys: readonly string[]) =>
    keys.map((key): [string, string | null] => [key, localStorage.getItem(key)]),
  multiSet: async (pairs: readonly [string, string][]) => {
    for (const [key, value] of pairs) localStorage.setItem(key, value);
  },
  multiRemove: async (keys: readonly string[]) => {
    for (const key of keys) localStorage.removeItem(key);
  },
  getAllKeys: async () => Object.keys(localStorage),
};
