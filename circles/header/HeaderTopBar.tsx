/*
 * Draws the row at the top of a circle's header, with a button for coaching and one for inviting
 * people. One helper works out the coaching data and another the invite action, and each gives
 * undefined when its button doesn't apply. With neither, nothing is drawn, not even the gradient.
 * The button's tap handler presents the error if an invitation's promise rejects.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { MediumIconButton, Touchable } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { lazyPart } from '@/common/navigation';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, B1, Margin, ZQSpacing } from '@/common/theme';
import { errors, presentKWError } from '@/core/errors';
import { Feature, useFeatures } from '@/core/features';
import { LinearGradient } from '@/platform/views/gradient';
import { circleInviteLinks, shareCircleInvite } from '../invitations';
import { CirclePermissionsPresenter } from '../membership/presenters';
import type { CircleCoachingParams } from '../routes';
import { useSocialRouter } from '../socialRouter';
import type { CircleDetailsHeader_CircleFragment } from './circleDetailsHeader.generated';
import { shade } from './shade';

type Circle = Partial<CircleDetailsHeader_CircleFragment>;

/** Lazy, because the avatar is part of the expert widget, which is large. */
const CoachAvatar = lazyPart(
  () => import('./CoachAvatar'),
  () => <View style={styles.avatar} />,
);

type Props = { circle: Circle; onCloseCircleCoaching?: () => void };

export function HeaderTopBar({ circle, onCloseCircleCoaching }: Props) {
  const { formatMessage } = useIntl();
  // This calls hooks, so it must stay above the early return.
  const invite = useInvite(circle);
  const coaching = coachingOf(circle);
  if (!invite && !coaching) return null;
  return (
    <View testID="topContent" style={styles.bar}>
      <LinearGradient colors={[shade(0.6), shade(0)]} locations={[0, 0.8]} style={styles.backdrop} />
      {coaching && (
        <CoachingButton
          circle={coaching}
          isOnline={Boolean(circle.tovrikConfig?.expert?.online)}
          onUnmount={onCloseCircleCoaching}
        />
      )}
      {invite && (
        <MediumIconButton
          testID="inviteToCircle"
          accessibilityLabel={formatMessage({ id: 'T6Knvp', defaultMessage: 'Invite to circle' })}
          icon={CommonImages.buttons.inviteUser}
          size={22}
          color={AppColors.ovraBlue}
          onPress={() => invite().catch((failure) => presentKWError(errors.GENERIC_ERROR(failure)))}
          style={styles.invite}
        />
      )}
    </View>
  );
}

/** What the coaching screen needs, or undefined if the circle's owner is no coach. */
function coachingOf({ owner, tovrikConfig }: Circle): CircleCoachingParams['circle'] | undefined {
  // The fallback to an empty object lets a circle with a null or absent configuration end up as
  // undefined below.
  const { account, expertId, expert } = tovrikConfig ?? {};
  // The expert must exist but isn't passed on, as only its online flag is used, for the avatar. An
  // owner with account "nutrition", expertId "jonas" and an expert gives that owner and those two
  // values. Without the expert, the result is undefined.
  return owner && account && expertId && expert ? { owner, tovrikConfig: { account, expertId } } : undefined;
}

/**
 * Taking isOnline out leaves just the route's own parameters, the circle and onUnmount, to hand to
 * the router.
 */
function CoachingButton({ isOnline, ...params }: CircleCoachingParams & { isOnline: boolean }) {
  const { routeToCircleCoaching } = useSocialRouter();
  const label = useIntl().formatMessage({ id: 'E5reSU', defaultMessage: 'Get Coaching' });
  return (
    <Touchable
      testID="getCoaching"
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => routeToCircleCoaching(params)}
      style={styles.coaching}
    >
      <CoachAvatar size={40} src={params.circle.owner.profile?.picture} available={isOnline} style={styles.avatar} />
      <B1 style={styles.coachingText}>{label}</B1>
    </Touchable>
  );
}

/** Undefined if the user may not invite anybody. */
function useInvite(circle: Circle) {
  const client = useApolloClient();
  const { circleInvitationsV2 } = useFeatures(Feature.circleInvitationsV2);
  const { id: circleId, name, type, subscription, owningAccount } = circle;
  const { canInviteToPublic, canInviteToPrivate } = CirclePermissionsPresenter({ circle });
  // A type that is missing counts as not public, so the private permission applies.
  const isPublic = type === 'public';

  // A subscription rules out invitations unless the feature is on, whatever the permission says.
  // With the feature off, a circle with a fee of 999 has no invite button even for its admin.
  const mayInvite = (isPublic ? canInviteToPublic : canInviteToPrivate) && (!subscription || circleInvitationsV2);
  if (!circleId || !mayInvite) return undefined;
  // The link sheet is just for public circles with the feature on. A private circle takes the path
  // below even then.
  if (isPublic && circleInvitationsV2) return () => circleInviteLinks.showShareSheetV2(circleId, name ?? '');
  // The owning account goes along only for a circle that isn't public.
  return () => shareCircleInvite({ circleId, client, owningAccountId: isPublic ? undefined : owningAccount?.id });
}

/**
 * The bar itself takes no touches, so a drag between the buttons passes through. The invite
 * button's automatic start margin keeps it at the end of the row, with or without the coaching
 * button.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: ZQSpacing.l,
    paddingVertical: Margin.medium,
    pointerEvents: 'box-none',
  },
  backdrop: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // White like the invite button, because the image behind it can have any colour.
  coaching: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.half,
    paddingEnd: Margin.standard,
    borderRadius: 22,
    backgroundColor: AppColors.white,
  },
  coachingText: { color: AppColors.ovraBlue },
  avatar: { width: 40, height: 40, borderRadius: 20, borderWidth: 2, borderColor: AppColors.white },
  invite: { marginStart: 'auto', borderRadius: 22, backgroundColor: AppColors.white },
});
