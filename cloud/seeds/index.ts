import type { Seed } from '../rows';
import { demo } from './demo';

/** Named sets of data with which a server can start. */
export const seeds = { demo } satisfies Record<string, (now: Date) => Seed>;

export type SeedName = keyof typeof seeds;
