import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const stored = new Map<string, string>();

/** In memory. To let a call fail, use `jest.spyOn(secureStorage, 'setItem')`. */
export const secureStorage = {
  getItem: async (key: string) => stored.get(key) ?? null,
  setItem: async (key: string, value: string) => void stored.set(key, value),
  removeItem: async (key: string) => void stored.delete(key),
};

resetBeforeTest(() => stored.clear());
