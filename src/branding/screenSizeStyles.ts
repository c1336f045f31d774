/*
 * Classifies the window by width and resolves brand styles for that class, returning new objects
 * so that the brand keeps its variants for another size.
 */
import { useWindowDimensions } from 'react-native';
import type { BrandStyles } from '@/common/brand';

export function useDeviceSize() {
  const { width, height, scale, fontScale } = useWindowDimensions();
  // A width of exactly 375 still counts as small.
  return { isSmall: width <= 375, height, scale, fontScale };
}

type Entry = { large?: object };

const isRecord = (value: unknown): value is Record<string, Entry> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Takes the `large` variants out of the groups; they count on all but small windows. */
export const applyScreenSizeStyles = (styles: BrandStyles, isSmall: boolean): BrandStyles =>
  Object.fromEntries(
    Object.entries(styles).map(([name, group]) => [
      name,
      isRecord(group)
        ? Object.fromEntries(Object.entries(group).map(([key, entry]) => [key, entryForSize(entry, isSmall)]))
        : group,
    ]),
  );

function entryForSize(entry: unknown, isSmall: boolean) {
  // The record check comes first because `in` throws on text and numbers. Entries without a
  // variant are returned as they are.
  if (!isRecord(entry) || !('large' in entry)) return entry;
  const { large, ...style } = entry;
  return isSmall ? style : { ...style, ...large };
}
