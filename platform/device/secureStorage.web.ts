import { SECURE_PREFIX, safeSessionStorage } from './browserStorage';

const nameOf = (key: string) => SECURE_PREFIX + key;

/** A browser has no secure store, so secrets stay with the window: they survive a reload, but not closing it. */
export const secureStorage = {
  getItem: async (key: string) => safeSessionStorage.getItem(nameOf(key)),
  setItem: async (key: string, value: string) => {
    // If the storage is too full for the new value, a reload must not bring back the previous one.
    safeSessionStorage.removeItem(nameOf(key));
    safeSessionStorage.setItem(nameOf(key), value);
  },
  removeItem: async (key: string) => safeSessionStorage.removeItem(nameOf(key)),
};
