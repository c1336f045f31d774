/*
 * Lays out a price with its unit and, below it, the struck-through regular price with a link to
 * the details. It does no arithmetic and no currency formatting: amounts arrive as finished
 * strings, and optional parts that are left out are not rendered. `ExpertRate` uses it to display
 * the cost of a minute.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';

type Props = {
  /**
   * Already formatted, so it can also be a word such as "FREE!".
   */
  price: string;
  /** What the price is for, such as "/minute". */
  unit?: string;
  /** The price without the user's discount. */
  regularPrice?: string;
  /** Explains the discount. */
  onDetailsPress?: () => void;
  /**
   * The ids come from the caller, so each kind of price can be found in tests under its own names.
   */
  testIds: { price: string; discountedPrice: string };
  style?: StyleProp<ViewStyle>;
};

/** What the user pays, above the regular price if they get a discount. */
export function PriceBlock({ price, unit, regularPrice, onDetailsPress, testIds, style }: Props) {
  const { t } = useTranslation();
  const styles = useCostStyles();
  // The unit is nested in the price's text, so both run on as one line, such as "$2.50/minute".
  // The details link belongs to the row of the regular price: `onDetailsPress` has no effect
  // without `regularPrice`.
  return (
    <View style={[styles.root, style]}>
      <View testID={testIds.price} style={styles.priceWrapper}>
        <Text style={styles.priceText}>
          {price}
          {unit && <Text style={styles.captionText}>{unit}</Text>}
        </Text>
      </View>
      {regularPrice && (
        <View style={styles.discountContainer}>
          <Text testID={testIds.discountedPrice} style={styles.captionText}>
            {t('regularAbbreviated', { defaultValue: 'Reg:' })}{' '}
            <Text style={styles.discountPriceText}>{regularPrice}</Text>
          </Text>
          {onDetailsPress && (
            <Touchable accessibilityRole="button" hitSlop={15} onPress={onDetailsPress}>
              <Text style={[styles.captionText, styles.detailsPressableText]}>
                {t('details', { defaultValue: 'Details' })}
              </Text>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `detailsPressableText` only sets a colour and has to come after `captionText` in the style array
 * to override its black. The row of the regular price wraps, so the link can move to the next line
 * in a narrow container.
 */
const useCostStyles = makeStyles(({ palette, spacing, typography }) => ({
  root: { flexDirection: 'column' },
  priceWrapper: { flexDirection: 'row', alignItems: 'flex-end' },
  priceText: { ...typography.fontWeightMedium, fontSize: typography.h4.fontSize, color: palette.black.main },
  captionText: { ...typography.caption, color: palette.black.main },
  discountPriceText: { textDecorationLine: 'line-through' },
  discountContainer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing(1) },
  detailsPressableText: { color: palette.green.main },
}));
