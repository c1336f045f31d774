import { runInThisContext } from 'node:vm';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

// A test's own `process.env` is a copy, whose time zone `Date` ignores.
const { env }: NodeJS.Process = runInThisContext('process');
const { TZ: home } = env;

/** Changes the device's time zone, as a flight does. */
export function travelTo(timeZone: string) {
  env.TZ = timeZone;
  setDeviceLocale({ timeZone });
}

resetBeforeTest(() => {
  if (home === undefined) delete env.TZ;
  else env.TZ = home;
});
