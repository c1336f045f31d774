import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { MediumIconButton } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, Margin, ZQSpacing } from '@/common/theme';
import { Feature, useFeatures } from '@/core/features';
import { errorClient } from '@/core/monitoring';
import { LinearGradient } from '@/platform/views/gradient';
import { circleInviteLinks, shareCircleInvite } from '../invitations';
import { CirclePermissionsPresenter } from '../membership/presenters';
import type { CircleDetailsHeader_CircleFragment } from './circleDetailsHeader.generated';
import { shade } from './shade';

type Circle = Partial<CircleDetailsHeader_CircleFragment>;

export function HeaderTopBar({ circle }: { circle: Circle }) {
  const { formatMessage } = useIntl();
  const invite = useInvite(circle);
  if (!invite) return null;
  return (
    <View testID="topContent" style={styles.bar}>
      <LinearGradient colors={[shade(0.6), shade(0)]} locations={[0, 0.8]} style={styles.backdrop} />
      <MediumIconButton
        testID="inviteToCircle"
        accessibilityLabel={formatMessage({ id: 'T6Knvp', defaultMessage: 'Invite to circle' })}
        icon={CommonImages.buttons.inviteUser}
        size={22}
        color={AppColors.ovraBlue}
        onPress={() => invite().catch(errorClient.notify)}
        style={styles.invite}
      />
    </View>
  );
}

/** Undefined if the user may not invite anybody. */
function useInvite(circle: Circle) {
  const client = useApolloClient();
  const { circleInvitationsV2 } = useFeatures(Feature.circleInvitationsV2);
  const { id: circleId, name, type, subscription, owningAccount } = circle;
  const { canInviteToPublic, canInviteToPrivate } = CirclePermissionsPresenter({ circle });
  const isPublic = type === 'public';

  const mayInvite = (isPublic ? canInviteToPublic : canInviteToPrivate) && (!subscription || circleInvitationsV2);
  if (!circleId || !mayInvite) return undefined;
  if (isPublic && circleInvitationsV2) return () => circleInviteLinks.showShareSheetV2(circleId, name ?? '');
  return () => shareCircleInvite({ circleId, client, owningAccountId: isPublic ? undefined : owningAccount?.id });
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: ZQSpacing.l,
    paddingVertical: Margin.medium,
    pointerEvents: 'box-none',
  },
  backdrop: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  invite: { marginStart: 'auto', borderRadius: 22, backgroundColor: AppColors.white },
});
