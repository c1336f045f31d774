/*
 * Takes a snapshot of the device's locale settings when the module loads; later changes reach the
 * store only if a new snapshot is dispatched.
 */
import { getLocales, getTimeZone, uses24HourClock } from '@/platform/device/locale';

export type LocaleState = {
  /** Language tags in order of preference. */
  preferredLocales: string[];
  is12HourClock: boolean;
  preferredTimeZone: string;
};

export const readLocaleState = (): LocaleState => ({
  preferredLocales: getLocales().map((locale) => locale.languageTag),
  is12HourClock: !uses24HourClock(),
  preferredTimeZone: getTimeZone(),
});

export const initialLocaleState = readLocaleState();
