/*
 * Records what is shared and reports success.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { Shared, ShareResult } from './share';

export const sharedContents: Shared[] = [];

export async function share(content: Shared): Promise<ShareResult> {
  sharedContents.push(content);
  return 'shared';
}

resetBeforeTest(() => {
  // Emptied in place, because tests import this very array.
  sharedContents.length = 0;
});
