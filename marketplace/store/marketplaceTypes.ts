/*
 * Holds the types and constants that the marketplace store shares, with small helpers for telling
 * items apart. Tiles and resources are discriminated unions, so checking `type` tells the compiler
 * which `behavior` or `source` an item has. The constant objects share their names with types
 * derived from them, which keeps values and types in step.
 */
import type { ProgramEnrollmentStatus } from '@/graphql/schemaTypes.generated';

export { ProgramEnrollmentStatus } from '@/graphql/schemaTypes.generated';

/**
 * `Success` is 0 and therefore falsy, so compare a status with these constants and don't test it
 * for truth.
 */
export const ResultStatus = { Success: 0, Error: 1, Loading: 2, Refetching: 3, FetchMore: 4, Initial: 5 } as const;
export type ResultStatus = (typeof ResultStatus)[keyof typeof ResultStatus];

/** Whether a fetch starts again from the first page, or continues after the list's cursor. */
export const AddMode = { Replace: 0, Append: 1 } as const;
export type AddMode = (typeof AddMode)[keyof typeof AddMode];

/**
 * The type is taken from the keys, so each key has to equal its value.
 */
export const MarketplaceResourceType = { AppTile: 'AppTile', Program: 'Program' } as const;
export type MarketplaceResourceType = keyof typeof MarketplaceResourceType;

export const MarketplaceListId = { Home: 'Home', SeeAll: 'SeeAll' } as const;
export type MarketplaceListId = keyof typeof MarketplaceListId;

/**
 * The converter checks a price's interval against these keys. Adding one here also lets prices
 * with that interval through.
 */
export const PaymentInterval = { FREE: 'FREE', ONCE: 'ONCE', MONTHLY: 'MONTHLY', YEARLY: 'YEARLY' } as const;
export type PaymentInterval = keyof typeof PaymentInterval;

type Behaviors = {
  LaunchUrl: { url: string | null; appClientId: string | null };
  WebApplet: { url: string | null; authorDisplay: string | null; description: string | null };
  Tovrik: { tovrikAccount: string | null; directory: string | null };
  /**
   * Allows just an empty object.
   */
  Unknown: Record<string, never>;
};

export type TileResourceType = keyof Behaviors;

/** An installed tile. */
export type TileResource<Type extends TileResourceType = TileResourceType> = {
  /**
   * Makes one object type per key and then joins them into a union. `TileResource<'WebApplet'>` is
   * the single member with that type, and without an argument it covers all keys of `Behaviors`.
   */
  [Each in Type]: { type: Each; id: string; name: string; image: string; behavior: Behaviors[Each] };
}[Type];

export type MarketplacePrice = { id: string | null; amount: number | null; interval: PaymentInterval };

type ProgramSource = { id: string; slug: string };

export type ResourceSource =
  { type: 'AppTile'; source: TileResource<'WebApplet'> } | { type: 'Program'; source: ProgramSource };

/** An item that the marketplace offers. */
export type MarketplaceResource = ResourceSource & {
  id: string;
  name: string;
  description?: string;
  image?: string;
  author?: string;
  version?: string;
  images?: { url: string | null }[];
  websiteUrl?: string;
  previewVideoUrls?: string[];
  entitlements?: string[];
  prices?: MarketplacePrice[];
};

export type ProgramEnrollmentRecord = {
  programSlug: string;
  status: ProgramEnrollmentStatus;
  creationDate: string;
  enrollmentScheduledTime?: string;
};

/**
 * A null cursor means that there is no position to continue from.
 */
export type ResourcePage<Value> = { values: Value[]; cursor: string | null };

export const isAppTileResource = (type: string) => type === MarketplaceResourceType.AppTile;
export const isProgramResource = (type: string) => type === MarketplaceResourceType.Program;

/**
 * A call compiles only if every case has been handled before it. At run time it throws, for
 * example for a value that the types don't foresee.
 */
export function assertUnreachable(value: never): never {
  throw new Error(`${value}: Didn't expect to get here`);
}

/**
 * `Unknown` tiles have no handler, so the built function returns undefined for them and its
 * callers must allow for that.
 */
type TileHandlers<Result> = {
  launchUrl: (tile: TileResource<'LaunchUrl'>) => Result;
  webApplet: (tile: TileResource<'WebApplet'>) => Result;
  tovrik: (tile: TileResource<'Tovrik'>) => Result;
};

/** Builds a function that passes a tile to the handler of its type. */
export const tileSelector =
  <Result>(handlers: TileHandlers<Result>) =>
  (tile: TileResource) => {
    switch (tile.type) {
      case 'LaunchUrl':
        return handlers.launchUrl(tile);
      case 'WebApplet':
        return handlers.webApplet(tile);
      case 'Tovrik':
        return handlers.tovrik(tile);
      case 'Unknown':
        return undefined;
      // A new key in `Behaviors` without a case above makes this line a type error.
      default:
        return assertUnreachable(tile);
    }
  };
