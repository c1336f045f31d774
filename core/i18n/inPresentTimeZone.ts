import { onLocaleChange } from '@/platform/device/locale';

/** A date formatter keeps the time zone in which it was created. This creates it again once the device's has changed. */
export function inPresentTimeZone<Formatter>(create: () => Formatter) {
  let formatter: Formatter | undefined;
  onLocaleChange(() => {
    formatter = undefined;
  });
  return () => {
    formatter ??= create();
    return formatter;
  };
}
