/*
 * Keeps a list of recent foods, in which the code identifies a food. Stored values are checked
 * field by field before they are used.
 */
import { asRecord, asString } from '@/core/validation/untrustedData';
import { recentList } from '../recents/recentList';

/** A food of the catalogue. */
export type FoodNode = { code: string | null; display: string | null; system: string | null };

function readFood(value: unknown): FoodNode | undefined {
  const { code, display, system } = asRecord(value) ?? {};
  // An empty code counts as missing too, and the value is dropped.
  if (!asString(code)) return undefined;
  return { code: asString(code) ?? null, display: asString(display) ?? null, system: asString(system) ?? null };
}

const foods = recentList('nutritionRecents', readFood, ({ code }) => code);

export const getNutritionRecents = foods.get;

/**
 * Copies three fields, so that others on the given node are not stored.
 */
export const addToNutritionRecents = ({ code, display, system }: FoodNode) => foods.add({ code, display, system });
