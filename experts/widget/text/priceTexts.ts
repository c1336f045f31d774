import type { Expert } from '../state';
import type { FormatPrice, WidgetT } from './useTranslation';

type Texts = { t: WidgetT; formatPrice: FormatPrice };

type Block = Texts & {
  /** In minutes. */
  blockSize: number;
  /** In cents. */
  blockCost: number;
};

export const getBlockSizeCostString = ({ blockSize, blockCost, t, formatPrice }: Block) =>
  blockCost === 0
    ? t('freeSessionCostWithDuration', { defaultValue: 'A {{blockSize}} minute session for FREE!', blockSize })
    : t('sessionCostWithDuration', {
        defaultValue: 'A {{blockSize}} minute session for {{fee}}',
        blockSize,
        fee: formatPrice(blockCost),
      });

type Rate = Texts & { expertiseSource: Pick<Expert, 'pricing'>; blockSize?: number | null };

/** The price of an expert, for a block of minutes if the expert's time is booked in blocks. Empty if it is unknown. */
export function metadataToCostString({ expertiseSource, blockSize, t, formatPrice }: Rate) {
  const cost = expertiseSource.pricing?.costPerMinute;
  if (typeof cost !== 'number') return '';
  if (blockSize && blockSize > 1)
    return getBlockSizeCostString({ blockSize, blockCost: cost * blockSize, t, formatPrice });
  if (cost === 0) return t('freeExclamation', { defaultValue: 'FREE!' });
  return t('perMinutePriceLong', { defaultValue: '{{fee}} per minute', fee: formatPrice(cost) });
}
