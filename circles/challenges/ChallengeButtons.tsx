/*
 * Works out which actions the signed-in user has on a challenge and draws them as a row of equally
 * wide buttons, with a leaderboard link above it for members. The choice rests on three facts of
 * the item: whether it is completed, whether the user is a member of the challenge's circle, and
 * whether it carries an invitation. Joining, leaving and answering an invitation go through
 * useChallengeActions, while the other buttons push a route.
 */
import { StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { pushAction, type RouteTuple, useHasRoute, useScreenNavigation } from '@/common/navigation';
import { Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { CircleDetailTabs } from '../circleDetailTabs';
import { circleDetailsRoute, organizationProgressRouteName, organizationProgressScreenRoute } from '../routes';
import type { ChallengeListItem } from './challengeListItem';
import { type Refetches, useChallengeActions } from './useChallengeActions';

const { contained, outlined } = ZQButtonType;

/**
 * Gives nothing for a completed challenge, so neither joining nor leaving is offered after the
 * end. A missing circle counts as not being a member and gives 'join'. ChallengeItemDetails also
 * uses the result, to decide whether an item starts out expanded.
 */
export function callToActionOf({ isCompleted, challengeCircle }: ChallengeListItem) {
  if (isCompleted) return undefined;
  return challengeCircle?.isMember ? 'leave' : 'join';
}

export function ChallengeButtons({ challenge: item, ...refetches }: Refetches & { challenge: ChallengeListItem }) {
  const navigation = useScreenNavigation();
  const actions = useChallengeActions(item, refetches);
  const push = (route: RouteTuple) => navigation.dispatch(pushAction(...route));

  const circle = item.challengeCircle;
  // Does nothing without a circle. Null names and purposes become undefined for the route, and
  // without an argument no tab is asked for.
  const visit = (circleDetailTab?: CircleDetailTabs) =>
    circle &&
    push(
      circleDetailsRoute({
        circleId: circle.id,
        circleName: circle.name ?? undefined,
        circlePurpose: circle.purpose ?? undefined,
        circleDetailTab,
      }),
    );
  const canRedeem = useHasRoute(organizationProgressRouteName);
  const redeem = () => push(organizationProgressScreenRoute({ accountId: item.sourceAccount?.id }));

  const callToAction = callToActionOf(item);
  // An invitation matters only while the user can still join. A member, or anybody after the end,
  // gets no Accept or Decline even if the item has an invitationId.
  const isInvited = callToAction === 'join' && item.invitationId !== undefined;
  // Conditions that fail leave a falsy entry, which the map below skips. A member of a running
  // challenge gets Visit and Leave, an invited user gets Accept and Decline, and another
  // non-member gets Join Challenge alone. The title serves as the React key, so titles shown
  // together must differ.
  const buttons = [
    circle?.isMember && { title: t('Visit', { defaultValue: 'Visit' }), type: contained, onPress: () => visit() },
    callToAction === 'leave' && {
      title: t('Leave', { defaultValue: 'Leave' }),
      type: outlined,
      onPress: actions.leave,
    },
    item.isCompleted &&
      item.hasReward &&
      canRedeem && { title: t('Redeem', { defaultValue: 'Redeem' }), type: outlined, onPress: redeem },
    isInvited && {
      title: t('Accept', { defaultValue: 'Accept' }),
      type: contained,
      onPress: actions.accept,
      testID: 'accept-challenge-invite-button',
    },
    isInvited && { title: t('Decline', { defaultValue: 'Decline' }), type: outlined, onPress: actions.decline },
    callToAction === 'join' &&
      !isInvited && {
        title: t('Join Challenge', { defaultValue: 'Join Challenge' }),
        type: contained,
        onPress: actions.join,
      },
  ];

  const { activityConfig, participantCount } = item.challenge;
  return (
    <>
      {circle?.isMember && activityConfig && (
        <ZQButton
          type={ZQButtonType.text}
          size={ZQButtonSize.lg}
          showDisclosure
          title={t('challenge-item-view-participants', {
            defaultValue_one: 'View Leaderboard: {{count}}',
            defaultValue_other: 'View Leaderboard: {{count}}',
            count: participantCount ?? 0,
          })}
          testID={
            activityConfig.__typename === 'CompletionActivityConfig'
              ? 'go-to-participants-button'
              : 'go-to-leaderboard-button'
          }
          onPress={() => visit(CircleDetailTabs.ChallengeParticipants)}
        />
      )}
      <View style={styles.row}>
        {buttons.map(
          (button) =>
            button && (
              <ZQButton
                key={button.title}
                {...button}
                size={ZQButtonSize.lg}
                disabled={actions.isBusy}
                style={styles.button}
              />
            ),
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Margin.half },
  button: { flex: 1, paddingHorizontal: 0 },
});
