/*
 * Draws a person as a circle with a picture or, without one, initials, and in one of the apps puts
 * a badge with today's points over its lower edge. The diameter drives the other measures: font
 * size, badge size and badge position are all fractions of it, so an avatar scales as a whole. The
 * badge is a component of its own that fetches the points by user ID, while the rest is drawn from
 * the props alone. A gray circle of the same size stands in while the user is still loading.
 */
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useNumberFormatter } from '@/common/helpers/formatters';
import { getInitials } from '@/common/helpers/text';
import { LoadingFastImage } from '@/common/loading/LoadingFastImage';
import { AppColors } from '@/common/theme';
import { isCurrentAppZQ } from '@/core/config';
import { t } from '@/core/i18n';
import { useTodayOvraPoints } from './ovraPoints';

export const AvatarImageLocation = {
  CircleTile: 'circleTile',
  Profile: 'profile',
  CircleDetails: 'circleDetails',
  Feed: 'feed',
} as const;
/**
 * The union of the values above, under the same name, so that one import serves as both value and
 * type.
 */
export type AvatarImageLocation = (typeof AvatarImageLocation)[keyof typeof AvatarImageLocation];

/**
 * Added to the badge's `bottom`, so a negative number moves the badge further down.
 */
const badgeOffsets = {
  [AvatarImageLocation.CircleTile]: 0,
  [AvatarImageLocation.Profile]: -20,
  [AvatarImageLocation.CircleDetails]: -13,
  [AvatarImageLocation.Feed]: 0,
};

export const getAvatarOvraPointsAdjustment = (location?: AvatarImageLocation) =>
  location === undefined ? 0 : badgeOffsets[location];

type AvatarUser = {
  userId: string;
  profile?: { displayName?: string | null; picture?: string | null } | null;
};

type Props = {
  user: AvatarUser;
  /** The diameter. */
  size?: number;
  imageLocation?: AvatarImageLocation;
  hidePoints?: boolean;
  /** Overrides the profile picture. */
  imageUri?: string;
  /**
   * Goes on the outer view, where `size` overrides any width or height in it.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Applied last to the circle, so it can override its color, border and even its diameter.
   */
  customBackgroundStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Reaches the number in the badge, not the pill behind it.
   */
  customPointsStyle?: StyleProp<TextStyle>;
};

function Avatar({
  user,
  size = 80,
  imageLocation,
  hidePoints = false,
  imageUri,
  style,
  customBackgroundStyle,
  textStyle,
  customPointsStyle,
}: Props) {
  // A size of 80 gives a badge font of 20, a `bottom` of -0.4 * 20 + 1 = -7, or -27 on a profile,
  // and initials raised by 10 to make room for the badge.
  const pointsSize = size / 4;
  const showsPoints = isCurrentAppZQ() && !hidePoints;
  // `||` rather than `??`, so that an empty string also falls through, first to the profile
  // picture and then to the initials.
  const uri = imageUri || user.profile?.picture;
  return (
    <View style={[style, { width: size, height: size }]}>
      <View
        style={[
          imageWrapperStyles,
          uri ? styles.behindPicture : undefined,
          { width: size, height: size, borderRadius: size },
          customBackgroundStyle,
        ]}
      >
        {uri ? (
          <LoadingFastImage
            options={{ uri, cache: 'web' }}
            resizeMode="cover"
            testID="profile-image"
            accessibilityLabel={t('Profile image')}
            style={styles.picture}
          />
        ) : (
          <Text
            allowFontScaling={false}
            style={[
              styles.initials,
              { fontSize: (32 * size) / 80 },
              showsPoints && { bottom: pointsSize / 2 },
              textStyle,
            ]}
          >
            {getInitials(user.profile?.displayName)}
          </Text>
        )}
      </View>
      {showsPoints && (
        <PointsBadge
          userId={user.userId}
          size={pointsSize}
          bottom={-0.4 * pointsSize + 1 + getAvatarOvraPointsAdjustment(imageLocation)}
          style={customPointsStyle}
        />
      )}
    </View>
  );
}

type BadgeProps = {
  userId: string;
  size: number;
  bottom: number;
  style?: StyleProp<TextStyle>;
};

/**
 * Separate from the avatar so that the points hook runs only where a badge is shown. The view
 * spans the avatar's width to center a pill that grows with the number.
 */
export function PointsBadge({ userId, size, bottom, style }: BadgeProps) {
  const { points, loading } = useTodayOvraPoints({ userId });
  const { format } = useNumberFormatter();
  return (
    <View testID={`ovrapoints-badge-${userId}`} style={[styles.badge, { bottom }]}>
      {loading ? (
        <ActivityIndicator color={AppColors.ovraLavender} accessibilityLabel={t('Loading points')} />
      ) : (
        <View style={[styles.pill, { borderRadius: size }]}>
          <Text
            allowFontScaling={false}
            numberOfLines={1}
            ellipsizeMode="clip"
            style={[styles.points, { fontSize: size, paddingHorizontal: size / 3 }, style]}
          >
            {format(points)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Takes the same `size` default as the avatar, so that nothing shifts when the user arrives.
 */
const Loading = ({ size = 80, style }: Pick<Props, 'size' | 'style'>) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={t('Loading profile')}
    style={[styles.loading, style, { width: size, height: size, borderRadius: size }]}
  />
);

/**
 * `Object.assign` adds to the `Avatar` function itself, which makes the placeholder available as
 * `UserAvatar.Loading`.
 */
export const UserAvatar = Object.assign(Avatar, { displayName: 'UserAvatar', Loading });

/**
 * `overflow` clips the square picture to the circle. The avatar reads this constant only when it
 * renders, so it can be declared below it.
 */
export const imageWrapperStyles: ViewStyle = {
  backgroundColor: AppColors.ovraBlue,
  borderColor: AppColors.backgroundLightGray,
  borderWidth: 1,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  behindPicture: { backgroundColor: AppColors.backgroundLightGray },
  initials: { color: AppColors.white },
  badge: { position: 'absolute', width: '100%', alignItems: 'center' },
  pill: { backgroundColor: AppColors.ovraLavender, overflow: 'hidden' },
  points: { color: AppColors.white },
  loading: { backgroundColor: AppColors.backgroundLightGray },
});
