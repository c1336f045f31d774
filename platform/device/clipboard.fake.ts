import { resetAfterTest } from '@/platform/startup/resetAfterTest';

export const copiedTexts: string[] = [];

export async function copy(text: string) {
  copiedTexts.push(text);
}

resetAfterTest(() => {
  copiedTexts.length = 0;
});
