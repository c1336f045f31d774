import { toastHost } from '@/common/toast';
import { getDayISOString } from '@/core/format';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';
import { DailyTargetToast } from './DailyTargetToast';
import { formatKey } from './useLastShownDate';

/** Two entries can reach the target while the record is being read. */
const underWay = new Set<string>();

/** Congratulates the user on reaching the daily target, once a day. No hook, since a meditation can outlive its screen. */
export async function celebrateDailyTarget(key: string) {
  const storageKey = formatKey(key);
  const today = getDayISOString();
  if (underWay.has(storageKey)) return;
  underWay.add(storageKey);
  if ((await storage.getItem(storageKey).catch(errorClient.notify)) !== today) {
    toastHost.add(<DailyTargetToast />, { toastOptions: { autoClose: true } });
    await setItemAsyncStorage(storageKey, today);
  }
  underWay.delete(storageKey);
}
