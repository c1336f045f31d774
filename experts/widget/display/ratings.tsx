/*
 * Draws ratings as stars, from a single star up to a whole review. A value is split into a
 * percentage for each of five stars, and `Star` rounds that to empty, half or full and paints it
 * with a gradient. `FiveStarRating` arranges the stars and, given a callback, turns them into
 * buttons. `Ratings` adds the exact average as text, and `Review` adds the comment and reply. None
 * of them stores the rating, which comes from the caller at each render.
 */
import { useState } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Touchable } from '@/common/buttons';
import { formattersOf } from '@/core/i18n/formattersOf';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { useTranslation } from '../text';
import { createIds } from './createIds';

/**
 * Names the parts that a caller may style, with view styles for boxes and text styles for texts.
 * All are optional.
 */
type Styles<ViewPart extends string, TextPart extends string> = Partial<
  Record<ViewPart, StyleProp<ViewStyle>> & Record<TextPart, StyleProp<TextStyle>>
>;

const starTestIDs = { unfilledStar: 'ratings-ui-unfilled-star', filledStar: 'ratings-ui-filled-star' };
const fiveStarTestIDs = {
  ...starTestIDs,
  starContainer: 'rating-input-star-container',
  touchable: 'rating-input-touchable',
};
const ratingsTestIDs = { value: 'rating-numeric-value' };
const reviewTestIDs = {
  text: 'review-text',
  header: 'review-header',
  replyHeader: 'review-reply-header',
  replyText: 'review-reply-text',
};

/**
 * Gives 0, 50 or 100: 20 becomes 0, 25 and 70 become 50, and 75 becomes 100. The clamp holds
 * values outside the range at its ends.
 */
const roundToNearest50Percent = (percent: number) => Math.max(0, Math.min(100, 50 * Math.round(percent / 50)));

/**
 * Only counts up, so a number is never given to a second star, even after the first is gone.
 */
let mountedStars = 0;
const gold = '#ffc200';
const starPath = 'M13.865 1.5l3.82 8.2l8.55 1.25l-6.2 6.3l1.47 9l-7.64-4.25l-7.64 4.25l1.47-9l-6.2-6.3l8.55-1.25z';

type StarProps = { percentFilled?: number; style?: StyleProp<ViewStyle> };

/**
 * The aspect ratio equals that of the `viewBox`, so a width is enough to size a star: 20 wide is
 * about 20.4 high.
 */
function Star({ percentFilled = 0, style }: StarProps) {
  // The initializer runs when the star mounts, which keeps its gradient id the same through later
  // renders.
  const [{ fill }] = useState(() => createIds(`Star-${mountedStars++}`, ['fill']));
  // The test id follows the rounded value: a half star counts as filled, one at 20 percent as
  // unfilled.
  const filled = roundToNearest50Percent(percentFilled);
  // Swapping the ends makes a half star fill from the right in a right-to-left layout. The two
  // stops share one offset, which gives a hard edge between gold and transparent instead of a
  // blend.
  const [start, end] = isRightToLeft() ? ['100%', '0%'] : ['0%', '100%'];
  return (
    <View
      testID={filled > 0 ? starTestIDs.filledStar : starTestIDs.unfilledStar}
      style={[{ aspectRatio: 27.73 / 28.25 }, style]}
    >
      <Svg width="100%" height="100%" viewBox="0 0 27.73 28.25">
        <Defs>
          <LinearGradient id={fill.value} x1={start} x2={end}>
            <Stop offset={`${filled}%`} stopColor={gold} />
            <Stop offset={`${filled}%`} stopColor={gold} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Path d={starPath} fill={fill.url} stroke={gold} strokeWidth={1.5} strokeLinejoin="round" />
      </Svg>
    </View>
  );
}

const stars = [1, 2, 3, 4, 5];

/**
 * For a value of 3.7, stars 1 to 3 give 100, star 4 gives about 70 and star 5 gives 0, because 4.7
 * is below 5. For exactly 3, star 4 reaches the last expression, where the remainder of 0 leaves
 * it empty.
 */
const percentOf = (star: number, value: number) => {
  if (star <= value) return 100;
  return value + 1 < star ? 0 : 100 * (value % 1);
};

type FiveStarProps = {
  /** From 0 to 5. */
  value: number;
  /** Makes the stars pressable. */
  onValueChange?: (star: number) => void;
  /**
   * Texts by star number, from 1 to 5. Stars without an entry get none.
   */
  subtexts?: Partial<Record<number, string>>;
  marginBetweenStars?: number;
  styles?: { container?: StyleProp<ViewStyle>; starSvg?: StyleProp<ViewStyle> };
};

/**
 * Without a callback the row is a single image to screen readers, with a label such as "3.7/5", or
 * "4/5" for a whole number. With one, that role is left out, so that each star can be reached as a
 * button of its own.
 */
