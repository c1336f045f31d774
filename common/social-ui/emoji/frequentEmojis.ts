import { useEffect, useState } from 'react';
import { createTaskQueue } from '@/core/async';
import { reducedFailure } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';
import { allEmojis, type EmojiRow, nameOf } from './emojiRows';

const storageKey = 'emojiUses';

type Uses = Readonly<Record<string, number>>;

async function readUses(): Promise<Uses> {
  try {
    const uses: unknown = JSON.parse((await storage.getItem(storageKey)) ?? '{}');
    const entries = uses instanceof Object ? Object.entries(uses) : [];
    return Object.fromEntries(entries.filter(([, count]) => typeof count === 'number'));
  } catch (failure) {
    console.warn('Emoji uses were lost: ', reducedFailure(failure));
    return {};
  }
}

/** Each change reads the stored counts, and must find the one before it there. */
const inTurn = createTaskQueue();

export const countUse = (row: EmojiRow) =>
  inTurn(async () => {
    const uses = await readUses();
    const name = nameOf(row);
    await setItemAsyncStorage(storageKey, JSON.stringify({ ...uses, [name]: (uses[name] ?? 0) + 1 }));
  });

/** The most used emoji, followed by the defaults. The order doesn't change while the keyboard is open. */
export function useFrequentEmojis(defaultNames: readonly string[]): EmojiRow[] {
  const [uses, setUses] = useState<Uses>({});
  useEffect(() => {
    void readUses().then(setUses);
  }, []);
  const used = Object.keys(uses).sort((one, other) => (uses[other] ?? 0) - (uses[one] ?? 0));
  return [...new Set([...used, ...defaultNames])].flatMap(
    (name) => allEmojis.find((row) => nameOf(row) === name) ?? [],
  );
}
