/*
 * Shows one expert as a card with a short profile, the biography, the price and the buttons that
 * start a conversation. An A/B variant decides whether the price stands in the profile or below
 * the biography. If the widget shows ratings, pressing the profile part calls `onClickBio`; the
 * talk buttons lie outside that area and call `onSelectExpert` with the conversation type.
 */
import { memo, type ReactNode, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { experimentIds, useABVariant } from '../../widget/analytics';
import { FreeCallText, ListItem, MiniBio, useFreeCallStyles, WidgetContext } from '../../widget/display';
import { TalkButtons } from '../../widget/popover';
import type { ConversationType, Expert } from '../../widget/state';
import { metadataToCostString, useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { useDiscountedRate } from '../prices';

/**
 * The picker's tests spell out the value of `root`, so a change here has to be made there too.
 */
const testIds = {
  root: 'expert-list-item',
  bio: 'expert-list-item-bio',
  price: 'expert-list-item-price',
  bioDetailsButton: 'expert-list-item-bio-details-btn',
};

/**
 * Both handlers receive the expert, so a parent can share one pair of functions among its cards
 * instead of making new ones per card.
 */
type Props = {
  expertiseSourceData: Expert;
  onSelectExpert: (expert: Expert, type: ConversationType) => void;
  onClickBio: (expert: Expert) => void;
};

/**
 * The memo helps only while the parent passes the same expert object and the same handlers. The
 * test ids are attached to the memoised component, outside the memo call, because memo returns a
 * new object.
 */
export const ExpertListItem = Object.assign(
  memo(function ExpertListItem({ expertiseSourceData: expert, onSelectExpert, onClickBio }: Props) {
    const { t, formatPrice } = useTranslation();
    const styles = useStyles();
    const freeCallStyles = useFreeCallStyles();
    const { showExpertRating } = useContext(WidgetContext);
    // Variant '1' moves the price below the biography; with another value, or none, it stays in
    // the profile.
    const isPriceBelowBio = useABVariant(experimentIds.movePriceBelowBio) === '1';
    // `rate` takes precedence over the plain `price` wherever one of them is shown. Both results
    // are placed directly in a View, so they must be elements: React Native accepts bare strings
    // only inside Text.
    const { rate, description } = useDiscountedRate(expert);
    // Only a cost of exactly 0 counts as free. Without pricing this compares undefined with 0, so
    // an expert whose price is unknown is not presented as free.
    const isFree = expert.pricing?.costPerMinute === 0;
    const blockSize = expert.account?.schedulingBlockSize;
    const price = metadataToCostString({ expertiseSource: expert, blockSize, t, formatPrice });

    // Built apart from the card because it is used either inside the pressable area or on its own.
    // MiniBio's `bio` line carries the price here, not the biography, and is hidden if the price
    // stands below or there is none to show.
    const biography = (
      <>
        <ListItem
          style={styles.row}
          content={
            <MiniBio
              expertiseSourceData={expert}
              size={50}
              showConversationTypes
              clickableRating
              hideBio={isPriceBelowBio || !(rate ?? price)}
              bio={rate ?? price}
              bioStyle={isFree && freeCallStyles.free}
              style={styles.miniBio}
            />
          }
        />
        {!isPriceBelowBio && description && <View style={styles.description}>{description}</View>}
        {expert.bio ? (
          <Text testID={testIds.bio} style={styles.bio}>
            {expert.bio}
          </Text>
        ) : null}
      </>
    );
    // In the layout with the price below, a free expert gets FreeCallText alone, without rate or
    // description. Other experts get the rate or the plain price, followed by the description of
    // the discount if there is one.
    return (
      <View testID={testIds.root} style={styles.card}>
        {showExpertRating ? (
          <BiographyButton label={expert.name} onPress={() => onClickBio(expert)}>
            {biography}
          </BiographyButton>
        ) : (
          biography
        )}
        {isPriceBelowBio &&
          (isFree ? (
            <FreeCallText style={styles.price} />
          ) : (
            <View testID={testIds.price} style={styles.priceArea}>
              {rate ?? <Text style={styles.price}>{price}</Text>}
              {description && <View style={styles.description}>{description}</View>}
            </View>
          ))}
        <TalkButtons expertiseSourceData={expert} onSelectConversationType={(type) => onSelectExpert(expert, type)} />
      </View>
    );
  }),
  { testIds },
);

/**
 * The label is the expert's name and may be null, which becomes undefined before it reaches
 * `accessibilityLabel`.
 */
type ButtonProps = { label: string | null; onPress: () => void; children: ReactNode };

/**
 * Reacts to a press anywhere on its children. The keyboard and screen readers get a button behind them instead of one
 * around them, because the children contain a button of their own.
 */
const BiographyButton = ({ label, onPress, children }: ButtonProps) => (
  <Touchable accessible={false} focusable={false} onPress={onPress}>
    <Touchable
      testID={testIds.bioDetailsButton}
      accessibilityRole="button"
      accessibilityLabel={label ?? undefined}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </Touchable>
);

/**
 * `price` styles both the free text and the plain cost, so the two look alike below the biography.
 */
const useStyles = makeStyles(({ palette, shape, spacing, typography }) => ({
  card: { ...shape.boxShadow, borderRadius: shape.borderRadius.large },
  row: { paddingHorizontal: 0, paddingVertical: 0 },
  miniBio: { flex: 1 },
  description: { paddingHorizontal: spacing(1.5), paddingBottom: spacing(1.5) },
  bio: { ...typography.body, color: palette.black.main, paddingHorizontal: spacing(1.5), paddingBottom: spacing(1) },
  priceArea: { alignItems: 'center' },
  price: { ...typography.body, textAlign: 'center' },
}));
