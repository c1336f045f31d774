import { safeSessionStorage } from './browserStorage';

/** A browser has no secure store, so secrets stay with the window: they survive a reload, but not closing it. */
export const secureStorage = {
  getItem: async (key: string) => safeSessionStorage.getItem(key),
  setItem: async (key: string, value: string) => {
    // If the storage is full, a reload must not bring back the previous value.
    safeSessionStorage.removeItem(key);
    safeSessionStorage.setItem(key, value);
  },
  removeItem: async (key: string) => safeSessionStorage.removeItem(key),
};
