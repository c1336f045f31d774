import { useApolloClient } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { Margin } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { APIConfig } from '@/core/config';
import { useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { copyCircleInvite, getCircleInviteUrl } from '../invitations/copyCircleInvite';
import type { circleAboutPresenter } from './circleAboutPresenter';
import { showLinkCopiedToast } from './LinkCopiedToast';

type InvitationData = NonNullable<ReturnType<typeof circleAboutPresenter>['invitationSectionData']>;

export function CircleInviteLinkButton({ invitationSectionData }: { invitationSectionData: InvitationData }) {
  const client = useApolloClient();
  const { circleInvitationsV2 } = useFeatures('circleInvitationsV2');
  const { circleId, circleName, isPublic, isOrgCircle, currentUserIsCircleAdmin, owningAccountId } =
    invitationSectionData;
  // The federal environments have no link service.
  if (APIConfig.isFederal) return null;

  async function copyLink() {
    const circle = { id: circleId, name: circleName, isPublic };
    const isForAccount = isOrgCircle && !isPublic && currentUserIsCircleAdmin;
    const invited = {
      client,
      circle,
      circleInvitationsV2,
      owningAccountId: isForAccount ? owningAccountId : undefined,
    };
    await copyCircleInvite(await getCircleInviteUrl(invited));
    void Analytics.track(Events.circle.inviteLinkCopied);
    showLinkCopiedToast();
  }

  return (
    <ZQButton
      type={ZQButtonType.contained}
      size={ZQButtonSize.lg}
      title={t('de398c0f3d8e5029353c66b90ee27778', { defaultValue: 'Copy the link to this Circle' })}
      onPress={() => copyLink().catch(errorClient.notify)}
      testID="copyLinkToClipboard"
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { width: '85%', marginTop: Margin.medium } });
