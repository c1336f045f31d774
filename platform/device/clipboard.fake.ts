/*
 * Keeps copied texts in a list instead of a clipboard. The reset empties that list in place, so
 * importers keep seeing the same array.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

export const copiedTexts: string[] = [];

export async function copy(text: string) {
  copiedTexts.push(text);
}

resetBeforeTest(() => {
  copiedTexts.length = 0;
});
