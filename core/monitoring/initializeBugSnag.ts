import { APIConfig } from '@/core/config';
import { signedOutStateObservable$, userIdObservable$ } from '@/core/store';
import { device } from '@/platform/device/device';
import { crashReporter } from '@/platform/services/crashReporter';

/** Starts the crash reporter and keeps its user in sync with the session. */
export function initializeBugSnag() {
  if (APIConfig.isFederal) return;
  userIdObservable$.subscribe((userId) => crashReporter.setUser(userId));
  signedOutStateObservable$.subscribe(() => crashReporter.setUser(''));
  crashReporter.start({ device: { uniqueId: device.uniqueId } });
}
