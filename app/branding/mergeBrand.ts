/*
 * Lays overrides over a brand without changing either: records merge by key, arrays by index, and
 * other values replace the brand's own.
 */
import type { Brand } from '@/common/brand';
import { type Fields, isRecord } from '@/core/validation/untrustedData';
import type { BrandOverrides } from './readBrand';

/**
 * The order of the checks matters: text and numbers replace even a record, as when an icon's name
 * replaces its drawing.
 */
function mergeValue(own: unknown, given: unknown): unknown {
  if (typeof given === 'string' || typeof given === 'number') return given;
  // Anything else that isn't a record, such as `false` or `null`, can't wipe out a whole group.
  if (isRecord(own)) return isRecord(given) ? mergeFields(own, given) : own;
  if (Array.isArray(own) && Array.isArray(given))
    return Array.from({ length: Math.max(own.length, given.length) }, (_, place) =>
      mergeValue(own[place], given[place]),
    );
  // `null` and undefined mean "not set", whereas `false` does override.
  return given ?? own;
}

export const mergeFields = (own: Fields, given: Fields): Fields => ({
  ...own,
  ...Object.fromEntries(Object.entries(given).map(([key, value]) => [key, mergeValue(own[key], value)])),
});

/** A project's overrides apply only to the brand whose id they have. */
export const mergeBrand = (brand: Brand, overrides: BrandOverrides): Brand =>
  overrides?.id === brand.id ? { ...brand, ...mergeFields(brand, overrides) } : brand;
