/*
 * Compares what the user pays under a discount with the regular price, including the case where
 * the discount covers only part of a booked block. Callers first narrow the expert with
 * `isExpertWithDiscount`, as the component's props demand a discount. It then works out both
 * amounts from the block size and the costs per minute, and formats them at the end. Costs are in
 * hundredths of the currency unit: 250 reads $2.50.
 */
import { Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import type { Expert, ExpertPricing } from '../../widget/state';
import { getBlockSizeCostString, useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';

type WithDiscount = { pricing: ExpertPricing & { discount: NonNullable<ExpertPricing['discount']> } };

/**
 * Copes with missing pricing as well as a missing discount. It tests the discount object, not its
 * cost, so a discount down to 0 still counts.
 */
export const isExpertWithDiscount = <Priced extends Pick<Expert, 'pricing'>>(
  expert: Priced,
): expert is Priced & WithDiscount => Boolean(expert.pricing?.discount);

// The misspelling is part of the id: tests of other organisations look for it.
const testIds = {
  discountedCost: 'dicounted-price-per-minute-original-cost',
  originalCost: 'original-price-per-minute-original-cost',
  detailsTouchable: 'discounted-rate-details-touchable',
};

type Props = {
  expert: Pick<Expert, 'account'> & WithDiscount;
  /**
   * Without a handler the details link isn't rendered.
   */
  onDetailsPress?: () => void;
  detailsLabel?: string;
};

/** What the user pays against the regular price: by the minute, or for a block if the expert's time is booked so. */
export const ExpertDiscountedRate = Object.assign(
  ({ expert: { account, pricing }, onDetailsPress, detailsLabel }: Props) => {
    const { t, formatPrice } = useTranslation();
    const styles = useStyles();
    // `||` rather than `??`, so that a block size of 0 also falls back to pricing by the minute.
    const blockSize = account?.schedulingBlockSize || 1;
    const regularCost = pricing.costPerMinute ?? 0;
    const discountedCost = pricing.discount.discountedCostPerMinute ?? 0;
    // A discount can cover more minutes than the block has. Without the cap, 45 discounted minutes
    // in a block of 30 would leave -15 regular ones, and at costs of 100 and 200 the price would
    // be 4500 - 3000 = 1500 instead of 3000.
    const discountedMinutes = Math.min(pricing.discount.discountedMinutes ?? 0, blockSize);
    // With 15 discounted minutes in a block of 30, at 100 instead of 200: 15 * 100 + 15 * 200 =
    // 4500, shown as $45.00 against a regular 30 * 200 = 6000, or $60.00.
    const blockCost = discountedMinutes * discountedCost + (blockSize - discountedMinutes) * regularCost;
    const perMinute = (cost: number) =>
      t('minutePriceLong', { defaultValue: '{{fee}}/minute', fee: formatPrice(cost) });
    // Both texts branch on the same block size, so a rate by the minute is never set against the
    // total of a block.
    return (
      <View>
        <Text testID={testIds.discountedCost} style={styles.discounted}>
          {t('yourCost', {
            defaultValue: 'You: {{fee}}',
            fee:
              blockSize === 1
                ? perMinute(discountedCost)
                : getBlockSizeCostString({ blockCost, blockSize, t, formatPrice }),
          })}
        </Text>
        <View style={styles.row}>
          <Text testID={testIds.originalCost} style={styles.regular}>
            {t('regularAbbreviated', { defaultValue: 'Reg:' })}{' '}
            <Text style={styles.struck}>
              {blockSize === 1 ? perMinute(regularCost) : formatPrice(regularCost * blockSize)}
            </Text>
          </Text>
          {onDetailsPress && (
            <Touchable
              testID={testIds.detailsTouchable}
              accessibilityRole="button"
              hitSlop={15}
              onPress={onDetailsPress}
              style={styles.details}
            >
              <Text style={styles.detailsText}>{detailsLabel || t('details', { defaultValue: 'Details' })}</Text>
            </Touchable>
          )}
        </View>
      </View>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  discounted: { ...typography.caption, ...typography.fontWeightBold, color: palette.primary.darker },
  row: { flexDirection: 'row', alignItems: 'center' },
  regular: { ...typography.caption, lineHeight: 14, color: palette.grey[800] },
  struck: { textDecorationLine: 'line-through' },
  details: { marginStart: spacing(1) },
  detailsText: { ...typography.caption, color: palette.green.main },
}));
