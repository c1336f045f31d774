import { useCallback, useEffect, useState } from 'react';
import { useLatestRequest } from '@/common/helpers';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';

const keyFor = (userId: string) => `${userId}:lastNotificationReadTime`;

function storedTime(text: string | null) {
  const time = new Date(text ?? Number.NaN);
  return Number.isNaN(time.getTime()) ? null : time;
}

/** When the user last opened the notifications: null for never, undefined while loading. */
export function useLastReadAt(userId: string) {
  const [read, setRead] = useState<{ userId: string; at: Date | null }>();

  const startRequest = useLatestRequest();
  useEffect(() => {
    const isLatest = startRequest();
    if (!userId) return;
    storage.getItem(keyFor(userId)).then(
      // The user may have opened the list while storage was being read: keep that newer time.
      (text) => isLatest() && setRead((known) => (known?.userId === userId ? known : { userId, at: storedTime(text) })),
      errorClient.notify,
    );
  }, [userId, startRequest]);

  const setNotificationsRead = useCallback(() => {
    const at = new Date();
    setRead({ userId, at });
    void setItemAsyncStorage(keyFor(userId), at.toISOString());
  }, [userId]);

  return { lastReadAt: read?.userId === userId ? read.at : undefined, setNotificationsRead };
}
