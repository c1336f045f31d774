/*
 * Wraps AsyncStorage in a smaller interface with plain, mutable results.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/** Persistent key-value storage. It isn't encrypted, so don't store secrets in it. */
export const storage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  // Copies the list and its pairs, so callers get arrays of their own that they may change.
  multiGet: async (keys: readonly string[]): Promise<[string, string | null][]> => [
    ...(await AsyncStorage.multiGet(keys)).map(([key, value]): [string, string | null] => [key, value]),
  ],
  // The copy turns the read-only list into the mutable array that AsyncStorage's type may ask for.
  multiSet: (pairs: readonly [string, string][]): Promise<void> => AsyncStorage.multiSet([...pairs]),
  multiRemove: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove(keys),
  getAllKeys: async (): Promise<string[]> => [...(await AsyncStorage.getAllKeys())],
};
