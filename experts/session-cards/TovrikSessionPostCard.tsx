/*
 * Draws a group session as a compact card of fixed height for a post. It is given a loaded session
 * and does no requests itself: a press on the card or on its button calls onPress. bookingStateOf
 * decides both the button's title and whether a press does anything, so the two can't disagree.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons';
import { GroupSessionGradient, groupSessionColors } from '@/common/group-sessions';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, B2, B3, fontSizes, H6, Margin, Padding, textStyles } from '@/common/theme';
import { Pressable } from '@/platform/views/touchable';
import { formatPrice } from '../host/formatPrice';
import { SessionPicture } from './SessionPicture';
import { bookingStateOf, type SessionData } from './session';
import { useSessionDate } from './useSessionDate';

const testIds = {
  startDate: 'session-post-card-start-date',
  image: 'session-post-card-image',
  initialsAvatar: 'session-post-card-initials-avatar',
  button: 'session-post-card-button',
};

/**
 * Exported so that the placeholder for a loading or missing session can take up the same space.
 */
export const postCardHeight = 170;

/**
 * The keys are the results of bookingStateOf. A new state there needs a title here, or the lookup
 * in PostCard no longer compiles.
 */
const buttonTitles = {
  ended: { id: 'p4NRvq', defaultMessage: 'Session Ended' },
  full: { id: '8wr5AZ', defaultMessage: 'Session Full' },
  open: { id: 'wl5cm4', defaultMessage: 'Book Now' },
} as const;

type Props = { session: SessionData; onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

function PostCard({ session, onPress, style, testID }: Props) {
  const { formatMessage } = useIntl();
  const date = useSessionDate(session);
  // The clock is read at each render, so the state is that of the latest render. A start in the
  // past wins over a lack of places: a full session that has begun reads "Session Ended".
  const bookingState = bookingStateOf(session, new Date());
  // This has to reach both the card and the button. With only the button disabled, a press on the
  // title would still open the booking of a full session.
  const disabled = bookingState !== 'open';
  return (
    // Not accessible itself, which would hide the button inside.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
    >
      <View style={styles.top}>
        <View style={styles.picture}>
          <SessionPicture {...session} imageTestID={testIds.image} initialsTestID={testIds.initialsAvatar} />
          {session.pricing && <PriceBadge pricing={session.pricing} />}
        </View>
        <GroupSessionGradient isLight style={styles.heading}>
          <B3 testID={testIds.startDate}>{date}</B3>
          <H6 numberOfLines={2}>{session.title}</H6>
        </GroupSessionGradient>
      </View>
      <View style={styles.bottom}>
        <B3 numberOfLines={3} style={styles.description}>
          {session.description}
        </B3>
        <Touchable
          accessibilityRole="button"
          testID={testIds.button}
          disabled={disabled}
          hitSlop={6}
          onPress={onPress}
          style={[styles.button, disabled && styles.inactive]}
        >
          <B2 onDark>{formatMessage(buttonTitles[bookingState])}</B2>
        </Touchable>
      </View>
    </Pressable>
  );
}

/** A group session within a post. */
export const TovrikSessionPostCard = Object.assign(PostCard, { testIds });

/**
 * Shows the price over the picture. For a total of 4500 with a discounted cost of 3000, it strikes
 * out $45 and puts $30 after it.
 */
function PriceBadge({ pricing: { totalCost, discount } }: { pricing: NonNullable<SessionData['pricing']> }) {
  // An unknown total hides the badge, even if there is a discount. A total of 0 is a known price
  // and shows as free.
  if (totalCost === null) return null;
  const regular = formatPrice(totalCost);
  // The type test keeps a discounted cost of 0, which a truthiness test would take for no
  // discount: 1500 reduced to 0 gives a struck $15 and then the free label.
  return (
    <Text style={styles.price}>
      {typeof discount?.discountedCost === 'number' ? (
        <>
          <Text style={styles.struck}>{regular}</Text> {formatPrice(discount.discountedCost)}
        </>
      ) : (
        regular
      )}
    </Text>
  );
}

/**
 * At 16 to 9, the picture is 160 wide. Of the card's 170, the borders take 2 and this row 90,
 * which leaves 78 for the description and the button.
 */
const topHeight = 90;

/**
 * The button is at least 32 high, and its hit slop of 6 on each side brings the touch area to 44.
 * Struck text sets a normal weight because it is nested in the bold price and would inherit that.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: postCardHeight,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: AppColors.backgroundLightGray,
    overflow: 'hidden',
    backgroundColor: AppColors.white,
  },
  pressed: { opacity: 0.8 },
  top: { flexDirection: 'row', height: topHeight },
  picture: { height: topHeight, aspectRatio: 16 / 9 },
  heading: { flex: 1, justifyContent: 'center', gap: Margin.small, padding: Padding.half },
  bottom: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Margin.half, paddingHorizontal: Padding.medium },
  description: { flex: 1 },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: Padding.medium,
    borderRadius: 16,
    backgroundColor: groupSessionColors.primaryBlue,
  },
  inactive: { opacity: 0.5 },
  price: {
    ...textStyles.bold,
    ...textStyles.dark,
    position: 'absolute',
    end: Margin.small,
    bottom: Margin.small,
    paddingHorizontal: Padding.half,
    paddingVertical: Padding.xsmall,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    backgroundColor: AppColors.white,
  },
  struck: { fontWeight: 'normal', textDecorationLine: 'line-through' },
});
