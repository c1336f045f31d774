/*
 * Offers a user who is not a member the way into a circle. Depending on the circle and a feature
 * flag, the button either opens the subscription route or joins directly through
 * `useJoinPublicCircle`, and its title follows the same choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type UpdateCacheOnJoinCircle, useJoinPublicCircle, useSocialRouter } from '@/circles';
import { BigActionButton } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, Margin } from '@/common/theme';
import { Feature, useFeatures } from '@/core/features';
import type { LoadedCircle } from './useCircleDetails';

type Props = {
  /** The button is disabled without it. */
  circle?: LoadedCircle;
  isSubscriptionCircle: boolean;
  updateCacheOnJoinCircle?: UpdateCacheOnJoinCircle;
};

export function JoinBar({ circle, isSubscriptionCircle, updateCacheOnJoinCircle }: Props) {
  const { formatMessage } = useIntl();
  const { routeToSubscribeToCircle } = useSocialRouter();
  const { subscriptionCircles } = useFeatures(Feature.subscriptionCircles);
  const [join] = useJoinPublicCircle(updateCacheOnJoinCircle);
  // The mutation's own state doesn't cover the profile check before it.
  const [isJoining, setIsJoining] = useState(false);
  // Needs both conditions. A subscription circle with the feature off gives undefined, so the
  // title is "Join Circle" and a press calls `join`.
  const openCheckout = isSubscriptionCircle && subscriptionCircles ? routeToSubscribeToCircle : undefined;

  async function press() {
    if (!circle) return;
    // Returns before `isJoining` is set, so opening the checkout shows no spinner.
    if (openCheckout) return openCheckout({ circleId: circle.id });
    setIsJoining(true);
    await join(circle);
    setIsJoining(false);
  }

  const title = openCheckout
    ? formatMessage({ id: '7DIW6+', defaultMessage: 'Learn More' })
    : formatMessage({ id: 'Q4Yglx', defaultMessage: 'Join Circle' });
  return (
    <View style={styles.bar}>
      <BigActionButton
        title={title}
        accessibilityLabel={title}
        disabled={!circle}
        loading={isJoining}
        onPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Margin.standard,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.border.gray,
  },
});
