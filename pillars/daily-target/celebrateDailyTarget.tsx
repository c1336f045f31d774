import { toastHost } from '@/common/toast';
import { getDayISOString } from '@/core/format';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';
import { DailyTargetToast } from './DailyTargetToast';
import { formatKey, wasShown } from './useLastShownDate';

/** Two entries can reach the target while the record is being read. */
const underWay = new Set<string>();

/** Congratulates the user on reaching the daily target, once a day. No hook, since a meditation can outlive its screen. */
export async function celebrateDailyTarget(key: string) {
  const storageKey = formatKey(key);
  if (underWay.has(storageKey)) return;
  underWay.add(storageKey);
  const lastShown = await storage.getItem(storageKey).catch((failure) => {
    errorClient.notify(failure);
    return null;
  });
  if (!wasShown(lastShown, 'day', new Date())) {
    toastHost.add(<DailyTargetToast />, { toastOptions: { autoClose: true } });
    await setItemAsyncStorage(storageKey, getDayISOString());
  }
  underWay.delete(storageKey);
}
