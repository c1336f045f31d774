import { beginObservingInvites } from '@/auth';
import { nativeAPIConfig } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { initializeBugSnag } from '@/core/monitoring/initializeBugSnag';
import { askForPush } from '@/core/push';

/** What runs beside the screens, from the start on. */
export function startApp() {
  // Federal environments send nothing to outside services.
  if (!nativeAPIConfig.environment.includes('fed')) {
    beginObservingInvites();
    askForPush().catch(errorClient.notify);
    initializeBugSnag();
  }
}
