import { createTaskQueue } from '@/core/async';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { getAuthUserId } from '@/core/store';
import { asRecord, listOf, type Reader } from '@/core/validation/untrustedData';
import { storage } from '@/platform/device/storage';

const limit = 10;

/** Each change reads the stored list, and must find the one before it there. */
const inTurn = createTaskQueue();

/**
 * The user's latest choices, newest first and each only once. All users of the device share one stored list, so each
 * item has its user's id. If the list can't be read, it starts empty, because it only saves the user some taps.
 */
export function recentList<Item>(key: string, readItem: Reader<Item>, codeOf: (item: Item) => string | null) {
  const readItems = listOf(readItem);

  async function read(userId: string) {
    const isOwn = (entry: unknown) => (asRecord(entry)?.userId ?? '') === userId;
    try {
      const stored: unknown = JSON.parse((await storage.getItem(key)) ?? '[]');
      const entries = Array.isArray(stored) ? stored : [];
      return { own: readItems(entries.filter(isOwn)) ?? [], others: entries.filter((entry) => !isOwn(entry)) };
    } catch (failure) {
      errorClient.notify(failure);
      return { own: [], others: [] };
    }
  }

  return {
    get: async (): Promise<Item[]> => (await read(getAuthUserId())).own,
    add(item: Item) {
      const userId = getAuthUserId();
      return inTurn(async () => {
        const { own, others } = await read(userId);
        const items = [item, ...own.filter((other) => codeOf(other) !== codeOf(item))].slice(0, limit);
        await setItemAsyncStorage(key, JSON.stringify([...items.map((own) => ({ ...own, userId })), ...others]));
        return items;
      });
    },
  };
}
