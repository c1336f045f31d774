import { beginObservingInvites } from '@/auth';
import { nativeAPIConfig } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { initializeBugSnag } from '@/core/monitoring/initializeBugSnag';
import { askForPush } from '@/core/push';

/** Starts the background services that run for the app's lifetime. */
export function startApp() {
  // Federal environments send nothing to third-party services.
  if (!nativeAPIConfig.environment.includes('fed')) {
    beginObservingInvites();
    askForPush().catch(errorClient.notify);
    initializeBugSnag();
  }
}
