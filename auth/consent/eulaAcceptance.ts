import { parseISO } from 'date-fns/parseISO';
import { App, isCurrentAppZQ } from '@/core/config';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';

export const EULAStatus = {
  accepted: 0,
  canceled: 1,
} as const;
export type EULAStatus = (typeof EULAStatus)[keyof typeof EULAStatus];

export const eulaKey = (userId: string) => `${isCurrentAppZQ() ? `${App.Solvane}-` : ''}eula-accepted.${userId}`;

/** Whether the user accepted the licence on this device: older versions stored "true" in place of the time. */
export async function hasUserAcceptedEULA(userId: string) {
  const stored = await storage.getItem(eulaKey(userId));
  return stored === 'true' || !Number.isNaN(parseISO(stored ?? '').getTime());
}

export const markEULAAcceptedForUser = (userId: string) =>
  setItemAsyncStorage(eulaKey(userId), new Date().toISOString());
