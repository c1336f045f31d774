/*
 * Shows an expert in brief: picture, name, rating, the ways to get in touch, and a bio. What
 * appears depends on three sources: the expert's data, the `hide` and `show` props of the caller,
 * and the widget's settings from `WidgetContext`. The context decides which conversation types
 * exist and whether ratings may show at all, while the expert's availability only colours the
 * icons. Missing data leaves out its part of the block, except for the picture, which has a
 * placeholder.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ConversationType, type Expert } from '../state';
import { useTranslation } from '../text';
import { makeStyles, theme } from '../theme';
import { Avatar } from './Avatar';
import { Phone, Schedule, Video } from './icons';
import { Ratings } from './ratings';
import { WidgetContext } from './WidgetContext';

const testIds = {
  avatar: 'expert-avatar',
  name: 'expert-name',
  bio: 'expert-bio',
  profile: 'expert-profile',
  rating: 'expert-rating',
};

/**
 * Two separate flags: `online` colours the video icon and puts the bubble on the picture,
 * `available` colours the phone icon. Null or undefined counts as no.
 */
type Availability = { online?: boolean | null; available?: boolean | null };

type MethodsProps = { conversationTypes: ConversationType[]; expertiseSourceData: Availability };

/** An icon for each conversation type. Those that the expert can't take now are grey. */
function CommunicationMethodsStatus({ conversationTypes, expertiseSourceData }: MethodsProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // True if the widget has at least one of the given types. Scheduling needs this, since video and
  // phone appointments share one icon.
  const offers = (...types: ConversationType[]) => types.some((type) => conversationTypes.includes(type));
  // `undefined` lets the icon fall back to its own default, the theme's primary colour.
  const colorOf = (isEnabled?: boolean | null) => (isEnabled ? undefined : theme.palette.grey.icon);
  // The label sits on the wrapper, as the icon has no text of its own. `collapsable={false}` keeps
  // Android from removing this view from the native hierarchy as mere layout.
  const method = (label: string, icon: ReactNode) => (
    <View role="img" collapsable={false} accessibilityLabel={label} style={styles.method}>
      {icon}
    </View>
  );
  // The schedule icon gets no colour from the expert, because an appointment doesn't depend on who
  // is online now.
  return (
    <View style={styles.methods}>
      {offers(ConversationType.videoNow) &&
        method(t('Video', { defaultValue: 'Video' }), <Video color={colorOf(expertiseSourceData.online)} />)}
      {offers(ConversationType.callNow) &&
        method(t('phone', { defaultValue: 'Phone' }), <Phone color={colorOf(expertiseSourceData.available)} />)}
      {offers(ConversationType.scheduleVideo, ConversationType.scheduleCall) &&
        method(t('schedule', { defaultValue: 'Schedule' }), <Schedule />)}
    </View>
  );
}

type Props = {
  expertiseSourceData: Pick<Expert, 'name' | 'bio' | 'image' | 'rating'> & Availability;
  /** The diameter of the picture. */
  size?: number;
  /**
   * Also drops the margin that separates the text from the picture.
   */
  hideAvatar?: boolean;
  /** Shown in place of the expert's own. */
  bio?: ReactNode;
  /** Cuts off a longer text. */
  bioLines?: number;
  hideBio?: boolean;
  /**
   * Hides only the number. The stars and the average stay, and still need a count other than zero.
   */
  hideRatingCount?: boolean;
  /** Underlines the number of reviews. The caller makes the block pressable. */
  clickableRating?: boolean;
  showConversationTypes?: boolean;
  extraProfileData?: ReactNode;
  avatarStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  profileStyle?: StyleProp<ViewStyle>;
  bioStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/**
 * A rating needs the consent of the context, an average and a count, each other than zero. An
 * expert with an average of 4.2 but a count of 0 shows no stars.
 */
export const MiniBio = Object.assign(
  ({
    expertiseSourceData,
    size,
    hideAvatar,
    bio,
    bioLines,
    hideBio,
    hideRatingCount,
    clickableRating,
    showConversationTypes,
    extraProfileData,
    avatarStyle,
    nameStyle,
    profileStyle,
    bioStyle,
    style,
  }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const { conversationTypes, showExpertRating } = useContext(WidgetContext);
    const { name, image, online, rating } = expertiseSourceData;
    // An empty `bio` falls back to the expert's own text, so only `hideBio` can leave the bio out.
    // A string becomes a `Text` that obeys `bioLines` and `bioStyle`. Any other node goes into a
    // plain `View`, where these two have no effect.
    const shownBio = bio || expertiseSourceData.bio;
    // A `size` of 0 counts as not given and becomes 40.
    return (
      <View style={[styles.block, style]}>
        {!hideAvatar && (
          <Avatar
            testID={testIds.avatar}
            src={image?.url}
            size={size || 40}
            available={online ?? false}
            style={[styles.avatar, avatarStyle]}
          />
        )}
        <View testID={testIds.profile} style={[styles.profile, !hideAvatar && styles.besideAvatar, profileStyle]}>
          <Text testID={testIds.name} style={[styles.name, nameStyle]}>
            {name}
          </Text>
          {showExpertRating && rating?.average && rating.count ? (
            <View testID={testIds.rating}>
              <Ratings
                averageRating={rating.average}
                numberOfRatings={hideRatingCount ? undefined : rating.count}
                getReviewText={(count) =>
                  t('reviewCount', {
                    defaultValue_one: '{{count}} review',
                    defaultValue_other: '{{count}} reviews',
                    count,
                  })
                }
                style={{
                  starContainer: styles.star,
                  text: styles.ratingText,
                  ratingCount: clickableRating ? styles.clickableCount : styles.plainCount,
                }}
              />
            </View>
          ) : null}
          {showConversationTypes && (
            <CommunicationMethodsStatus
              conversationTypes={conversationTypes}
              expertiseSourceData={expertiseSourceData}
            />
          )}
          {!hideBio && typeof shownBio === 'string' && shownBio ? (
            <Text testID={testIds.bio} numberOfLines={bioLines} style={[styles.bio, bioStyle]}>
              {shownBio}
            </Text>
          ) : null}
          {!hideBio && typeof shownBio !== 'string' && shownBio ? <View testID={testIds.bio}>{shownBio}</View> : null}
          {extraProfileData}
        </View>
      </View>
    );
  },
  { testIds },
);

/**
 * `flexShrink` on the profile makes a long bio wrap beside the picture instead of running out of
 * the row. `Ratings` underlines its count by default, which `plainCount` takes back and
 * `clickableCount` keeps.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  methods: { flexDirection: 'row', marginVertical: spacing(0.25) },
  method: { marginEnd: spacing(1) },
  block: { flexDirection: 'row', margin: 12 },
  avatar: { borderWidth: 1, borderColor: palette.grey[400] },
  profile: { flexShrink: 1 },
  besideAvatar: { marginStart: 20 },
  name: { ...typography.body, ...typography.fontWeightBold, color: palette.black.main },
  star: { width: 12 },
  ratingText: {
    ...typography.body,
    fontSize: typography.body.fontSize,
    color: palette.black.main,
    marginStart: spacing(0.5),
  },
  clickableCount: { color: palette.primary.main },
  plainCount: { textDecorationLine: 'none' },
  bio: { ...typography.body, color: palette.black.main },
}));
