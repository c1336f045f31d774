/*
 * Draws the tappable panel that introduces a coach: call icons, online dot, picture, name, rating
 * and bio. Without a coach it cannot be tapped, and it either explains that coaching has ended or,
 * after a failed load, leaves the message to its parent.
 */
import Phone from 'lucide-react-native/icons/phone';
import Star from 'lucide-react-native/icons/star';
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { GroupSessionGradient } from '@/common/group-sessions';
import { useNumberFormatter } from '@/common/helpers';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, H3, Margin, P1, Padding } from '@/common/theme';
import { Avatar } from '@/experts';

type Coach = {
  name: string | null;
  bio: string | null;
  online: boolean | null;
  rating: { average: number | null } | null;
};

type Props = {
  /**
   * Passed separately from the coach, so the avatar can still show the picture when there is no
   * coach.
   */
  picture?: string | null;
  /** Missing if the coach has left or failed to load. */
  coach?: Coach | null;
  /**
   * Tells apart the two reasons for a missing coach, since only a coach who has left gets the
   * notice.
   */
  hasFailed: boolean;
  showRating: boolean;
  onPress: () => void;
};

/**
 * Expects to be rendered once the first load is over. A coach who is still loading would look the
 * same as one who has left, and the notice would be announced too early.
 */
export function CoachHero({ picture, coach, hasFailed, showRating, onPress }: Props) {
  const { formatMessage } = useIntl();
  const { formatFraction } = useNumberFormatter();
  // A hidden, missing or zero average shows no star: 4.5 is formatted and displayed, while 0
  // counts as no rating.
  const rating = showRating ? coach?.rating?.average : undefined;
  return (
    <Touchable testID="circleCoachingHero" accessibilityRole="button" disabled={!coach} onPress={onPress}>
      <GroupSessionGradient isLight style={[styles.hero, !coach && styles.untouchable]}>
        <View testID="callTypes" style={styles.callTypes}>
          <Video size={20} color={AppColors.text.dark} />
          <Phone size={18} color={AppColors.text.dark} />
          {coach?.online && <View testID="onlineIndicator" style={styles.online} />}
        </View>
        <Avatar testID="expertAvatar" size={115} src={picture} />
        {coach ? (
          <>
            <View testID="expertNameContainer" style={styles.name}>
              <H3 testID="expertName">{coach.name}</H3>
              {rating ? (
                <View style={styles.rating}>
                  <Star size={18} color={AppColors.warningYellow} fill={AppColors.warningYellow} />
                  <P1 testID="expertRating">{formatFraction(rating)}</P1>
                </View>
              ) : null}
            </View>
            <P1 testID="expertBio" style={styles.text}>
              {coach.bio}
            </P1>
          </>
        ) : (
          !hasFailed && (
            <P1 role="alert" accessibilityLiveRegion="assertive" style={styles.text}>
              {formatMessage({
                id: '3db82f8a414a7fa91d2a5aaaf4ebf8ce',
                defaultMessage: 'This circle owner no longer offers coaching.',
              })}
            </P1>
          )
        )}
      </GroupSessionGradient>
    </Touchable>
  );
}

/**
 * The online dot is placed against the white box of call icons and sticks out of its corner by 4.
 * Its radius is half its width of 12, which makes it round. Using `end` instead of `right` lets
 * both move to the other side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  // In a browser, the content of a disabled button would swallow the drag that refreshes the screen.
  untouchable: { pointerEvents: 'none' },
  hero: { alignItems: 'center', gap: Margin.medium, padding: Padding.large },
  callTypes: {
    position: 'absolute',
    top: Margin.standard,
    end: Margin.standard,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.half,
    padding: Padding.half,
    borderRadius: 6,
    backgroundColor: AppColors.white,
  },
  online: {
    position: 'absolute',
    top: -4,
    end: -4,
    width: 12,
    height: 12,
    borderWidth: 2,
    borderColor: AppColors.white,
    borderRadius: 6,
    backgroundColor: AppColors.activeGreen,
  },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: Margin.half },
  rating: { flexDirection: 'row', alignItems: 'center', gap: Margin.small },
  text: { textAlign: 'center' },
});
