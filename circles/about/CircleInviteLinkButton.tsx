/*
 * Offers a button that obtains an invitation link for the circle, copies it and confirms this with
 * a toast. Whether a user may invite is decided earlier, by the presenter: the page mounts the
 * button only if there is invitation data, and that data goes straight into the request for the
 * link. A failure on the way leads to an error message in place of the toast.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { AppColors, B1, Margin, Padding } from '@/common/theme';
import { Toast, type ToastProps, toastHost } from '@/common/toast';
import { Analytics, Events } from '@/core/analytics';
import { APIConfig } from '@/core/config';
import { errors, presentKWError } from '@/core/errors';
import { useFeatures } from '@/core/features';
import { t, upperCase } from '@/core/i18n';
import { copyCircleInvite, getCircleInviteUrl } from '../invitations/copyCircleInvite';
import type { circleAboutPresenter } from './circleAboutPresenter';

/**
 * Derived from the presenter's result, so the two can't drift apart. The undefined that stands for
 * 'may not invite' is stripped.
 */
type InvitationData = NonNullable<ReturnType<typeof circleAboutPresenter>['invitationSectionData']>;

export function CircleInviteLinkButton({ invitationSectionData }: { invitationSectionData: InvitationData }) {
  const client = useApolloClient();
  // The hooks stay above the early return, because React needs the same hooks to run on each
  // render.
  const { circleInvitationsV2 } = useFeatures('circleInvitationsV2');
  // The federal environments have no link service.
  if (APIConfig.isFederal) return null;

  // The link has to be resolved before it can be copied, and a rejection in either step skips the
  // tracking and the toast. Tracking isn't awaited, so it doesn't hold up the confirmation.
  async function copyLink() {
    await copyCircleInvite(await getCircleInviteUrl({ client, circleInvitationsV2, ...invitationSectionData }));
    void Analytics.track(Events.circle.inviteLinkCopied);
    showLinkCopiedToast();
  }

  // The press handler catches the failure itself, as nothing else handles the promise that
  // copyLink returns.
  return (
    <ZQButton
      type={ZQButtonType.contained}
      size={ZQButtonSize.lg}
      title={t('Copy the link to this Circle')}
      onPress={() => copyLink().catch((failure) => presentKWError(errors.GENERIC_ERROR(failure)))}
      testID="copyLinkToClipboard"
      style={styles.button}
    />
  );
}

const LinkCopiedToast = (props: ToastProps) => (
  <Toast swipeThreshold={30} {...props}>
    <View style={styles.toast}>
      <B1 onDark>{upperCase(t('This link has been copied'))}</B1>
    </View>
  </Toast>
);

const showLinkCopiedToast = () =>
  void toastHost.add(<LinkCopiedToast />, {
    toastOptions: {
      autoClose: true,
      delayBeforeShowing: 100,
      moveInDuration: 300,
      delayBeforeClose: 2000,
      moveOutDuration: 300,
    },
  });

const styles = StyleSheet.create({
  button: { width: '85%', marginTop: Margin.medium },
  toast: { padding: Padding.standard, borderRadius: 12, backgroundColor: AppColors.neutral },
});
