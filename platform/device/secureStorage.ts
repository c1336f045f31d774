import * as SecureStore from 'expo-secure-store';

/** Encrypted key-value storage for secrets. Keys consist of letters, digits, ".", "-" and "_". */
export const secureStorage = {
  getItem: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value),
  removeItem: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
