/*
 * Decides what the price of a minute should say and leaves the layout to `PriceBlock`. A
 * discounted cost takes precedence over the regular one, which is then passed along for
 * comparison.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Expert } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { PriceBlock } from './PriceBlock';

const testIds = { price: 'expert-rate-price', discountedPrice: 'expert-rate-discounted-price' };

type Props = { expert: Pick<Expert, 'pricing'>; onDetailsPress?: () => void; style?: StyleProp<ViewStyle> };

/** What a minute with the expert costs, or nothing if that is unknown. */
export const ExpertRate = Object.assign(
  ({ expert, onDetailsPress, style }: Props) => {
    const { t, formatPrice } = useTranslation();
    const { costPerMinute, discount } = expert.pricing ?? {};
    // `??` keeps a discounted cost of 0, and falls back to the regular cost only if the discount
    // names none.
    const cost = discount?.discountedCostPerMinute ?? costPerMinute;
    // Tests the type because 0 is a valid price: it reads "$0.00/minute".
    if (typeof cost !== 'number') return null;
    const unit = t('perMinuteSuffix', { defaultValue: '/minute' });
    // Only a discount makes the price "FREE!", which then drops the "/minute". A regular cost of 0
    // doesn't.
    const isDiscountedToFree = discount?.discountedCostPerMinute === 0;
    // The details link needs a description to show, so the handler is dropped without one.
    return (
      <PriceBlock
        testIds={testIds}
        price={isDiscountedToFree ? t('freeExclamation', { defaultValue: 'FREE!' }) : formatPrice(cost)}
        unit={isDiscountedToFree ? undefined : unit}
        regularPrice={discount ? formatPrice(costPerMinute ?? 0) + unit : undefined}
        onDetailsPress={discount?.description ? onDetailsPress : undefined}
        style={style}
      />
    );
  },
  { testIds },
);
