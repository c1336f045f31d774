import { createContext, type ReactNode } from 'react';
import type { StyleOverrides } from './createStyles';

export type BrandConfig = {
  /** Overrides by the name of the style set, such as `{ Tile: { tileColor: { borderRadius: 12 } } }`. */
  styles?: Partial<Record<string, StyleOverrides<string>>>;
};

export const BrandConfigContext = createContext<BrandConfig>({});

/** Restyles the kit's components wherever they are used. */
export const BrandConfigProvider = ({ config, children }: { config: BrandConfig; children: ReactNode }) => (
  <BrandConfigContext value={config}>{children}</BrandConfigContext>
);
