/*
 * Merges nested settings from the server into a brand without changing either, descending through
 * records and lists.
 */
import type { Brand } from '@/common/brand';

type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function mergeValue(own: unknown, given: unknown): unknown {
  // Text and numbers replace whatever was there, even a record.
  if (typeof given === 'string' || typeof given === 'number') return given;
  // A boolean, a list or `null` cannot replace a record.
  if (isRecord(own)) return isRecord(given) ? mergeFields(own, given) : own;
  // The longer list sets the length, so a shorter given list never removes own entries.
  if (Array.isArray(own) && Array.isArray(given))
    return Array.from({ length: Math.max(own.length, given.length) }, (_, place) =>
      mergeValue(own[place], given[place]),
    );
  // `??` lets `false` through.
  return given ?? own;
}

export const mergeFields = (own: Fields, given: Fields): Fields => ({
  ...own,
  ...Object.fromEntries(Object.entries(given).map(([key, value]) => [key, mergeValue(own[key], value)])),
});

/** The server's wishes laid over a brand of the build; it speaks only for the brand that it names. */
export const mergeBrand = (brand: Brand, given: (Fields & { id?: unknown }) | undefined): Brand =>
  given?.id === brand.id ? (mergeFields(brand, given) as Brand) : brand;
