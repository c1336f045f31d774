/*
 * Creates links that invite someone to a circle and can pass them straight to the device's share
 * sheet. Two sets of functions with the same signatures exist, one that makes links and one that
 * only shows an alert, and a flag picks between them once, when the module loads. Callers
 * therefore use `circleInviteLinks` without checking the environment.
 */
import { Analytics, Events } from '@/core/analytics';
import { APIConfig } from '@/core/config';
import { t } from '@/core/i18n';
import { share } from '@/platform/device/share';
import { createLink } from '@/platform/services/deferredLinks';
import { showAlert } from '@/platform/views/dialogs';
import { getInviteLinkContent } from './inviteLinkContent';

/** A version 2 link names the circle itself, so it needs no invitation on the server. */
const linkToCircle = (circleId: string, circleName: string) =>
  createLink({ circleId, circleName, isV2Invitation: 'true' });

async function shareLink({ url }: { url: string }) {
  const { title, message } = getInviteLinkContent();
  void Analytics.track(Events.circle.inviteSent);
  // Only the outcome 'copied' needs an alert, because the user then still has to paste the link
  // somewhere.
  if ((await share({ title, message: `${message} ${title}`, url })) !== 'copied') return;
  showAlert(t('Invitation copied'), t('Paste it into a message to the people you want to invite.'));
}

const deepLinks = {
  getInviteUrl(invitationID: string) {
    void Analytics.track(Events.circle.inviteLinkCopied);
    return createLink({ invitationID });
  },
  showShareSheet: (invitationID: string) => createLink({ invitationID }).then(shareLink),
  getInviteUrlV2: async (circleId: string, circleName: string) => (await linkToCircle(circleId, circleName)).url,
  showShareSheetV2: (circleId: string, circleName: string) => linkToCircle(circleId, circleName).then(shareLink),
};

async function showUnavailable() {
  showAlert(t('Not available'), t('Inviting to a Circle is not yet available'), [{ text: t('OK') }]);
}

/** The federal environments have no link service. */
const noLinks: typeof deepLinks = {
  // Resolves after the alert with the shape of a real link, so callers that read `url` keep
  // working.
  getInviteUrl: () => showUnavailable().then(() => ({ url: '' })),
  showShareSheet: showUnavailable,
  getInviteUrlV2: () => showUnavailable().then(() => ''),
  showShareSheetV2: showUnavailable,
};

export const createCircleInviteLinks = (isFederal: boolean) => (isFederal ? noLinks : deepLinks);

export const circleInviteLinks = createCircleInviteLinks(APIConfig.isFederal);
