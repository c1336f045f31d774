/*
 * Keeps the stored pairs in a map in memory. The storage methods reach it through `store`, which
 * throws the error set by `failWith`, and as they are async, their callers see a rejected promise.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const stored = new Map<string, string>();
let failure: unknown;

function store() {
  if (failure) throw failure;
  return stored;
}

export const storage = {
  getItem: async (key: string) => store().get(key) ?? null,
  setItem: async (key: string, value: string) => void store().set(key, value),
  removeItem: async (key: string) => void store().delete(key),
  multiGet: async (keys: readonly string[]) =>
    keys.map((key): [string, string | null] => [key, store().get(key) ?? null]),
  multiSet: async (pairs: readonly [string, string][]) => {
    for (const [key, value] of pairs) store().set(key, value);
  },
  multiRemove: async (keys: readonly string[]) => {
    for (const key of keys) store().delete(key);
  },
  getAllKeys: async () => [...store().keys()],

  /** Makes every call reject with this error. Pass undefined to stop. */
  failWith(error: unknown) {
    failure = error;
  },
  clear() {
    // Uses the map directly, because `store` would throw while a failure is set.
    stored.clear();
    failure = undefined;
  },
};

resetBeforeTest(() => {
  storage.clear();
});
