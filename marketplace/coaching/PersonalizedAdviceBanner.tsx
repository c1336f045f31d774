/*
 * Advertises one-to-one coaching with two overlapping avatars, a text and, if known, a price for
 * half an hour. The offer comes from the caller and may arrive after the first render: the banner
 * is complete without it, and pictures and price are filled in later. A tap pushes the advice
 * route if that is registered. The spinner for the loading phase is here too, because it shares
 * the banner's height.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { GroupSessionGradient, groupSessionColors } from '@/common/group-sessions';
import { Spinner } from '@/common/loading';
import { pushAction, useHasRoute, useScreenNavigation } from '@/common/navigation';
import { AppColors, B2, fontSizes, H7, Margin, Padding, Title } from '@/common/theme';
import { t } from '@/core/i18n';
import { formatPrice } from '@/experts';
import { personalizedAdviceRoute, personalizedAdviceRouteName } from '../routes';
import { Avatar } from './Avatar';
import { Waves } from './artwork';
import type { AdviceOffer } from './coachingRules';

/**
 * Used for the spinner and as the banner's minimum height, so that the content below hardly moves
 * when one replaces the other. Longer texts can still make the banner taller.
 */
const bannerHeight = 122;

/** Without an offer, the avatars are empty and there is no price. */
export function PersonalizedAdviceBanner({ offer = {} }: { offer?: AdviceOffer }) {
  const navigation = useScreenNavigation();
  const canOpen = useHasRoute(personalizedAdviceRouteName);
  // The cost is in cents per minute. 105 becomes 30 * 105 = 3150 cents, shown as $32.
  const { smallPicture, largePicture, lowestCostPerMinute } = offer;
  return (
    <TouchableOpacityDebounced
      testID="personalized-advice-banner-touchable"
      accessibilityRole="button"
      onPress={canOpen ? () => navigation.dispatch(pushAction(...personalizedAdviceRoute())) : undefined}
      style={styles.banner}
    >
      <GroupSessionGradient style={StyleSheet.absoluteFill}>
        <Waves />
      </GroupSessionGradient>
      <View style={styles.avatars}>
        <Avatar
          testID="personalized-advice-small-avatar"
          src={smallPicture}
          size={55}
          borderWidth={3}
          backgroundColor={groupSessionColors.primaryBlue}
        />
        <Avatar
          testID="personalized-advice-large-avatar"
          src={largePicture}
          size={80}
          borderWidth={4}
          backgroundColor={AppColors.torquise}
          style={styles.largeAvatar}
        />
      </View>
      <View style={styles.texts}>
        <Title style={styles.title}>{t('Talk with a Coach!')}</Title>
        <H7 onDark>{t('Receive personalized advice from our health professionals.')}</H7>
        {lowestCostPerMinute !== undefined && (
          <B2 onDark testID="personalized-advice-price">
            {t('Starts at only {{cost}} / 30 min', { cost: formatPrice(30 * lowestCostPerMinute) })}
          </B2>
        )}
      </View>
    </TouchableOpacityDebounced>
  );
}

/**
 * `CoachingSlot` shows this while the code of `ExpertBanner` loads, and `ExpertBanner` shows it
 * again while the sessions load, so the user sees the same spinner throughout.
 */
export const LoadingBanner = () => (
  <Spinner testID="learning-library-coaching-loader" style={{ height: bannerHeight }} />
);

/**
 * In the box of 112 by 100, the large avatar of 80 starts 32 from the leading edge and 20 from the
 * top. It therefore covers a corner of the small one, which is 55 wide. `end` mirrors this in
 * right-to-left layouts.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: bannerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.medium,
    paddingHorizontal: Padding.standard,
    paddingVertical: Padding.half,
  },
  avatars: { width: 112, height: 100 },
  largeAvatar: { position: 'absolute', end: 0, bottom: 0 },
  texts: { flex: 1, gap: Margin.xsmall },
  title: { color: AppColors.white, fontSize: fontSizes.xLarge },
});
