/*
 * Records downloads instead of fetching anything, so that tests can inspect them.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/** Every download of the running test. */
export const downloads: { url: string; fileName: string }[] = [];

export async function downloadFile(url: string, fileName: string) {
  downloads.push({ url, fileName });
}

resetBeforeTest(() => {
  // Emptied in place, because importers hold this same array.
  downloads.length = 0;
});
