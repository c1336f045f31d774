import { resetAfterTest } from '@/platform/startup/resetAfterTest';
import type { Shared, ShareResult } from './share';

export const sharedContents: Shared[] = [];

export async function share(content: Shared): Promise<ShareResult> {
  sharedContents.push(content);
  return 'shared';
}

resetAfterTest(() => {
  sharedContents.length = 0;
});
