/*
 * Renders a tappable banner for group sessions, with rings behind the text and a drawing of a
 * video call beside it. Whether the group sessions route is registered decides both the press
 * handler and the "Browse Sessions" pill, so the two appear and disappear together. A tap first
 * reports the analytics event and then pushes the route.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { GroupSessionGradient, groupSessionColors } from '@/common/group-sessions';
import { pushAction, useHasRoute, useScreenNavigation } from '@/common/navigation';
import { AppColors, H6, H7, Margin, Padding, Title } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { groupSessionsRoute, groupSessionsRouteName } from '../routes';
import { Rings, VideoCall } from './artwork';

type Props = {
  style?: StyleProp<ViewStyle>;
  titleText?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Without a text, or with an empty one, the body line is left out. `Boolean()` matters there: a
   * bare empty string would become a text child directly inside a `View`, which React Native
   * doesn't allow.
   */
  bodyText?: string;
  bodyStyle?: StyleProp<TextStyle>;
  backgroundImageStyle?: StyleProp<ViewStyle>;
  analyticsEvent?: string;
};

/**
 * The defaults are evaluated on each render in which the prop is missing, so the title is
 * translated at that time. `looks` collects the remaining style props, which come after the
 * banner's own styles and so win over them.
 */
export function GroupSessionsBanner({
  titleText = t('Group Coaching'),
  bodyText,
  analyticsEvent = Events.connect.groupSessionBannerTapped,
  ...looks
}: Props) {
  const navigation = useScreenNavigation();
  const canBrowse = useHasRoute(groupSessionsRouteName);
  function open() {
    // Tracking isn't awaited, so a slow request doesn't delay the navigation.
    void Analytics.track(analyticsEvent);
    navigation.dispatch(pushAction(...groupSessionsRoute()));
  }
  return (
    <TouchableOpacityDebounced
      testID="group-sessions-banner-touchable"
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={canBrowse ? open : undefined}
      style={looks.style}
    >
      <GroupSessionGradient style={styles.banner}>
        <View style={[styles.background, looks.backgroundImageStyle]}>
          <Rings />
        </View>
        <View style={styles.texts}>
          <Title style={[styles.title, looks.titleStyle]}>{titleText}</Title>
          {Boolean(bodyText) && (
            <H7 onDark style={looks.bodyStyle}>
              {bodyText}
            </H7>
          )}
          {canBrowse && (
            <View style={styles.pill}>
              <H6 style={styles.pillText}>{t('Browse Sessions')}</H6>
            </View>
          )}
        </View>
        <View>
          <VideoCall />
        </View>
      </GroupSessionGradient>
    </TouchableOpacityDebounced>
  );
}

/**
 * `background` is taken out of the row's layout, so the rings don't push the texts aside, and
 * `overflow` clips what reaches past the banner.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.medium,
    padding: Padding.standard,
    overflow: 'hidden',
  },
  background: { position: 'absolute', top: 0, right: 0 },
  texts: { flex: 1, alignItems: 'flex-start', gap: Margin.small },
  title: { color: AppColors.white },
  pill: {
    marginTop: Margin.small,
    paddingHorizontal: Padding.standard,
    paddingVertical: Padding.small,
    borderRadius: 16,
    backgroundColor: AppColors.white,
  },
  pillText: { color: groupSessionColors.primaryBlue },
});
