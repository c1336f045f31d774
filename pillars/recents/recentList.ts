import { errorClient } from '@/core/monitoring';
import { listOf, type Reader } from '@/core/shared/readers';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';

const limit = 10;

/** The latest choices on this device, newest first and each once. Unreadable ones are lost, since they only save taps. */
export function recentList<Item>(key: string, readItem: Reader<Item>, codeOf: (item: Item) => string | null) {
  const readItems = listOf(readItem);
  async function get(): Promise<Item[]> {
    try {
      return readItems(JSON.parse((await storage.getItem(key)) ?? '[]')) ?? [];
    } catch (failure) {
      errorClient.notify(failure);
      return [];
    }
  }
  async function add(item: Item) {
    const others = (await get()).filter((other) => codeOf(other) !== codeOf(item));
    const items = [item, ...others].slice(0, limit);
    await setItemAsyncStorage(key, JSON.stringify(items));
    return items;
  }
  return { get, add };
}
