import { errorClient } from '@/core/monitoring';
import { asRecord, asString, listOf } from '@/core/shared/readers';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';

/** A food of the catalogue. */
export type FoodNode = { code: string | null; display: string | null; system: string | null };

export const nutritionKey = 'nutritionRecents';

const limit = 10;

const readFoods = listOf((value): FoodNode | undefined => {
  const { code, display, system } = asRecord(value) ?? {};
  if (!asString(code)) return undefined;
  return { code: asString(code) ?? null, display: asString(display) ?? null, system: asString(system) ?? null };
});

/** The foods that the user chose last, newest first. Unreadable ones are lost, since they only save taps. */
export async function getNutritionRecents(): Promise<FoodNode[]> {
  try {
    return readFoods(JSON.parse((await storage.getItem(nutritionKey)) ?? '[]')) ?? [];
  } catch (failure) {
    errorClient.notify(failure);
    return [];
  }
}

export async function addToNutritionRecents({ code, display, system }: FoodNode) {
  const others = (await getNutritionRecents()).filter((food) => food.code !== code);
  const recents = [{ code, display, system }, ...others].slice(0, limit);
  await setItemAsyncStorage(nutritionKey, JSON.stringify(recents));
  return recents;
}
