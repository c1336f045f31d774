import { useEffect, useState } from 'react';
import { useStableCallback } from '@/common/helpers';

/** The user's latest choices, and a function that reads them again after a change. */
export function useRecents<Item>(get: () => Promise<Item[]>) {
  const [recents, setRecents] = useState<Item[]>([]);
  const reload = useStableCallback(async () => setRecents(await get()));
  useEffect(() => void reload(), [reload]);
  return [recents, reload] as const;
}
