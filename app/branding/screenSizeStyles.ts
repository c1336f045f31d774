/*
 * Decides whether the window counts as small and reduces each style with a `large` variant to the
 * plain style that fits.
 */
import { useWindowDimensions } from 'react-native';
import type { BrandStyles } from '@/common/brand';
import { isRecord } from '@/core/validation/untrustedData';
import { mergeFields } from './mergeBrand';

export function useDeviceSize() {
  const { width, height, scale, fontScale } = useWindowDimensions();
  // A width of exactly 375 still counts as small.
  return { isSmall: width <= 375, height, scale, fontScale };
}

/** Resolves the `large` style variants, which apply on all but small windows. */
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
  // Entries without a variant are passed on as they are, not copied.
  if (!isRecord(entry) || !('large' in entry)) return entry;
  const { large, ...style } = entry;
  // `{ width: 52, height: 50, large: { width: 70, height: 68 } }` becomes 52 by 50 or 70 by 68.
  // `large` itself is removed in both cases.
  return isSmall || !isRecord(large) ? style : mergeFields(style, large);
}
