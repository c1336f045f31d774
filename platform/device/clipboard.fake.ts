export const copiedTexts: string[] = [];

export async function copy(text: string) {
  copiedTexts.push(text);
}
