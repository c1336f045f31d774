/*
 * Keeps one reading time per user, in state and in device storage. The effect loads the stored
 * time, and `setNotificationsRead` replaces it in both places with the current time. State carries
 * the id of its user, so after a switch the former user's time counts as unknown.
 */
import { useCallback, useEffect, useState } from 'react';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';

const keyFor = (userId: string) => `${userId}:lastNotificationReadTime`;

/**
 * Missing or unreadable text gives null; `new Date(null)` would instead be a valid date in 1970.
 */
function storedTime(text: string | null) {
  const time = new Date(text ?? Number.NaN);
  return Number.isNaN(time.getTime()) ? null : time;
}

/** When the user last looked at the notifications: null for never, undefined until it is known. */
export function useLastReadAt(userId: string) {
  const [read, setRead] = useState<{ userId: string; at: Date | null }>();

  useEffect(() => {
    if (!userId) return;
    let isWanted = true;
    storage.getItem(keyFor(userId)).then(
      // Who has looked meanwhile knows better.
      (text) => isWanted && setRead((known) => (known?.userId === userId ? known : { userId, at: storedTime(text) })),
      errorClient.notify,
    );
    return () => {
      isWanted = false;
    };
  }, [userId]);

  const setNotificationsRead = useCallback(() => {
    const at = new Date();
    setRead({ userId, at });
    void setItemAsyncStorage(keyFor(userId), at.toISOString());
  }, [userId]);

  return { lastReadAt: read?.userId === userId ? read.at : undefined, setNotificationsRead };
}
