import { useCallback, useEffect, useState } from 'react';
import { storage } from '@/platform/device/storage';

type Stored = { isLoading: boolean; id?: string };

/** An id that the device remembers. If it can't be read, there is none. */
export function useStoredId(key: string) {
  const [stored, setStored] = useState<Stored>({ isLoading: true });

  useEffect(() => {
    // The user may have made a choice while storage was being read.
    const finish = (id?: string) => setStored((current) => (current.isLoading ? { isLoading: false, id } : current));
    storage.getItem(key).then(
      (id) => finish(id ?? undefined),
      () => finish(),
    );
  }, [key]);

  const storeId = useCallback(
    async (id: string) => {
      await storage.setItem(key, id);
      setStored({ isLoading: false, id });
    },
    [key],
  );

  return { ...stored, storeId };
}
