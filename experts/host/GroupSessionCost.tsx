/*
 * Works out what a user pays for a group session and renders it, with the regular price struck
 * through next to it when a discount applies. The amount to pay is chosen first, and an unknown
 * one ends the render before anything is formatted.
 */
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { groupSessionColors } from '@/common/group-sessions';
import { Margin, textStyles } from '@/common/theme';
import { getBestAvailableLanguage, insertedText, t } from '@/core/i18n';
import { formatPrice } from './formatPrice';

/** Amounts are in cents. */
type Pricing = { totalCost: number | null; discount?: { discountedCost: number | null } | null };

/**
 * Only the length of seriesParts is used. Null, undefined and an empty array all mean a single
 * session.
 */
interface Props extends Pick<ViewProps, 'style' | 'testID'> {
  pricing: Pricing;
  seriesParts?: readonly unknown[] | null;
}

const testIds = {
  price: 'group-session-cost-price',
  originalPrice: 'group-session-cost-original-price',
  discountDetailsLabel: 'group-session-cost-discount-details-label',
};

function Cost({ pricing, seriesParts, style, testID }: Props) {
  const { totalCost, discount } = pricing;
  // Uses ?? so that a discounted cost of 0 counts as a price and doesn't fall back to the regular
  // one. With a total of 5000 and a discounted cost of 3000, the result is 3000, shown as $30.
  const cost = discount?.discountedCost ?? totalCost;
  // Only null is unknown. A cost of 0 goes on and is shown as FREE. The regular price further down
  // is stricter: it needs a total that is neither null nor 0, so a discount on a free session adds
  // no second line.
  if (cost === null) return null;
  const price = formatPrice(cost);
  return (
    <View testID={testID} style={style}>
      <Text testID={testIds.price} style={styles.price}>
        {seriesParts?.length
          ? t('2f9527a2b247a2083dc992acf79b140e', {
              defaultValue_one: '{{price}} for all {{count}} sessions',
              defaultValue_other: '{{price}} for all {{count}} sessions',
              price,
              count: seriesParts.length,
            })
          : price}
      </Text>
      {discount && totalCost ? (
        <View style={styles.discount}>
          <Text style={styles.regular}>
            {t('Reg: ')}
            <Text testID={testIds.originalPrice} style={styles.struck}>
              {insertedText(formatPrice(totalCost), getBestAvailableLanguage())}
            </Text>
          </Text>
          <Text testID={testIds.discountDetailsLabel} style={styles.details}>
            {t('Details')}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/** A group session's price for this user, and the regular one if they get a discount. Nothing for an unknown price. */
export const GroupSessionCost = Object.assign(Cost, { testIds });

const styles = StyleSheet.create({
  price: { ...textStyles.bold, ...textStyles.body, ...textStyles.dark },
  discount: { flexDirection: 'row', gap: Margin.medium },
  regular: { ...textStyles.regular, ...textStyles.subHeader, ...textStyles.light },
  struck: { textDecorationLine: 'line-through' },
  details: { ...textStyles.bold, ...textStyles.subHeader, color: groupSessionColors.primaryBlue },
});
