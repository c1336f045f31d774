import type { BrandConfig } from '@/common/brand';
import { doderazOutcomes } from './doderaz-outcomes/brandConfig';

export const defaultBrandConfig = doderazOutcomes;

/** The brands of this build by id; the server may choose among them. */
export const brandConfigMap: { [id: string]: BrandConfig | undefined } = { 'doderaz-outcomes': doderazOutcomes };
