import { parseNumber } from '@/core/format';

/** Either bound can be missing. */
export type Range = { min?: number | null; max?: number | null };
export type Bound = keyof Range;

export type RangeRules = {
  /** No bound may be lower. */
  lowest: number;
  tooLow: string;
  /**
   * For a maximum below the minimum. Once the user has left the maximum's input, `maxTooLow` shows there. Until then,
   * `minTooHigh` shows at the minimum's.
   */
  maxTooLow: string;
  minTooHigh: string;
  /** Set if there can't be a maximum alone. */
  minMissing?: string;
};

type Errors = { [bound in Bound]?: string };

const isTooLow = (value: number | null | undefined, { lowest }: RangeRules) => value != null && value < lowest;

export function rangeErrors({ min, max }: Range, rules: RangeRules, hasLeftMaximum: boolean): Errors {
  const tooLow = {
    ...(isTooLow(min, rules) && { min: rules.tooLow }),
    ...(isTooLow(max, rules) && { max: rules.tooLow }),
  };
  if (tooLow.min || tooLow.max) return tooLow;
  if (max == null) return {};
  if (min == null) return { min: rules.minMissing };
  if (max >= min) return {};
  return hasLeftMaximum ? { max: rules.maxTooLow } : { min: rules.minTooHigh };
}

/** A text that isn't a number means no bound. */
export function parseBound(text: string) {
  const value = parseNumber(text);
  return text.trim() && Number.isFinite(value) ? value : undefined;
}