export const FiveStarRating = Object.assign(
  ({ value, onValueChange, subtexts, marginBetweenStars = 0, styles }: FiveStarProps) => (
    <View
      {...(!onValueChange && { role: 'img', accessibilityLabel: `${Number(value.toFixed(1))}/5` })}
      style={[{ flexDirection: 'row', justifyContent: 'space-between' }, styles?.container]}
    >
      {stars.map((number) => {
        // The stars may shrink to fit a narrow container, and the last has no margin, so the row
        // ends flush.
        const star = <Star percentFilled={percentOf(number, value)} style={styles?.starSvg} />;
        return (
          <View
            key={number}
            testID={fiveStarTestIDs.starContainer}
            style={{ flexShrink: 1, marginEnd: number < 5 ? marginBetweenStars : 0 }}
          >
            {onValueChange ? (
              <Touchable
                testID={fiveStarTestIDs.touchable}
                accessibilityRole="button"
                accessibilityLabel={String(number)}
                activeOpacity={0.75}
                onPress={() => onValueChange(number)}
              >
                {star}
              </Touchable>
            ) : (
              star
            )}
            {subtexts?.[number] ? <Text style={{ textAlign: 'center' }}>{subtexts[number]}</Text> : null}
          </View>
        );
      })}
    </View>
  ),
  { testIDs: fiveStarTestIDs },
);

type RatingsProps = {
  averageRating: number;
  numberOfRatings?: number;
  getReviewText: (count: number) => string;
  style?: Styles<'starContainer', 'text' | 'ratingCount'>;
};

/**
 * Always one decimal, so an average of 4 reads 4.0 in English.
 */
const oneDecimal = { minimumFractionDigits: 1, maximumFractionDigits: 1 };

/** Five stars, the average, and the number of reviews if it is given. */
export const Ratings = Object.assign(
  ({ averageRating, numberOfRatings, getReviewText, style }: RatingsProps) => {
    // The language sets the decimal mark. The text shows the average to a tenth while the stars go
    // by halves, so 4.2 stands beside four full stars. A count of 0 still shows its parentheses,
    // as only `undefined` hides them.
    const { language } = useTranslation();
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <FiveStarRating value={averageRating} styles={{ starSvg: [{ width: 20 }, style?.starContainer] }} />
        <Text style={[{ fontSize: 20, marginStart: 4 }, style?.text]}>
          <Text testID={ratingsTestIDs.value}>{formattersOf(language).numbers(oneDecimal).format(averageRating)}</Text>
          {numberOfRatings !== undefined && (
            <>
              {' ('}
              <Text style={[{ textDecorationLine: 'underline' }, style?.ratingCount]}>
                {getReviewText(Math.round(numberOfRatings))}
              </Text>
              )
            </>
          )}
        </Text>
      </View>
    );
  },
  { testIDs: ratingsTestIDs },
);

const HEADER_SEPARATOR = '  |  ';

type ReviewProps = {
  rating: number;
  comment: string;
  date?: string;
  reviewerName?: string;
  reply?: string;
  texts: { replyHeader: string };
  marginBetweenStars?: number;
  styles?: Styles<'container' | 'starContainer', 'bodyText' | 'headerText' | 'replyHeaderText' | 'replyText'>;
};

/**
 * `headerText`, `replyHeaderText` and `replyText` are applied after `bodyText`, so they need to
 * name only what differs from it. An empty reply leaves out its whole block, heading included.
 */
export const Review = Object.assign(
  ({ rating, comment, date, reviewerName, reply, texts, marginBetweenStars, styles }: ReviewProps) => {
    // Dropping the missing parts first means that the separator stands only between two that
    // exist. With a name alone the header is just that name, and with neither it is empty and
    // isn't rendered.
    const header = [date, reviewerName].filter(Boolean).join(HEADER_SEPARATOR);
    return (
      <View style={[{ alignItems: 'flex-start' }, styles?.container]}>
        <FiveStarRating
          value={rating}
          marginBetweenStars={marginBetweenStars}
          styles={{
            container: { marginBottom: 12 },
            starSvg: [{ width: 30 }, styles?.starContainer],
          }}
        />
        {header ? (
          <Text testID={reviewTestIDs.header} style={[{ marginBottom: 6 }, styles?.bodyText, styles?.headerText]}>
            {header}
          </Text>
        ) : null}
        <Text testID={reviewTestIDs.text} style={styles?.bodyText}>
          {comment}
        </Text>
        {reply ? (
          <View style={{ marginStart: 24, marginTop: 12 }}>
            <Text
              testID={reviewTestIDs.replyHeader}
              style={[{ marginBottom: 4 }, styles?.bodyText, styles?.replyHeaderText]}
            >
              {texts.replyHeader}
            </Text>
            <Text testID={reviewTestIDs.replyText} style={[styles?.bodyText, styles?.replyText]}>
              {reply}
            </Text>
          </View>
        ) : null}
      </View>
    );
  },
  { testIDs: reviewTestIDs },
);
