import { toastHost } from '@/common/toast';
import { getDayISOString } from '@/core/format';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';
import { DailyTargetToast } from './DailyTargetToast';
import { formatKey, wasShown } from './useLastShownDate';

/** The keys whose record is being read. Without this, two quick entries could both show the toast. */
const inProgress = new Set<string>();

/**
 * Congratulates the user on reaching the daily target, once a day. It isn't a hook, because a meditation can end after
 * its screen has closed.
 */
export async function celebrateDailyTarget(key: string) {
  const storageKey = formatKey(key);
  if (inProgress.has(storageKey)) return;
  inProgress.add(storageKey);
  const lastShown = await storage.getItem(storageKey).catch((failure) => {
    errorClient.notify(failure);
    return null;
  });
  if (!wasShown(lastShown, 'day', new Date())) {
    toastHost.add(<DailyTargetToast />, { toastOptions: { autoClose: true } });
    await setItemAsyncStorage(storageKey, getDayISOString());
  }
  inProgress.delete(storageKey);
}
