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
  if ((await share({ title, message: `${message} ${title}`, url })) !== 'copied') return;
  showAlert(
    t('1bd0b6f0b408cb8b8e456252fd897612', { defaultValue: 'Invitation copied' }),
    t('a727826673e28bf57258eafce27ea2c6', {
      defaultValue: 'Paste it into a message to the people you want to invite.',
    }),
  );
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
  showAlert(
    t('2d25c72c1b18e562f6654fff8e11711e', { defaultValue: 'Not available' }),
    t('daf4c8350b26172ab6febc6a44b0c75c', { defaultValue: 'Inviting to a Circle is not yet available' }),
    [{ text: t('e0aa021e21dddbd6d8cecec71e9cf564', { defaultValue: 'OK' }) }],
  );
}

/** The federal environments have no link service. */
const noLinks: typeof deepLinks = {
  getInviteUrl: () => showUnavailable().then(() => ({ url: '' })),
  showShareSheet: showUnavailable,
  getInviteUrlV2: () => showUnavailable().then(() => ''),
  showShareSheetV2: showUnavailable,
};

export const createCircleInviteLinks = (isFederal: boolean) => (isFederal ? noLinks : deepLinks);

export const circleInviteLinks = createCircleInviteLinks(APIConfig.isFederal);
